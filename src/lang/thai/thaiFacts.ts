import type { ThaiDetail } from '../../core/records/search';
import type { Example, WordEntry } from '../../data/wordFile';
import { tokenizeLookupText } from '../lookupTokenizer';
import type { LanguageFacts } from '../wordFacts';
import { toneOfReading } from './thaiTones';

/** A word whose reading has no joint is one syllable. Not every word sounds as its letters say: ก็ falls. */
function syllablesOf({ word, reading, syllables }: WordEntry): ThaiDetail['syllables'] {
  if (syllables)
    return syllables.map(({ text, reading: romanization, tone }) => ({ thai: text, romanization, tone }));
  if (/[\s-]/.test(reading)) return undefined;
  return [{ thai: word, romanization: reading, tone: toneOfReading(reading) }];
}

/** The sentence word by word with its sound, when every word's sound is known. */
function tokensOf(
  { text, words = [] }: Example,
  { word, reading }: WordEntry,
): { t: string; r?: string }[] | undefined {
  const sounds = new Map([[word, reading], ...words.map(({ token, reading }) => [token, reading] as const)]);
  const pieces = tokenizeLookupText(text, 'th', [...sounds.keys()]);
  if (!pieces.every(({ kind, value }) => kind === 'text' || sounds.get(value))) return undefined;
  return pieces.map(({ value }) => ({ t: value, r: sounds.get(value) })).filter(({ t }) => t.trim());
}

export const facts: LanguageFacts = {
  ofWord: (entry, say) => ({
    thai: { romanization: entry.reading, syllables: syllablesOf(entry) },
    thaiClassifiers: entry.classifiers?.map(({ word, reading: romanization, meaning }) => ({
      word,
      romanization,
      translation: say(meaning),
    })),
  }),
  ofExample: (example, entry) => ({ tokens: tokensOf(example, entry) }),
};
