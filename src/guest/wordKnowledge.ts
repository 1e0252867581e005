import type { LanguageCode } from '../core/language';
import type { Bilingual, ExampleWord, WordEntry } from '../data/wordFile';
import { irregularBase } from '../lang/forms/englishForms';
import { withoutElision } from '../lang/forms/europeanForms';
import { isFormOf } from '../lang/forms/wordForms';
import type { EverydayWord } from './everydayWords';
import { homographOf } from './homographs';
import { everyExplainedWord } from './wordLookups';

interface Sense {
  class: string;
  meaning: Bilingual;
}

/** A spelling with all that it may mean. */
interface Spelling {
  word: string;
  senses: Sense[];
  reading?: string;
  forms?: readonly string[];
}

/** What a speaker would say that a word means; where the sentence does not decide, each meaning that it may have. */
export interface Explanation {
  /** The dictionary form, or the phrase in which the word stands. */
  word: string;
  class: string;
  meanings: Bilingual[];
  reading?: string;
}

export interface WordKnowledge {
  /** What stays whole when a text is cut. Free groups of words are none of it. */
  words: readonly string[];
  /** Nothing where only a guess is left. */
  explain(token: string, sentence: string): Explanation | undefined;
}

/** More are not read on a card. */
const MOST_SENSES = 3;

const isSame = (one: Bilingual, other: Bilingual): boolean => {
  const known = other.zh.split('；');
  return one.zh.split('；').some((meaning) => known.includes(meaning));
};

const straight = (text: string): string => text.normalize('NFC').replaceAll('’', "'");
const EDGES = /^[^\p{L}\p{N}]+|[^\p{L}\p{M}\p{N}]+$/gu;

/** The words by their spelling. What is added first is trusted most. */
class Spellings extends Map<string, Spelling> {
  teach(word: string, { class: code, meaning }: Sense, more: Pick<Spelling, 'reading' | 'forms'> = {}) {
    const known = this.get(straight(word)) ?? { word, senses: [], ...more };
    this.set(straight(word), known);
    known.forms ??= more.forms;
    if (known.senses.length < MOST_SENSES && !known.senses.some((sense) => isSame(sense.meaning, meaning))) {
      known.senses.push({ class: code, meaning });
    }
  }
}

/** In one sentence a small word may mean what it means nowhere else. */
const SMALL_WORDS = new Set(['prep', 'part', 'count']);

/** Words that only sentences explain, as often as they are explained in the same way. */
function addSentenceWords(words: Spellings, explained: readonly ExampleWord[]): void {
  const times = new Map<string, number>();
  for (const { term, class: code = 'phrase', meaning, token, reading } of explained) {
    const key = `${term}\0${meaning.zh}`;
    times.set(key, (times.get(key) ?? 0) + 1);
    if (words.has(straight(term)) || (SMALL_WORDS.has(code) && times.get(key) === 1)) continue;
    words.teach(term, { class: code, meaning }, { reading: token === term ? reading : undefined });
  }
}

/** Which word a form was explained as, mostly. */
function termsOf(explained: readonly ExampleWord[]): Map<string, string> {
  const counts = new Map<string, Map<string, number>>();
  for (const { token, term } of explained) {
    const terms = counts.get(straight(token)) ?? new Map<string, number>();
    counts.set(straight(token), terms.set(term, (terms.get(term) ?? 0) + 1));
  }
  const commonest = (terms: Map<string, number>) => [...terms].sort(([, a], [, b]) => b - a)[0]?.[0] ?? '';
  return new Map([...counts].map(([token, terms]) => [token, commonest(terms)]));
}

/** Where the verb of a phrase stands. */
const VERB_IS_LAST = new Set<LanguageCode>(['kr', 'ja']);

const startsSentence = (token: string, sentence: string): boolean =>
  /(?:^|[.!?…:\n])[^\p{L}\p{N}]*$/u.test(sentence.slice(0, Math.max(0, sentence.indexOf(token))));

