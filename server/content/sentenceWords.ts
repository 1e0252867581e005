import { createHash } from 'node:crypto';
import type { LanguageCode } from '../../src/core/language';
import type { Bilingual, Example, ExampleWord, WordEntry } from '../../src/data/wordFile';
import type { EverydayWord } from '../../src/guest/knowledge/everydayWords';
import { koreanReading } from '../../src/lang/koreanReading';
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

interface Explained {
  row: ExampleWord;
  example?: Example;
  /** The word family in which it stands, itself included. */
  family?: WordEntry['derivatives'];
}

/** Each sentence words a meaning in its own way: meanings that share a part are one sense. */
function addSense(entry: WordEntry, { row: { meaning, class: code = 'phrase' }, example }: Explained) {
  const singles = ({ zh, en }: Bilingual) => [zh, en].flatMap(singleMeanings).filter(Boolean);
  const own = singles(meaning);
  const known = entry.senses.find(
    (one) => one.class === code && singles(one.meaning).some((single) => own.includes(single)),
  );
  const sense = known ?? { class: code, meaning, examples: [] };
  if (!known) entry.senses.push(sense);
  if (example && sense.examples.length < MOST_EXAMPLES && !sense.examples.includes(example))
    sense.examples.push(example);
}

/**
 * All that an entry explains: the words of its sentences, its family and phrases (often without a sentence), and other
 * words.
 */
function explainedBy(entry: WordEntry): Explained[] {
  const { word, senses, derivatives = [], collocations = [], words = [] } = entry;
  const family = [
    ...senses.slice(0, 1).map(({ class: code, meaning }) => ({ word, class: code, meaning })),
    ...derivatives,
  ];
  const related = [
    ...derivatives.map((one) => ({ ...one, family })),
    ...collocations.map((one) => ({ ...one, word: one.pattern, class: 'phrase', family: undefined })),
  ];
  return [
    ...examplesOf(entry).flatMap((example) => (example.words ?? []).map((row) => ({ row, example }))),
    ...related.map(({ word: term, class: code, meaning, example: text, exampleMeaning, family }) => ({
      row: { token: term, term, class: code, meaning },
      example: text && exampleMeaning ? { text, meaning: exampleMeaning } : undefined,
      family,
    })),
    ...words.map((row) => ({ row })),
  ];
}

/** What a pressed word is told to be where no book knows it. */
const everydayWords = (language: LanguageCode): Explained[] =>
  (readData<EverydayWord[]>(language, 'everydayWords') ?? []).map(({ word, ...row }) => ({
    row: { token: word, term: word, ...row },
  }));

function readUntaught(language: LanguageCode): Map<string, WordEntry> {
  const entries = booksOf(language).flatMap(({ words }) => [...words.values()]);
  const taught = new Set(entries.map(({ word }) => word));
  const found = new Map<string, WordEntry>();
  for (const explained of [...entries.flatMap(explainedBy), ...everydayWords(language)]) {
    const { term } = explained.row;
    if (taught.has(term)) continue;
    const id = idOf(language, term);
    const entry = found.get(id) ?? { id, word: term, reading: '', tip: { zh: '', en: '' }, senses: [] };
    entry.reading ||= readingOf(language, explained.row);
    entry.derivatives ??= explained.family?.filter(({ word }) => word !== term);
    addSense(entry, explained);
    found.set(id, entry);
  }
  return found;
}

const read = new Map<LanguageCode, Map<string, WordEntry>>();

function untaughtWords(language: LanguageCode): Map<string, WordEntry> {
  const words = read.get(language) ?? readUntaught(language);
  read.set(language, words);
  return words;
}

/** Words that no book teaches, and what the texts and families in which they stand tell about them. */
export const sentenceWord = (language: LanguageCode, id: string): WordEntry | undefined =>
  untaughtWords(language).get(id);

/** Such a word by its dictionary form. */
export const sentenceWordOf = (language: LanguageCode, term: string): WordEntry | undefined =>
  sentenceWord(language, idOf(language, term));

/** Such a word as a text spells it, accents included. A capital may only mark the start of a sentence. */
export function sentenceWordSpelled(language: LanguageCode, text: string): WordEntry | undefined {
  const [written] = asWritten(text);
  const isIt = ({ word }: WordEntry) => asWritten(word)[0] === written;
  return sentenceWordOf(language, text) ?? [...untaughtWords(language).values()].find(isIt);
}

/** The same by any of its forms that a sentence explains. */
export function findSentenceWord(language: LanguageCode, text: string): WordEntry | undefined {
  const term = findForm(language, [text], asWritten)?.term;
  return term === undefined ? undefined : sentenceWordOf(language, term);
}
