import type { ThaiDetail } from '../../../core/records/search';
import { analyzeThaiSyllable, type ThaiSyllableAnalysis } from '../../../lang/thaiSyllable';
import { parseThaiTone, type ThaiTone } from '../../../lang/thaiTones';

const known = (names: (string | undefined)[]): ThaiTone[] =>
  names.map(parseThaiTone).filter((tone) => tone !== null);

/** The tones of a word, syllable by syllable. */
export function thaiTones(thai: ThaiDetail | undefined): ThaiTone[] {
  const ofSyllables = known((thai?.syllables ?? []).map(({ tone }) => tone));
  return ofSyllables.length > 0 ? ofSyllables : known(thai?.tonePattern ?? []);
}

/** The analysis of a word of one syllable. A longer one, read as one, would come out wrong. */
export function oneSyllable(word: string, thai: ThaiDetail | undefined): ThaiSyllableAnalysis | null {
  const count = thai?.syllables?.length ?? 0;
  const isLonger = count > 1 || (count === 0 && /\S[\s-]\S/.test(thai?.romanization ?? ''));
  return isLonger ? null : analyzeThaiSyllable(word);
}
