import { academyProgress } from '../core/academyProgress';
import { completeKoreanGrammarPoint, readCompletedKoreanGrammarPoints } from './starter/koreanProgress';
import { storedTexts } from './starter/oldRecords';
import { progressLanguage } from './starter/progressLanguage';

// Which points of the grammar courses are done.

const SCOPE = 'grammar-points';

export function readGrammarDone(language: string): Set<string> {
  const code = progressLanguage(language);
  if (code === 'kr') return readCompletedKoreanGrammarPoints();
  const doneKey = `norvagrammar-${code}-done`;
  return academyProgress.read(code, SCOPE, doneKey, () => storedTexts(doneKey));
}

/** @public */
export const countGrammarDone = (language: string): number => readGrammarDone(language).size;

export function markGrammarDone(language: string, pointIds: readonly string[]): Set<string> {
  const code = progressLanguage(language);
  readGrammarDone(code);
  for (const id of pointIds) {
    if (code === 'kr') completeKoreanGrammarPoint(id);
    else academyProgress.set(code, SCOPE, id);
  }
  return readGrammarDone(code);
}

/** A Korean point cannot be unmarked: its lesson was finished, and the server has counted its chapter. */
export function toggleGrammarDone(language: string, pointId: string): Set<string> {
  const code = progressLanguage(language);
  const isDone = readGrammarDone(code).has(pointId);
  if (code !== 'kr') academyProgress.set(code, SCOPE, pointId, !isDone);
  else if (!isDone) completeKoreanGrammarPoint(pointId);
  return readGrammarDone(code);
}
