export type QuestPathNode<Course, Grammar> =
  { kind: 'course'; course: Course } | { kind: 'grammar'; unit: Grammar };

/** Spreads the units of a grammar course evenly between those of a course. */
export function fuseQuestPath<Course, Grammar>(
  course: readonly Course[],
  grammar: readonly Grammar[],
): QuestPathNode<Course, Grammar>[] {
  const runs = grammar.length + 1;
  const length = Math.floor(course.length / runs);
  const longer = course.length % runs;
  const endOf = (run: number) => (run + 1) * length + Math.min(run + 1, longer);
  return Array.from({ length: runs }, (_, run): QuestPathNode<Course, Grammar>[] => [
    ...course
      .slice(run === 0 ? 0 : endOf(run - 1), endOf(run))
      .map((element) => ({ kind: 'course' as const, course: element })),
    ...grammar.slice(run, run + 1).map((unit) => ({ kind: 'grammar' as const, unit })),
  ]).flat();
}
