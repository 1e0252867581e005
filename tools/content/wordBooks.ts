import type { BookFile, ThemeFile, WordEntry } from '../../src/data/wordFile';
import type { Complain } from './schema';
import { bookFile, themeFile } from './wordSchema';

/** The files of one word book by name. */
export type BookFolder = Record<string, unknown>;

/** Names the word instead of its place in the file. */
const inWords =
  (theme: ThemeFile, complain: Complain): Complain =>
  (at, what) => {
    const [, index, rest = ''] = /^words\[(\d+)\]\.?(.*)$/.exec(at) ?? [];
    const id = index && theme.words[Number(index)]?.id;
    complain(id ? `${id} ${rest}`.trim() : at, what);
  };

/** A tap on a word of an example has to find it there. */
function checkExamples({ id, senses }: WordEntry, complain: Complain): void {
  for (const { text, words = [] } of senses.flatMap(({ examples }) => examples)) {
    for (const { token } of words) {
      if (!text.includes(token)) complain(id, `has "${token}", which does not stand in "${text}"`);
    }
  }
}

/** Looks at all files of a word book; answers the themes whose form is sound, in book order. */
export function checkBook(
  folder: BookFolder,
  fault: (file: string, at: string, what: string) => void,
): ThemeFile[] {
  bookFile(folder['book.json'], '', (at, what) => fault('book.json', at, what));
  const { themes: names = [] } = (folder['book.json'] ?? {}) as Partial<BookFile>;
  for (const file of Object.keys(folder)) {
    const isListed = file === 'book.json' || names.includes(file.replace('.json', ''));
    if (!isListed) fault(file, '', 'is not listed in book.json');
  }

  const wordOfId = new Map<string, string>();
  return names.flatMap((name) => {
    const file = `${name}.json`;
    const theme = folder[file] as ThemeFile | undefined;
    if (!theme) {
      fault('book.json', name, 'has no file');
      return [];
    }
    let isSound = true;
    const complain: Complain = (at, what) => {
      isSound = false;
      fault(file, at, what);
    };
    themeFile(theme, '', inWords(theme, complain));
    if (!isSound) return [];
    for (const entry of theme.words) {
      const earlier = wordOfId.get(entry.id);
      if (earlier) complain(entry.id, `is the id of "${earlier}" too`);
      wordOfId.set(entry.id, entry.word);
      checkExamples(entry, complain);
    }
    return [theme];
  });
}
