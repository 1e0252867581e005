import { FINAL, lastSyllable, VOWEL, withLastSyllable } from './hangulSyllables';

// What conjugation did to a stem, undone. Each function offers probes for the dictionary, not certainties.

/** A form ends with an ending only when something is left in front of it. */
export const endsAfterStem = (form: string, ending: string): boolean =>
  form.length > ending.length && form.endsWith(ending);

export const withoutEnding = (form: string, ending: string): string => form.slice(0, -ending.length);

export const hasHangulFinal = (form: string, final: number): boolean => lastSyllable(form)?.final === final;

/** The form without this final consonant; null when its last syllable has another or none. */
export function removeHangulFinal(form: string, final: number): string | null {
  const last = lastSyllable(form);
  return last?.final === final ? withLastSyllable(form, { ...last, final: FINAL.none }) : null;
}

export function addHangulFinal(form: string, final: number): string | null {
  const last = lastSyllable(form);
  return last?.final === FINAL.none ? withLastSyllable(form, { ...last, final }) : null;
}

/** 바빠 is 바쁘, 써 is 쓰. */
export function restoreKoreanEuIrregular(stem: string): string | null {
  const last = lastSyllable(stem);
  const isOpen = last?.final === FINAL.none && (last.vowel === VOWEL.a || last.vowel === VOWEL.eo);
  return isOpen ? withLastSyllable(stem, { ...last, vowel: VOWEL.eu }) : null;
}

/** 어려워 is 어렵, 도와 is 돕. */
export const restoreKoreanBieupIrregular = (stem: string): string | null =>
  stem.length > 1 && /[우워와]$/.test(stem) ? addHangulFinal(stem.slice(0, -1), FINAL.bieup) : null;

const CONTRACTED = new Map<number, number>([
  [VOWEL.wa, VOWEL.o],
  [VOWEL.wae, VOWEL.oe],
  [VOWEL.wo, VOWEL.u],
  [VOWEL.yeo, VOWEL.i],
]);

/** 봐 is 보, 돼 is 되, 줘 is 주, 마셔 is 마시. */
function restoreKoreanContractedVowel(stem: string): string | null {
  const last = lastSyllable(stem);
  const vowel = last?.final === FINAL.none ? CONTRACTED.get(last.vowel) : undefined;
  return last && vowel !== undefined ? withLastSyllable(stem, { ...last, vowel }) : null;
}

/** Every stem that a conjugated one may have come from, the likeliest first. */
export function restoreKoreanLexicalStems(stem: string): string[] {
  const found: (string | null)[] = [];
  if (stem.endsWith('해')) found.push(`${stem.slice(0, -1)}하`);
  if (stem.endsWith('돼')) found.push(`${stem.slice(0, -1)}되`);
  const before = lastSyllable(stem.slice(0, -1));
  if (/[아어]$/.test(stem) && before && before.final !== FINAL.none) found.push(stem.slice(0, -1));
  const present = removeHangulFinal(stem, FINAL.ssangSiot);
  if (present) {
    found.push(present);
    if (present.endsWith('해')) found.push(`${present.slice(0, -1)}하`);
    found.push(restoreKoreanContractedVowel(present));
  }
  found.push(restoreKoreanContractedVowel(stem), restoreKoreanEuIrregular(stem));
  return [...new Set(found)].filter((form): form is string => Boolean(form) && form !== stem);
}
