import type { SpecialtyLessonFile } from '../../src/data/specialtyFile';
import type { ThaiPilotFile } from '../../src/data/thaiPilotFile';
import type { ThemeFile } from '../../src/data/wordFile';
import type { AnyCourse, Complain } from './kind';

interface Checked extends AnyCourse<{ id: string }> {
  kind: { folder: string };
  complain: Complain;
}

/** Looks for references from one kind of content to another that lead nowhere. */
export function checkReferences(courses: readonly Checked[]): void {
  const lessonsOf = <Lesson>(folder: string) =>
    (courses.find(({ kind }) => kind.folder === folder)?.lessons ?? []) as unknown as Lesson[];
  const { files, complain } = courses.find(({ kind }) => kind.folder === 'specialty') ?? {};
  if (!files || !complain) return;

  const points = new Set(lessonsOf<{ id: string }>('grammar').map(({ id }) => id));
  for (const { id, relatedGrammar = [] } of lessonsOf<SpecialtyLessonFile>('specialty')) {
    for (const point of relatedGrammar) {
      if (!points.has(point)) complain(id, `relatedGrammar ${point}`, 'is no point of the grammar');
    }
  }

  const themes = lessonsOf<ThemeFile>('words');
  const entries = themes.flatMap(({ words }) => words);
  const book = new Map(entries.map(({ id, word }) => [id, word]));
  const pilot = files.pilot as ThaiPilotFile | undefined;
  for (const { wordId, text } of pilot?.textbookUnits.flatMap(({ wordRefs }) => wordRefs) ?? []) {
    if (book.get(wordId) !== text) complain('pilot', `${wordId} ${text}`, 'is not in the word book');
  }
  for (const { id, sourceID, sourceChapter } of pilot
    ? [...pilot.textbookUnits, ...pilot.conversationUnits]
    : []) {
    if (sourceID === 'word-book' && !themes.some(({ title }) => title.zh === sourceChapter.zh)) {
      complain('pilot', `${id} ${sourceChapter.zh}`, 'is no theme of the word book');
    }
  }
}
