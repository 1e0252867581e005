import type { AcademyCourseFile } from '../data/academyFile';

/** The ids of an academy's lessons, section by section in course order. */
export function sectionsOf({ spanish, ...sections }: AcademyCourseFile = {}): [string, string[]][] {
  const stages = spanish?.scenarioThemes.flatMap((theme) => theme.stages) ?? [];
  const scenario = stages.flatMap(({ lessons }) => lessons);
  return Object.entries({ ...sections, ...(scenario.length > 0 && { scenario }) });
}
