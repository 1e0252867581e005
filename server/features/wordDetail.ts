import type { WordDetail } from '../../src/core/records/search';
import { withWordFacts } from '../../src/lang/wordFacts';
import type { Call } from '../call';
import { bookOfWord } from '../content/books';
import { textIn } from '../content/localized';
import { Refusal } from '../refusal';
import { entryOf, fullWord } from './words';

/** The plan's record of a word in the dictionary's form, which names a class's own name differently. */
export function read(call: Call): WordDetail {
  const { input, language, locale } = call;
  const id = input.text('id');
  const word = fullWord(call, id);
  const book = bookOfWord(language, id);
  const entry = entryOf(call, id);
  if (!word || !entry) throw new Refusal(404, { zh: '找不到这个单词', en: 'We can’t find this word' });
  const { classes = [], ...rest } = word;
  const detail: WordDetail = {
    ...rest,
    languageCode: language,
    classes: classes.map(({ id: classId = '', classInfo, examples = [], ...sense }) => ({
      ...sense,
      id: classId,
      classInfo: { ...classInfo, classNameJp: classInfo?.classNameNative },
      examples: examples.map((example) => ({ ...example, id: example.id ?? '' })),
    })),
    books: book ? [{ id: book.bookId, name: textIn(book.name, locale) }] : [],
  };
  return withWordFacts(detail, entry, language, locale);
}
