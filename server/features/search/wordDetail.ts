import type { WordDetail } from '../../../src/core/records/search';
import { withWordFacts } from '../../../src/lang/wordFacts';
import type { Call } from '../../call';
import { bookOfWord } from '../../content/books';
import { entryOf } from '../../content/fullWord';
import { textIn } from '../../content/localized';
import { planWord } from '../../content/planWord';
import { noSuchWord } from '../../refusal';

/** The plan's record of a word in the dictionary's form, which names a class's own name differently. */
export async function read(call: Call): Promise<WordDetail> {
  const { input, language, locale } = call;
  const id = input.text('id');
  const entry = entryOf(call, id);
  if (!entry) throw noSuchWord();
  const book = bookOfWord(language, id);
  const { classes = [], ...rest } = planWord(entry, call);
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
