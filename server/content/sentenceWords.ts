import { createHash } from 'node:crypto';
import type { LanguageCode } from '../../src/core/language';
import type { Bilingual, Example, ExampleWord, WordEntry } from '../../src/data/wordFile';
import type { EverydayWord } from '../../src/dictionary/knowledge/everydayWords';
import { unsaid } from '../../src/dictionary/knowledge/vocabulary';
import { ownRow, wordsInPhrase } from '../../src/dictionary/wordLookups';
import { meaningsText } from '../../src/i18n/bilingualText';
import { isFormOf } from '../../src/lang/forms/wordForms';
import { koreanReading } from '../../src/lang/korean/koreanReading';
import { remembered } from '../../src/lang/remembered';
import { booksOf } from './books';
import { asWritten, examplesOf, findForm, singleMeanings } from './dictionary';
import { readData } from './readData';

const MOST_EXAMPLES = 3;

/** Ten letters and digits like any word's, and always the same. */
const idOf = (language: LanguageCode, term: string): string =>
  `s${createHash('sha256').update(`${language}\0${term}`).digest('hex').slice(0, 9)}`;

/** A reading belongs to the form that stands in the sentence; that of a Korean dictionary form follows its letters. */
function readingOf(language: LanguageCode, { token, term, reading }: ExampleWord): string {
  if (reading && token.toLowerCase() === term.toLowerCase()) return reading;
  return language === 'kr' ? koreanReading(term) : '';
}

/** Nobody types the marks of “Schwamm drüber!” or “¿Qué tal?”. */
const withoutMarks = (text: string): string => text.replace(/^[¿¡]|\s?[.…!?。！？]$/g, '');

interface Explained {
  row: ExampleWord;
  example?: Example;
  /** The word family in which it stands, itself included. */
  family?: WordEntry['derivatives'];
  /** Of a phrase, the word to which it belongs. */
  words?: ExampleWord[];
  /** The row tells all that the word means, and not only what it means in a sentence. */
  isWhole?: boolean;
}

/** The sentence of a phrase or of a word of the family. Many have none. */
const sentenceOf = (
  { example, exampleMeaning }: { example?: string; exampleMeaning?: Bilingual },
  words?: ExampleWord[],
): Example | undefined =>
  example && exampleMeaning ? { text: example, meaning: exampleMeaning, words } : undefined;

/** Each sentence words a meaning in its own way: meanings that share a part are one sense. */
function addSense(entry: WordEntry, { row, example, isWhole }: Explained) {
  const { meaning, class: code = 'phrase' } = row;
  const singles = ({ zh, en }: Bilingual) => [zh, en].flatMap(singleMeanings).filter(Boolean);
  const own = singles(meaning);
  const known = entry.senses.find(
    (one) => one.class === code && singles(one.meaning).some((single) => own.includes(single)),
  );
  const sense = known ?? { class: code, meaning, examples: [] };
  if (!known) entry.senses.push(sense);
  else if (isWhole) {
    const all = [known.meaning, unsaid(meaning, entry.senses)];
    known.meaning = { zh: meaningsText(all, 'zh-CN'), en: meaningsText(all, 'en') };
  }
  if (example && sense.examples.length < MOST_EXAMPLES && !sense.examples.includes(example))
    sense.examples.push(example);
}

/** All that an entry explains: the words of its sentences, its family and phrases, and other words. */
function explainedBy(entry: WordEntry, language: LanguageCode): Explained[] {
  const { word, senses, derivatives = [], collocations = [], words = [] } = entry;
  const family = [
    ...senses.slice(0, 1).map(({ class: code, meaning }) => ({ word, class: code, meaning })),
    ...derivatives,
  ];
  return [
    ...examplesOf(entry).flatMap((example) => (example.words ?? []).map((row) => ({ row, example }))),
    ...derivatives.map((one) => ({
      row: { token: one.word, term: one.word, class: one.class, meaning: one.meaning },
      example: sentenceOf(one),
      family,
    })),
    ...collocations.map((one) => ({
      row: { token: one.pattern, term: one.pattern, class: 'phrase', meaning: one.meaning },
      example: sentenceOf(one, wordsInPhrase(entry, one, language)),
      // “¿no?” is spelt like “no”, but asks “right?”.
      words:
        withoutMarks(one.pattern) === word ? [] : senses.slice(0, 1).map((sense) => ownRow(entry, sense)),
    })),
    ...words.map((row) => ({ row })),
  ];
}

