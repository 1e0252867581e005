import type { UiLocale } from '../../../core/language';
import { letterSource } from '../../../courses/starter/letters/letterContent';
import builtIn from '../../../data/kr/glossary.json';
import type { Bilingual } from '../../../data/wordFile';
import { builtInEntries } from '../../../dictionary/builtInBook';
import { grammarWordsAtHand } from '../../../dictionary/knowledge/grammarWords';
import { lookupKey } from '../../../lang/glossMatching';

const OWN = new Map<string, Bilingual>(Object.entries(builtIn));

/** Short terms that have one meaning everywhere. Other terms of this length may be particles or stems. */
const CONTEXT_INDEPENDENT = new Set(['방송', '싶다', '만큼', '거야', '아니라', '드세요']);

const PLACEHOLDER = '本课核心词';
const LONGEST = 80;

type Source = () => Iterable<{ term?: string; meaning?: Bilingual }>;

const starterWords: Source = () =>
  builtInEntries().map(({ word, senses }) => ({ term: word, meaning: senses[0]?.meaning }));

/** The first words of the course, and those that show how a letter is used. */
const letterWords: Source = () => {
  const { vocabPacks = [], allLetters = [] } = letterSource('kr') ?? {};
  return [
    ...vocabPacks.flatMap(({ words }) => words.map(({ text, meaning }) => ({ term: text, meaning }))),
    ...allLetters.flatMap(({ examples = [] }) =>
      examples.flatMap(({ hangul, meaning }) =>
        // A syllable that only shows its letters has no meaning.
        /[ㄱ-ㅣ]/.test(meaning.zh) ? [] : { term: hangul, meaning },
      ),
    ),
  ];
};

/** Only words that the book teaches too, because these mean the same elsewhere. */
const grammarWords: Source = () => {
  const taught = new Set(builtInEntries().map(({ word }) => word));
  return grammarWordsAtHand().flatMap(([term, meaning]) => (taught.has(term) ? [] : { term, meaning }));
};

/** Built-in content that holds Korean words with their meanings. */
const SOURCES: Source[] = [starterWords, letterWords, grammarWords];

let glossary: Map<string, Bilingual> | null = null;
/**
 * The content that the glossary was made from. Book and grammar are loaded at a lookup, the letters with their pages.
 */
let madeFrom: unknown[] = [];

/** The shortest meaning of each word, because longer ones belong to the sentence of one lesson. */
function courseGlossary(): Map<string, Bilingual> {
  const loaded = [builtInEntries(), letterSource('kr'), grammarWordsAtHand()];
  if (glossary && loaded.every((part, i) => part === madeFrom[i])) return glossary;
  glossary = new Map();
  madeFrom = loaded;
  for (const read of SOURCES) {
    try {
      for (const { term, meaning } of read()) {
        const key = lookupKey(term);
        const zh = meaning?.zh.trim() ?? '';
        if (!key || !zh || zh === PLACEHOLDER || zh.length > LONGEST) continue;
        const held = glossary.get(key);
        if (!held || zh.length < held.zh.length) glossary.set(key, { zh, en: meaning?.en.trim() ?? '' });
      }
    } catch {
      // A broken course must not hide the others.
    }
  }
  return glossary;
}

function meaningOf(term: string): Bilingual | undefined {
  const word = term.trim();
  return word ? (OWN.get(word) ?? courseGlossary().get(lookupKey(word))) : undefined;
}

/** What a Korean word means, without the network; in Simplified Chinese unless English is asked for and known. */
export function koreanOfflineMeaning(term: string, locale: UiLocale = 'zh-CN'): string | null {
  const meaning = meaningOf(term);
  return (locale === 'en' ? meaning?.en : '') || (meaning?.zh ?? null);
}

/** The same for terms that are too short to be sure of without their sentence. */
export const koreanContextIndependentMeaning = (term: string, locale?: UiLocale): string | null =>
  CONTEXT_INDEPENDENT.has(term.trim()) ? koreanOfflineMeaning(term, locale) : null;

export const isInKoreanGlossary = (term: string): boolean => meaningOf(term) !== undefined;
