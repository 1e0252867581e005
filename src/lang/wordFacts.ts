import type { UiLocale } from '../core/language';
import type { ThaiDetail, WordDetail, WordDetailExample } from '../core/records/search';
import type { Bilingual, Example, ExampleWord, WordEntry } from '../data/wordFile';
import { bilingualText } from '../i18n/bilingualText';
import { japaneseChunkKey } from './japaneseChunkKey';
import { tokenizeLookupText } from './lookupTokenizer';
import { analyzeThaiSyllable } from './thaiSyllable';

type Say = (text: Bilingual) => string;
type Facts = Pick<WordDetail, 'japaneseDetail' | 'thai' | 'thaiClassifiers'>;

const examplesOf = ({ senses }: WordEntry): Example[] => senses.flatMap(({ examples }) => examples);

function japaneseFacts(entry: WordEntry, say: Say): Facts {
  const words = examplesOf(entry).flatMap(({ words = [] }) => words);
  const explain = ({ reading, term, meaning, note }: ExampleWord) => ({
    reading,
    lemma: term,
    meaning: note ? `${say(meaning)}（${say(note)}）` : say(meaning),
  });
  return {
    japaneseDetail: {
      pitch: entry.accent && { accent: entry.accent },
      conjugation: { group: entry.conjugation },
      lookup: Object.fromEntries(words.map((word) => [japaneseChunkKey(word.token), explain(word)])),
    },
  };
}

/** A word whose reading has no joint is one syllable, and its tone can be read off. */
function thaiSyllables({ word, reading, syllables }: WordEntry): ThaiDetail['syllables'] {
  if (syllables)
    return syllables.map(({ text, reading: romanization, tone }) => ({ thai: text, romanization, tone }));
  const tone = /[\s-]/.test(reading) ? null : analyzeThaiSyllable(word)?.derivedTone;
  return tone ? [{ thai: word, romanization: reading, tone }] : undefined;
}

const thaiFacts = (entry: WordEntry, say: Say): Facts => ({
  thai: { romanization: entry.reading, syllables: thaiSyllables(entry) },
  thaiClassifiers: entry.classifiers?.map(({ word, reading: romanization, meaning }) => ({
    word,
    romanization,
    translation: say(meaning),
  })),
});

/** The sentence word by word with its sound, when every word's sound is known. */
function thaiTokens(
  { text, words = [] }: Example,
  { word, reading }: WordEntry,
): { t: string; r?: string }[] | undefined {
  const sounds = new Map([[word, reading], ...words.map(({ token, reading }) => [token, reading] as const)]);
  const pieces = tokenizeLookupText(text, 'th', [...sounds.keys()]);
  if (!pieces.every(({ kind, value }) => kind === 'text' || sounds.get(value))) return undefined;
  return pieces.map(({ value }) => ({ t: value, r: sounds.get(value) })).filter(({ t }) => t.trim());
}

function exampleFacts(
  example: Example,
  entry: WordEntry,
  language: string,
): WordDetailExample['exampleMeta'] {
  if (language === 'ja') return { ja: { bunsetsu: example.words?.map(({ token }) => token) } };
  return language === 'th' ? { tokens: thaiTokens(example, entry) } : {};
}

/** Adds what only the words of one language have: beats and phrases in Japanese, syllables and counters in Thai. */
export function withWordFacts(
  detail: WordDetail,
  entry: WordEntry,
  language: string,
  locale: UiLocale,
): WordDetail {
  if (language !== 'ja' && language !== 'th') return detail;
  const say: Say = (text) => bilingualText(text, locale);
  const written = new Map(examplesOf(entry).map((example) => [example.text, example]));
  return {
    ...detail,
    ...(language === 'ja' ? japaneseFacts(entry, say) : thaiFacts(entry, say)),
    classes: detail.classes.map((sense) => ({
      ...sense,
      examples: sense.examples.map((example) => {
        const known = written.get(example.sentence);
        const facts = known && exampleFacts(known, entry, language);
        return { ...example, exampleMeta: { ...example.exampleMeta, ...facts } };
      }),
    })),
  };
}