/** The phrases of the books, by what is typed of them. */
const phrasesOf = remembered((language: LanguageCode): Map<string, string> => {
  const entries = booksOf(language).flatMap(({ words }) => [...words.values()]);
  const patterns = entries.flatMap(({ collocations = [] }) => collocations.map(({ pattern }) => pattern));
  return new Map(patterns.map((pattern) => [withoutMarks(pattern), pattern]));
});

/** What a pressed word is told to be where no book knows it. A phrase is written as in the books. */
const everydayWords = (language: LanguageCode): Explained[] =>
  (readData<EverydayWord[]>(language, 'everydayWords') ?? []).map(({ word, ...row }) => {
    const term = (row.class === 'phrase' && phrasesOf(language).get(word)) || word;
    return { row: { token: word, term, ...row }, isWhole: true };
  });

function readUntaught(language: LanguageCode): Map<string, WordEntry> {
  const entries = booksOf(language).flatMap(({ words }) => [...words.values()]);
  const taught = new Set(entries.map(({ word }) => word));
  const found = new Map<string, WordEntry>();
  const all = [...entries.flatMap((entry) => explainedBy(entry, language)), ...everydayWords(language)];
  for (const explained of all) {
    const { term } = explained.row;
    if (taught.has(term)) continue;
    const id = idOf(language, term);
    const entry = found.get(id) ?? { id, word: term, reading: '', tip: { zh: '', en: '' }, senses: [] };
    entry.reading ||= readingOf(language, explained.row);
    entry.derivatives ??= explained.family?.filter(({ word }) => word !== term);
    entry.words ??= explained.words;
    addSense(entry, explained);
    found.set(id, entry);
  }
  return found;
}

const untaughtWords = remembered(readUntaught);

/** Words that no book teaches, and what the texts and families in which they stand tell about them. */
export const sentenceWord = (language: LanguageCode, id: string): WordEntry | undefined =>
  untaughtWords(language).get(id);

/** Such a word by its dictionary form. */
export const sentenceWordOf = (language: LanguageCode, term: string): WordEntry | undefined =>
  sentenceWord(language, idOf(language, term));

/** The everyday words among them. */
export const everydayEntries = remembered((language: LanguageCode): WordEntry[] => [
  ...new Set(everydayWords(language).flatMap(({ row }) => sentenceWordOf(language, row.term) ?? [])),
]);

/** Such a word as a text spells it, accents included. A capital may only mark the start of a sentence. */
export function sentenceWordSpelled(language: LanguageCode, text: string): WordEntry | undefined {
  const find = (spelled: (text: string) => string | undefined) => {
    const written = spelled(text);
    return [...untaughtWords(language).values()].find(({ word }) => spelled(word) === written);
  };
  const exact = (one: string) => asWritten(one)[0];
  return sentenceWordOf(language, text) ?? find(exact) ?? find((one) => exact(withoutMarks(one)));
}

/** The same by any of its forms that a sentence explains. */
export function findSentenceWord(language: LanguageCode, text: string): WordEntry | undefined {
  const term = findForm(language, [text], asWritten)?.term;
  return term === undefined ? undefined : sentenceWordOf(language, term);
}

/** The everyday word of which a text is a form. A capital may only mark its beginning. */
export function everydayWordOfForm(language: LanguageCode, text: string): string | undefined {
  const spellings = [text.trim(), text.trim().toLowerCase()];
  const hasForm = ({ word, class: code, forms }: EverydayWord) =>
    spellings.some((one) => one !== word && isFormOf(one, { word, class: code, forms }, language));
  return readData<EverydayWord[]>(language, 'everydayWords')?.find(hasForm)?.word;
}
