// A Hangul syllable is its initial consonant, its vowel and its final consonant, counted out in that order.

const FIRST = 0xac00;
const LAST = 0xd7a3;
const FINALS = 28;
const VOWELS = 21;

export const FINAL = { none: 0, nieun: 4, rieul: 8, bieup: 17, ssangSiot: 20 } as const;
export const VOWEL = {
  a: 0,
  ae: 1,
  ya: 2,
  yae: 3,
  eo: 4,
  yeo: 6,
  o: 8,
  wa: 9,
  wae: 10,
  oe: 11,
  u: 13,
  wo: 14,
  wi: 16,
  eu: 18,
  ui: 19,
  i: 20,
} as const;

export interface Syllable {
  initial: number;
  vowel: number;
  final: number;
}

function syllableAt(form: string, index: number): Syllable | null {
  const code = form.charCodeAt(index);
  if (!(code >= FIRST && code <= LAST)) return null;
  const order = code - FIRST;
  return {
    initial: Math.floor(order / (FINALS * VOWELS)),
    vowel: Math.floor(order / FINALS) % VOWELS,
    final: order % FINALS,
  };
}

/** The last syllable of a form, or null when the form ends otherwise. */
export const lastSyllable = (form: string): Syllable | null => syllableAt(form, form.length - 1);

/** The consonant that a form begins with. */
export const firstConsonant = (form: string): number | undefined => syllableAt(form, 0)?.initial;

export const writeSyllable = ({ initial, vowel, final }: Syllable): string =>
  String.fromCharCode(FIRST + (initial * VOWELS + vowel) * FINALS + final);

/** The form with its last syllable changed. */
export const withLastSyllable = (form: string, syllable: Syllable): string =>
  form.slice(0, -1) + writeSyllable(syllable);
