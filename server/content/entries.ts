import type { LanguageCode } from '../../src/core/language';
import type { WordEntry } from '../../src/data/wordFile';
import { remembered } from '../../src/lang/remembered';
import { bookOfWord, booksOf } from './books';
import { idOf, sentenceWord } from './sentenceWords';

/** By the ids that words had before a book taught them: learners may have begun them under these. */
const taughtSince = remembered(
  (language: LanguageCode): ReadonlyMap<string, WordEntry> =>
    new Map(
      booksOf(language)
        .flatMap(({ words }) => [...words.values()])
        .map((entry) => ({ ...entry, id: idOf(language, entry.word) }))
        .map((entry) => [entry.id, entry]),
    ),
);

/** A word of the dictionary, whether a book teaches it or not. */
export const entryOf = (language: LanguageCode, id: string): WordEntry | undefined =>
  bookOfWord(language, id)?.words.get(id) ?? sentenceWord(language, id) ?? taughtSince(language).get(id);
