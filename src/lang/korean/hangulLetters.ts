import { lastSyllable } from './hangulSyllables';

export const HANGUL_INITIALS = [...'ㄱㄲㄴㄷㄸㄹㅁㅂㅃㅅㅆㅇㅈㅉㅊㅋㅌㅍㅎ'];
export const HANGUL_MEDIALS = [...'ㅏㅐㅑㅒㅓㅔㅕㅖㅗㅘㅙㅚㅛㅜㅝㅞㅟㅠㅡㅢㅣ'];
/** The first place stands for no final. */
export const HANGUL_FINALS = ['', ...'ㄱㄲㄳㄴㄵㄶㄷㄹㄺㄻㄼㄽㄾㄿㅀㅁㅂㅄㅅㅆㅇㅈㅊㅋㅌㅍㅎ'];

/** Doubled consonants and clusters: two basic ones, written side by side. */
export const COMPOUND_CONSONANTS: Record<string, string> = {
  ㄲ: 'ㄱㄱ',
  ㄸ: 'ㄷㄷ',
  ㅃ: 'ㅂㅂ',
  ㅆ: 'ㅅㅅ',
  ㅉ: 'ㅈㅈ',
  ㄳ: 'ㄱㅅ',
  ㄵ: 'ㄴㅈ',
  ㄶ: 'ㄴㅎ',
  ㄺ: 'ㄹㄱ',
  ㄻ: 'ㄹㅁ',
  ㄼ: 'ㄹㅂ',
  ㄽ: 'ㄹㅅ',
  ㄾ: 'ㄹㅌ',
  ㄿ: 'ㄹㅍ',
  ㅀ: 'ㄹㅎ',
  ㅄ: 'ㅂㅅ',
};

export interface HangulSyllable {
  initial: string;
  medial: string;
  /** Empty when the syllable has none. */
  final: string;
}

/** The letters of a composed syllable, or null for any other character. */
export function splitSyllable(char: string): HangulSyllable | null {
  const syllable = lastSyllable(char);
  return (
    syllable && {
      initial: HANGUL_INITIALS[syllable.initial] as string,
      medial: HANGUL_MEDIALS[syllable.vowel] as string,
      final: HANGUL_FINALS[syllable.final] as string,
    }
  );
}

export type VowelShape = 'vertical' | 'horizontal' | 'mixed';

/** Where a vowel stands: beside the initial, under it, or both. */
export function vowelShape(medial: string): VowelShape {
  if ('ㅏㅐㅑㅒㅓㅔㅕㅖㅣ'.includes(medial)) return 'vertical';
  return 'ㅗㅛㅜㅠㅡ'.includes(medial) ? 'horizontal' : 'mixed';
}
