import { FINAL, lastSyllable, type Syllable, VOWEL, withLastSyllable } from '../../src/lang/hangulSyllables';

const FINAL_TIEUT = 7;
const FINAL_SIOT = 19;
const INITIAL_RIEUL = 5;

const MELTED = new Map<number, number>([
  [VOWEL.o, VOWEL.wa],
  [VOWEL.oe, VOWEL.wae],
  [VOWEL.u, VOWEL.wo],
  [VOWEL.i, VOWEL.yeo],
]);

const isBright = (syllable: Syllable | null) => syllable?.vowel === VOWEL.a || syllable?.vowel === VOWEL.o;
const a = (syllable: Syllable | null) => (isBright(syllable) ? '아' : '어');

/** 바쁘 becomes 바빠, 쓰 becomes 써, 모르 becomes 몰라. */
function withoutEu(stem: string, last: Syllable): string[] {
  const rest = stem.slice(0, -1);
  const before = lastSyllable(rest);
  const vowel = isBright(before) ? VOWEL.a : VOWEL.eo;
  const forms = [withLastSyllable(stem, { ...last, vowel })];
  if (last.initial === INITIAL_RIEUL && before?.final === FINAL.none) {
    forms.push(withLastSyllable(rest, { ...before, final: FINAL.rieul }) + (isBright(before) ? '라' : '러'));
  }
  return forms;
}

/** What irregular stems become before a vowel: 덥 더워, 듣 들어, 짓 지어. */
function irregular(stem: string, last: Syllable): string[] {
  const open = withLastSyllable(stem, { ...last, final: FINAL.none });
  if (last.final === FINAL.bieup) return [`${open}워`, `${open}와`];
  if (last.final === FINAL_TIEUT) {
    return [withLastSyllable(stem, { ...last, final: FINAL.rieul }) + a(last)];
  }
  return last.final === FINAL_SIOT ? [open + a(last)] : [];
}

/** The stem as it stands before 요 and in the past. Which stems are irregular nobody can see: both forms count. */
function softStems(stem: string): string[] {
  const last = lastSyllable(stem);
  if (!last) return [];
  if (stem.endsWith('하')) return [`${stem.slice(0, -1)}해`];
  if (last.final !== FINAL.none) return [stem + a(last), ...irregular(stem, last)];
  if (last.vowel === VOWEL.eu) return withoutEu(stem, last);
  const melted = MELTED.get(last.vowel);
  return melted === undefined
    ? [stem, `${stem}어`]
    : [withLastSyllable(stem, { ...last, vowel: melted }), stem + a(last)];
}

/** Whether a text is a verb or an adjective in its polite present or in any past form. */
export function isKoreanFormOf(text: string, word: string): boolean {
  if (!/.다$/.test(word)) return false;
  return softStems(word.slice(0, -1)).some((soft) => {
    if (text === `${soft}요`) return true;
    const last = lastSyllable(soft);
    const past = last && withLastSyllable(soft, { ...last, final: FINAL.ssangSiot });
    return past !== null && text.length > past.length && text.startsWith(past);
  });
}
