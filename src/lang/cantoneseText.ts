import { addPiece, type LookupPiece } from './lookupPieces';
import { indexOfTerms, wordAt } from './wordIndex';
import { wordSegmenter } from './wordSegmentation';

const HAN = /\p{Script=Han}/u;

/**
 * Cantonese has no spaces either, and half of its words have one character. The platform cuts it like Mandarin, so the
 * known terms come first.
 */
export function cutCantonese(text: string, knownTerms: readonly string[]): LookupPiece[] {
  const terms = indexOfTerms(knownTerms);
  const pieces: LookupPiece[] = [];
  const cutRest = (rest: string) => {
    const words = wordSegmenter('yue')?.segment(rest) ?? [{ segment: rest }];
    for (const { segment } of words) addPiece(pieces, HAN.test(segment) ? 'token' : 'text', segment);
  };
  let start = 0;
  for (let at = 0; at < text.length; ) {
    const term = wordAt(terms, text, at, (word) => HAN.test(word));
    if (term) {
      if (start < at) cutRest(text.slice(start, at));
      addPiece(pieces, 'token', term);
      start = at + term.length;
    }
    at += term?.length ?? 1;
  }
  if (start < text.length) cutRest(text.slice(start));
  return pieces;
}
