import { addPiece, type LookupPiece } from './lookupPieces';
import { indexOfTerms, type WordIndex, wordAt } from './wordIndex';
import { wordSegmenter } from './wordSegmentation';

const HAN_RUN = /\p{Script=Han}+|\P{Script=Han}+/gu;
const HAN = /\p{Script=Han}/u;

/**
 * The cost of a piece. Known words beat a word that only the platform knows, even if each has one character; that word
 * beats unknown characters.
 */
const COST = { known: 1, platformCharacter: 1.1, unknown: 3 };

/** What follows where two characters are no word: 見到你好開心, 你好早呀, 做完成日嘢, 唔錯過, 搭錯過一次車, 同時間, 行街市, 送行李. */
const NO_WORD_BEFORE: Partial<Record<string, RegExp>> = {
  你好: /^[^呀啊嗎吗嘛呢]/,
  完成: /^日/,
  唔錯: /^過/,
  唔错: /^过/,
  錯過: /^(?:[一兩幾三]次|[車路])/,
  错过: /^(?:[一两几三]次|[车路])/,
  同時: /^間/,
  同时: /^间/,
  行街: /^市/,
  送行: /^李/,
};

/** What goes before where they are no word: 佢對你好. */
const NO_WORD_AFTER: Partial<Record<string, RegExp>> = { 你好: /[對对]$/ };

const isTorn = (word: string, run: string, at: number): boolean =>
  (NO_WORD_BEFORE[word]?.test(run.slice(at + word.length)) || NO_WORD_AFTER[word]?.test(run.slice(0, at))) ??
  false;

/** The platform's words by where they begin. It cuts Cantonese like Mandarin. */
function platformWords(run: string): ReadonlyMap<number, string> {
  const segments = wordSegmenter('yue')?.segment(run) ?? [];
  return new Map([...segments].map(({ index, segment }) => [index, segment]));
}

/** The cheapest way through a run of characters, found from its end. */
function cutRun(run: string, terms: WordIndex): string[] {
  const platform = platformWords(run);
  const rest: { cost: number; word: string }[] = [];
  rest[run.length] = { cost: 0, word: '' };
  for (let at = run.length - 1; at >= 0; at -= 1) {
    let best = { cost: Number.POSITIVE_INFINITY, word: '' };
    const offer = (word: string, price: number) => {
      const cost = price + (rest[at + word.length]?.cost ?? Number.POSITIVE_INFINITY);
      if (cost < best.cost) best = { cost, word };
    };
    // Every known word that starts here, the longest first.
    wordAt(terms, run, at, (word) => {
      if (!isTorn(word, run, at)) offer(word, COST.known);
      return false;
    });
    const segment = platform.get(at);
    if (segment && segment.length > 1) offer(segment, segment.length * COST.platformCharacter);
    offer(String.fromCodePoint(run.codePointAt(at) ?? 0), COST.unknown);
    rest[at] = best;
  }
  const words: string[] = [];
  for (let at = 0; at < run.length; at += words.at(-1)?.length ?? 1)
    words.push(rest[at]?.word || run.slice(at));
  return words;
}

/** Cantonese has no spaces, and half of its words have one character. */
export function cutCantonese(text: string, knownTerms: readonly string[]): LookupPiece[] {
  const terms = indexOfTerms(knownTerms);
  const pieces: LookupPiece[] = [];
  for (const [run] of text.matchAll(HAN_RUN)) {
    if (!HAN.test(run)) addPiece(pieces, 'text', run);
    else for (const word of cutRun(run, terms)) addPiece(pieces, 'token', word);
  }
  return pieces;
}

/** Mandarin has the same characters: a text is Cantonese if most of its words are known to be. */
export function isCantonese(text: string, knownWords: readonly string[]): boolean {
  const { words } = indexOfTerms(knownWords);
  const pieces = cutCantonese(text, knownWords);
  return pieces.filter(({ value }) => words.has(value)).length * 2 > pieces.length;
}
