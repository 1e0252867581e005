import type { SpecialtyLessonFile } from '../../src/data/specialtyFile';
import type { AnyCourse, Complain } from './kind';

interface Checked {
  kind: { folder: string };
  lessons: { id: string }[];
  complain: Complain;
}

/** Looks for references from one kind of content to another that lead nowhere. */
export function checkReferences(courses: readonly (Checked & AnyCourse<{ id: string }>)[]): void {
  const find = (folder: string) => courses.find(({ kind }) => kind.folder === folder);
  const points = new Set(find('grammar')?.lessons.map(({ id }) => id));
  const specialty = find('specialty');
  for (const { id, relatedGrammar = [] } of (specialty?.lessons ?? []) as SpecialtyLessonFile[]) {
    for (const point of relatedGrammar) {
      if (!points.has(point))
        specialty?.complain(id, `relatedGrammar ${point}`, 'is no point of the grammar');
    }
  }
}
