export interface CoursePlace {
  first?: string;
  /** Where to go on; the first lesson once all are done. */
  current?: string;
  /** What was learned last. */
  latest?: string;
  /** The lesson that trains the ear, or plays a scene. */
  training?: string;
  isFinished: boolean;
}

/** The places of the two lessons that a tool of their own opens. */
const LISTENING = 15;
const SCENE = 9;

export function coursePlace(
  lessons: readonly { id: string }[],
  done: ReadonlySet<string>,
  isSound: boolean,
): CoursePlace {
  const first = lessons[0]?.id;
  const next = lessons.find(({ id }) => !done.has(id))?.id;
  const current = next ?? first;
  return {
    first,
    current,
    latest: lessons.findLast(({ id }) => done.has(id))?.id ?? first,
    training: lessons[isSound ? LISTENING : SCENE]?.id ?? current,
    isFinished: next === undefined,
  };
}
