import { createHash } from 'node:crypto';
import type { LanguageCode } from '../../src/core/language';
import type { Example, ExampleWord, WordEntry } from '../../src/data/wordFile';
import { koreanReading } from '../../src/lang/koreanReading';
import { booksOf } from './books';
import { examplesOf, findForm } from './dictionary';

const MOST_EXAMPLES = 3;

/** Ten letters and digits like any word's, and always the same. */
const idOf = (language: LanguageCode, term: string): string =>
  `s${createHash('sha256').update(`${language}\0${term}`).digest('hex').slice(0, 9)}`;

/** A reading belongs to the form that stands in the sentence; that of a Korean dictionary form follows its letters. */
function readingOf(language: LanguageCode, { token, term, reading = '' }: ExampleWord): string {
  if (token.toLowerCase() === term.toLowerCase()) return reading;
  return language === 'kr' ? koreanReading(term) : '';
}

function addExample(entry: WordEntry, { meaning, class: code = 'phrase' }: ExampleWord, example: Example) {
  const known = entry.senses.find((one) => one.meaning.zh === meaning.zh);
  const sense = known ?? { class: code, meaning, examples: [] };
  if (!known) entry.senses.push(sense);
  if (sense.examples.length < MOST_EXAMPLES && !sense.examples.includes(example))
    sense.examples.push(example);
}

function readSentences(language: LanguageCode): Map<string, WordEntry> {
  const entries = booksOf(language).flatMap(({ words }) => [...words.values()]);
  const taught = new Set(entries.map(({ word }) => word));
  const found = new Map<string, WordEntry>();
  for (const example of entries.flatMap(examplesOf)) {
    for (const word of example.words ?? []) {
      if (taught.has(word.term)) continue;
      const id = idOf(language, word.term);
      const known = found.get(id);
      const reading = known?.reading || readingOf(language, word);
      const entry = known ?? { id, word: word.term, reading, tip: { zh: '', en: '' }, senses: [] };
      entry.reading = reading;
      addExample(entry, word, example);
      found.set(id, entry);
    }
  }
  return found;
}

const read = new Map<LanguageCode, Map<string, WordEntry>>();

/** Words that no book teaches: what the sentences in which they stand tell about them. */
export function sentenceWord(language: LanguageCode, id: string): WordEntry | undefined {
  const words = read.get(language) ?? readSentences(language);
  read.set(language, words);
  return words.get(id);
}

/** The same by its dictionary form. */
export const sentenceWordOf = (language: LanguageCode, term: string): WordEntry | undefined =>
  sentenceWord(language, idOf(language, term));

export function findSentenceWord(language: LanguageCode, text: string): WordEntry | undefined {
  const term = findForm(language, text)?.term;
  return term === undefined ? undefined : sentenceWordOf(language, term);
}
