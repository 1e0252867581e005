import type { PlanWord } from '../../core/records/word';
import { builtInEntry, loadBuiltInWords } from '../../dictionary/builtInBook';
import { senseId, wordClassName, wordMeaning } from '../../dictionary/wordBook';

function oneAsInBook(word: PlanWord): PlanWord {
  const entry = builtInEntry(word.id);
  if (!entry) return word;
  const leading = senseId(entry.id, 0);
  const isLeading = ({ id }: { id?: string }) => id === leading;
  const classes = word.classes && [
    ...word.classes.filter(isLeading),
    ...word.classes.filter((sense) => !isLeading(sense)),
  ];
  // Texts that the server has written in another interface language stay.
  if (word.contentLocale && word.contentLocale !== 'zh-CN') return { ...word, classes };
  return {
    ...word,
    classes,
    translation: wordMeaning(entry, 'zh-CN'),
    wordType: wordClassName(entry, 'zh-CN'),
  };
}

/** Words of the built-in book look the same wherever they come from: the first sense leads, with its short meaning. */
export async function asInBook(words: PlanWord[]): Promise<PlanWord[]> {
  // If the book cannot be loaded, the server's own texts are used.
  await loadBuiltInWords(words.map(({ id }) => id)).catch(() => {});
  return words.map(oneAsInBook);
}
