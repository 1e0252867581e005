import { addPiece, type LookupPiece } from '../lookupPieces';
import { THAI } from '../scripts';
import { segmentLookupWordsAsync, segmentWithIntl } from '../wordSegmentation';

/** Some programs take ำ apart, which looks the same: ํ and า, with a tone perhaps between them. */
export const withWholeAm = (text: string): string => text.replace(/ํ([่-๋]?)า/g, '$1ำ');

/**
 * Letters that only draw a word out, as in มากกก, are a run of their own; the first group has one of them. Three may also
 * meet between two words, as in ถนนนี้.
 */
const drawnOut = (group: number): string => `(?<=[${THAI}](.))(?:\\${group}{3,}|\\${group}{2}(?![${THAI}]))`;
const RUNS = new RegExp(
  `${drawnOut(1)}|[${THAI}](?:(?!${drawnOut(2)})[${THAI}\\p{M}])*|(?:[^${THAI}]\\p{M}*)+`,
  'gu',
);
const IS_THAI = new RegExp(`^[${THAI}]`);
/** ฿ is no word. */
const HAS_LETTERS = /[\p{L}\p{N}]/u;

/**
 * Letters that no word parts: a vowel may stand before its consonant or behind it, or need another letter after it, and
 * silent letters belong to those before them. So วันศุกร์ is never วันศุ and กร์.
 */
const CLUSTER = /[เ-ไ]?.(?:[ัื][่-๋]?[ก-ฮ])?\p{M}*[ะาำๅ]*(?:[ก-ฮ]{1,2}[ิุ]?์)?/gsu;

/**
 * What a piece costs. The terms of the page come first, then as few known words as possible, and of two ways the one
 * with the commoner words. A word that only a segmenter knows beats unknown letters, which stand together: ล็อต is one.
 * Compounds stand at the end more often than not: กิน|ข้าวต้ม, not กินข้าว|ต้ม. So the letters of the first word count.
 */
const COST = { term: 0.3, known: 1, rare: 0.4, segment: 2.2, unknown: 2.5, moreUnknown: 1.5, letter: 0.005 };

interface Priced {
  word: string;
  cost: number;
}

/** Words by their first three letters, those of two letters by these. */
type Lexicon = ReadonlyMap<number, readonly Priced[]>;

/** Thai letters differ in their last seven bits. A number is found faster than a text. */
const keyOf = (text: string, at: number, length: number): number =>
  ((text.charCodeAt(at) & 127) << 14) |
  ((text.charCodeAt(at + 1) & 127) << 7) |
  (length > 2 ? text.charCodeAt(at + 2) & 127 : 0);

/** The commoner a word, the nearer to the beginning of its list it stands. */
function lexiconOf(words: readonly string[], cost: number): Lexicon {
  const lexicon = new Map<number, Priced[]>();
  for (const [i, word] of words.entries()) {
    const key = keyOf(word, 0, word.length);
    const others = lexicon.get(key);
    const priced = { word, cost: cost + (COST.rare * i) / words.length };
    if (others) others.push(priced);
    else if (word.length > 1) lexicon.set(key, [priced]);
  }
  return lexicon;
}

const lexicons = new WeakMap<readonly string[], Lexicon>();

/** All texts of a page bring the same lists. */
function heldLexicon(words: readonly string[], cost: number): Lexicon {
  const lexicon = lexicons.get(words) ?? lexiconOf(words, cost);
  lexicons.set(words, lexicon);
  return lexicon;
}

/** The cheapest way through a run of letters, found from its end: the known words by the places where they begin. */
function findWords(run: string, lexicons: readonly Lexicon[]): (string | undefined)[] {
  const words = new Array<string | undefined>(run.length);
  const costs = new Float64Array(run.length + 1).fill(Number.POSITIVE_INFINITY);
  let at = run.length;
  costs[at] = 0;
  let best = 0;
  const tryWords = (priced: readonly Priced[] | undefined) => {
    if (!priced) return;
    for (const { word, cost } of priced) {
      const whole = cost + (costs[at + word.length] as number);
      const choice = whole + COST.letter * word.length;
      if (choice >= best || !run.startsWith(word, at)) continue;
      best = choice;
      costs[at] = whole;
      words[at] = word;
    }
  };
  for (const cluster of (run.match(CLUSTER) ?? []).reverse()) {
    const goesOn = at < run.length && words[at] === undefined;
    best = (goesOn ? COST.moreUnknown : COST.unknown) + (costs[at] as number);
    at -= cluster.length;
    costs[at] = best;
    for (const lexicon of lexicons) {
      if (lexicon.size === 0) continue;
      tryWords(lexicon.get(keyOf(run, at, 2)));
      tryWords(lexicon.get(keyOf(run, at, 3)));
    }
  }
  return words;
}

interface Piece {
  value: string;
  isKnown: boolean;
}

/** Letters between two known words stay together: most of them are a name. */
function cutRun(run: string, lexicons: readonly Lexicon[]): Piece[] {
  const words = findWords(run, lexicons);
  const pieces: Piece[] = [];
  for (let at = 0; at < run.length; ) {
    const word = words[at];
    const last = pieces.at(-1);
    if (word) pieces.push({ value: word, isKnown: true });
    else if (last?.isKnown === false) last.value += run[at];
    else pieces.push({ value: run.charAt(at), isKnown: false });
    at += word?.length ?? 1;
  }
  return pieces;
}

/** A segmenter takes มากๆ for one word. */
const withoutRepeat = (word: string): string => word.replace(/ๆ$/, '');

const isKnown = (word: string, lexicons: readonly Lexicon[]): boolean =>
  lexicons.some((lexicon) => lexicon.get(keyOf(word, 0, word.length))?.some((known) => known.word === word));

/** A segmenter that does not know เอ็ม gives its last letter to the word behind it: เอ็|มด้วย. Such pieces are no words. */
const withoutTorn = (segmented: readonly string[], lexicons: readonly Lexicon[]): string[] =>
  segmented.filter((word, i) => {
    const last = segmented[i - 1];
    return !last || !isKnown(word.slice(1), lexicons) || isKnown(word, lexicons) || isKnown(last, lexicons);
  });

/** Thai has no spaces between its words. `segmented` are those that the host's segmenter found in the text. */
export function cutThai(
  text: string,
  terms: readonly string[],
  words: readonly string[],
  segmented?: readonly string[],
): LookupPiece[] {
  const known = [heldLexicon(terms, COST.term), heldLexicon(words, COST.known)];
  const cut = (run: string): Piece[] => {
    const pieces = cutRun(run, known);
    if (pieces.every(({ isKnown }) => isKnown)) return pieces;
    const others = segmented ?? segmentWithIntl(run, 'th') ?? [];
    return cutRun(run, [...known, lexiconOf(withoutTorn(others.map(withoutRepeat), known), COST.segment)]);
  };
  const pieces: LookupPiece[] = [];
  for (const [part, drawn] of withWholeAm(text).matchAll(RUNS)) {
    if (drawn || !IS_THAI.test(part)) addPiece(pieces, 'text', part);
    else
      for (const { value } of cut(part)) addPiece(pieces, HAS_LETTERS.test(value) ? 'token' : 'text', value);
  }
  return pieces;
}

/** The same pieces with the help of the host's segmenter, where there is one. */
export async function cutThaiByHost(
  text: string,
  terms: readonly string[],
  words: readonly string[],
): Promise<LookupPiece[]> {
  return cutThai(text, terms, words, (await segmentLookupWordsAsync(text, 'th')) ?? []);
}
