import type { PlanWord } from '../../core/records/word';
import { builtInEntry, loadBuiltInWords } from '../../guest/guestContent';
import { senseId, wordClassName, wordMeaning } from '../../guest/wordBook';

function oneAsInBook(word: PlanWord): PlanWord {
  const entry = builtInEntry(word.id);
  if (!entry) return word;
  const leading = senseId(entry.id, 0);
  const isLeading = ({ id }: { id?: string }) => id === leading;
  const classes = word.classes && [
    ...word.classes.filter(isLeading),
    ...word.classes.filter((sense) => !isLeading(sense)),
  ];
  // Texts that the server has written for another interface language stay.
  if (word.contentLocale && word.contentLocale !== 'zh-CN') return { ...word, classes };
  return {
    ...word,
    classes,
    translation: wordMeaning(entry, 'zh-CN'),
    wordType: wordClassName(entry, 'zh-CN'),
  };
}

/** A word of the built-in book looks the same wherever it comes from: its first sense leads, with its short meaning. */
export async function asInBook(words: PlanWord[]): Promise<PlanWord[]> {
  // The server's own texts will do where the book cannot be had.
  await loadBuiltInWords(words.map(({ id }) => id)).catch(() => {});
  return words.map(oneAsInBook);
}
