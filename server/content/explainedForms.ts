import type { LanguageCode } from '../../src/core/language';
import type { ExampleWord } from '../../src/data/wordFile';
import { remembered } from '../../src/lang/remembered';
import { booksOf } from './books';
import { searchable } from './searchable';
import { type Manner, spellingsOf } from './spellings';

const namesOf = (text: string, language: LanguageCode, manner: Manner): string[] =>
  manner === 'typed' ? [searchable(text)] : spellingsOf(text, language, manner);

type Rows = ReadonlyMap<string, ExampleWord>;

/** The words that the texts explain, by their form there and by their dictionary form. The first row counts. */
function readRows(language: LanguageCode, manner: Manner): [tokens: Rows, terms: Rows] {
  const entries = booksOf(language).flatMap(({ words }) => [...words.values()]);
  const rows = entries.flatMap(({ senses, words = [] }) => [
    ...senses.flatMap(({ examples }) => examples.flatMap((example) => example.words ?? [])),
    ...words,
  ]);
  const by = (nameOf: (row: ExampleWord) => string): Rows =>
    new Map(
      rows
        .toReversed()
        .flatMap((row) => namesOf(nameOf(row), language, manner).map((name) => [name, row] as const)),
    );
  return [by(({ token }) => token), by(({ term }) => term)];
}

const rowsBy: Record<Manner, (language: LanguageCode) => [Rows, Rows]> = {
  typed: remembered((language: LanguageCode) => readRows(language, 'typed')),
  written: remembered((language: LanguageCode) => readRows(language, 'written')),
};

/** What a word form is explained as in a text, for words that have no entry of their own too. */
export function findForm(language: LanguageCode, forms: string[], manner: Manner): ExampleWord | undefined {
  const [tokens, terms] = rowsBy[manner](language);
  const wanted = forms.flatMap((form) => namesOf(form, language, manner)[0] || []);
  const find = (rows: Rows) => wanted.flatMap((form) => rows.get(form) ?? [])[0];
  return find(tokens) ?? find(terms);
}