/** All that the client's books and its everyday words tell of a language, ready for any text. */
export function wordKnowledge(
  language: LanguageCode,
  entries: readonly WordEntry[],
  everyday: readonly EverydayWord[],
): WordKnowledge {
  const words = new Spellings();
  for (const { word, kana, reading, senses, cantonese } of entries) {
    const more = { reading: kana ?? reading, forms: cantonese && [cantonese.hans] };
    for (const sense of senses) words.teach(word, sense, more);
  }
  for (const word of everyday) words.teach(word.word, word, word);
  const listed = entries.flatMap(({ derivatives = [], collocations = [] }) => [
    ...derivatives,
    ...collocations.map(({ pattern, meaning }) => ({ word: pattern, class: 'phrase', meaning })),
  ]);
  for (const one of listed) if (!words.has(straight(one.word))) words.teach(one.word, one);
  const groups = new Set(
    entries.flatMap(({ collocations = [] }) => collocations.map(({ pattern }) => pattern)),
  );
  for (const { word } of [...entries, ...everyday]) groups.delete(word);
  const trusted = new Set(words.keys());
  const ofForm = new Map(
    [...words.values()].flatMap((known) => (known.forms ?? []).map((form) => [form, known])),
  );
  const explained = entries.flatMap(everyExplainedWord);
  const terms = termsOf(explained);
  addSentenceWords(words, explained);
  const phrases = [...words.values()].filter(
    ({ senses }) => senses[0]?.class === 'phrase' || senses[0]?.class === 'v',
  );

  const inflected = (token: string): Spelling | undefined => {
    let longest: Spelling | undefined;
    for (const known of words.values()) {
      const { word, senses, forms } = known;
      if (word.length <= (longest?.word.length ?? 0)) continue;
      if (senses.some(({ class: code }) => isFormOf(token, { word, class: code, forms }, language)))
        longest = known;
    }
    return longest;
  };

  const ROADS: ((text: string) => Spelling | undefined)[] = [
    (text) => ((terms.get(text) ?? text) === text && trusted.has(text) ? words.get(text) : undefined),
    (text) => ofForm.get(text),
    (text) => words.get(straight(terms.get(text) ?? '')),
    (text) => words.get(text),
    inflected,
  ];

  function find(text: string): Spelling | undefined {
    for (const road of ROADS) {
      const found = road(text);
      if (found) return found;
    }
  }

  /** 감기에 걸렸어요 is no matter of time: the phrase says what its verb means. */
  function phraseAround(token: string, { word, senses }: Spelling, sentence: string): Spelling | undefined {
    if (senses[0]?.class !== 'v' && senses[0]?.class !== 'adj') return undefined;
    return phrases.find(({ word: phrase }) => {
      if (phrase.length <= word.length) return false;
      if (!VERB_IS_LAST.has(language)) {
        return phrase.startsWith(`${word} `) && sentence.includes(token + phrase.slice(word.length));
      }
      // 창문을 열다 opens no door.
      const at = sentence.indexOf(phrase.slice(0, -word.length) + token);
      return (
        phrase.endsWith(word) && at >= 0 && (language !== 'kr' || !/\p{L}/u.test(sentence[at - 1] ?? ''))
      );
    });
  }

  function sensesOf({ word, senses }: Spelling, token: string, sentence: string): Sense[] {
    if (language !== 'kr') return senses;
    // 이 버스 is this bus, and no particle follows such a word.
    const isBeforeWord = sentence.includes(`${token} `) && token === word;
    const isDemonstrative = ({ class: code }: Sense) => code === 'det';
    const [these, others] = [senses.filter(isDemonstrative), senses.filter((one) => !isDemonstrative(one))];
    if (isBeforeWord) return [...these, ...others];
    return token === word ? senses : others;
  }

  return {
    words: [...words.values()].flatMap(({ word, forms = [] }) => (groups.has(word) ? [] : [word, ...forms])),
    explain(pressed, sentence) {
      const token = straight(pressed).replace(EDGES, '');
      if (!token) return undefined;
      const special = homographOf(language, token, straight(sentence));
      if (special?.meaning) return { word: special.word, class: 'part', meanings: [special.meaning] };
      const isFirst = startsSentence(pressed, sentence);
      // Within a German sentence only a noun has a capital.
      const small = language !== 'de' || isFirst ? token.charAt(0).toLowerCase() + token.slice(1) : token;
      const base = language === 'en' ? irregularBase(small) : undefined;
      const whole = [small, token, withoutElision(token, language), ...(base ? [base] : [])];
      const spellings = special ? [special.word] : [...new Set(whole)];
      const found = spellings.flatMap((text) => find(text) ?? []);
      const [best] = found;
      if (!best) return undefined;
      const known = phraseAround(token, best, straight(sentence)) ?? best;
      // Sie is she or you at the beginning of a sentence, and left is a side or a verb.
      const isOpen = known === best && (language === 'de' || language === 'en');
      const spelled = isOpen ? [...new Set(found)] : [known];
      const senses = spelled.flatMap((one) => sensesOf(one, token, sentence));
      const [first] = senses;
      if (!first) return undefined;
      return {
        word: known.word,
        class: first.class,
        meanings: senses.slice(0, MOST_SENSES).map(({ meaning }) => meaning),
        reading: known.reading,
      };
    },
  };
}
