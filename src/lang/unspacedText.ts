import { segmentJapaneseFallback } from './japanese/japaneseWords';
import { addPiece, addPieces, type LookupPiece } from './lookupPieces';
import { shouldOfferLookup } from './offeredWords';
import { remembered } from './remembered';
import { isMarkAt, JAPANESE, runOf } from './scripts';
import { indexOfTerms, wordAt } from './wordIndex';

/** After a number 月 ends a piece: 11月|末日. */
const COUNTED = '(?<=[0-9０-９])[月日階円](?!間)';

/** Runs of Japanese letters, and whatever stands between them. */
const PARTS = new RegExp(`(${COUNTED}|${runOf(JAPANESE)})|(?:[^${JAPANESE}]\\p{M}*)+`, 'gu');

const isOffered = remembered((term) => shouldOfferLookup(term, 'ja'));

const piece = (value: string): LookupPiece => ({ kind: isOffered(value) ? 'token' : 'text', value });

/** The known terms of a text as tokens, and the text between them uncut. */
function splitAtTerms(text: string, knownTerms: readonly string[]): LookupPiece[] {
  const terms = indexOfTerms(knownTerms);
  // はい only stands alone: “これはいくら” holds は and いくら.
  const isPart = (term: string, at: number) => term === 'はい' && /[\p{L}\p{N}]/u.test(text[at - 1] ?? '');
  const parts: LookupPiece[] = [];
  let start = 0;
  for (let at = 0; terms.words.size > 0 && at < text.length; ) {
    const term = wordAt(terms, text, at, (one) => isOffered(one) && !isPart(one, at));
    if (term) {
      addPiece(parts, 'text', text.slice(start, at));
      addPiece(parts, 'token', term);
      start = at + term.length;
    }
    at += term?.length ?? 1;
  }
  addPiece(parts, 'text', text.slice(start));
  return parts;
}

/** The words in their places in the run, with what stands between them; null when they do not belong to it. */
function layOut(words: readonly string[], run: string): LookupPiece[] | null {
  if (words.length === 0) return null;
  const pieces: LookupPiece[] = [];
  let end = 0;
  for (const word of words) {
    const at = run.indexOf(word, end);
    if (at < 0 || (at > 0 && isMarkAt(run, at))) return null;
    addPiece(pieces, 'text', run.slice(end, at));
    const { kind, value } = piece(word);
    addPiece(pieces, kind, value);
    end = at + word.length;
    if (isMarkAt(run, end)) return null;
  }
  addPiece(pieces, 'text', run.slice(end));
  return pieces;
}

/** Japanese has no spaces between its words, and the platform's segmenter tears every verb apart: 見|まし|た. */
export function cutJapanese(text: string, knownTerms: readonly string[]): LookupPiece[] {
  const pieces: LookupPiece[] = [];
  for (const { kind, value } of splitAtTerms(text, knownTerms)) {
    if (kind === 'token') addPiece(pieces, kind, value);
    else if (value.length === 1) addPieces(pieces, [piece(value)]);
    else {
      for (const [part, run] of value.matchAll(PARTS)) {
        if (run) addPieces(pieces, layOut(segmentJapaneseFallback(run, knownTerms), run) ?? [piece(run)]);
        else addPiece(pieces, 'text', part);
      }
    }
  }
  return pieces;
}
