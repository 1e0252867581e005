export type QuestPathNode<Course, Grammar> =
  | { kind: 'course'; key: string; course: Course }
  | {
      kind: 'grammar';
      key: string;
      unit: Grammar;
      /** That of the course before it. */
      stage: number;
      /** The place among the units of grammar, from 1. */
      order: number;
    };

/** Spreads the units of a grammar course evenly between those of a course. */
export function fuseQuestPath<Course, Grammar extends { id: string }>(
  course: readonly Course[],
  grammar: readonly Grammar[],
  stageOf: (element: Course, place: number) => number = () => 0,
  keyOf: (element: Course, place: number) => string = (_, place) => `course-${place}`,
): QuestPathNode<Course, Grammar>[] {
  const runs = grammar.length + 1;
  const length = Math.floor(course.length / runs);
  const longer = course.length % runs;
  const endOf = (run: number) => (run + 1) * length + Math.min(run + 1, longer);
  return Array.from({ length: runs }, (_, run): QuestPathNode<Course, Grammar>[] => {
    const start = run === 0 ? 0 : endOf(run - 1);
    const last = course[endOf(run) - 1];
    return [
      ...course.slice(start, endOf(run)).map((element, i) => ({
        kind: 'course' as const,
        key: keyOf(element, start + i),
        course: element,
      })),
      ...grammar.slice(run, run + 1).map((unit) => ({
        kind: 'grammar' as const,
        key: `grammar:${unit.id}`,
        unit,
        stage: last === undefined ? 0 : stageOf(last, endOf(run) - 1),
        order: run + 1,
      })),
    ];
  }).flat();
}
