import { stripFurigana } from '../../../lang/japanese/furigana';

const MOST = 16;

/** An origin like "汉字词：来自……" names its kind first. */
export function splitOrigin(origin: string): { category?: string; detail?: string } {
  const text = stripFurigana(origin);
  const at = text.search(/[：:。]/);
  const category = at > 0 ? text.slice(0, at).trim() : '';
  if (!category || category.length > MOST) return { detail: text };
  return { category, detail: text.slice(at + 1).trim() || undefined };
}

/** The meaning in a word or two, for the end of an equation. */
export function shortGloss(translation: string): string {
  const text = translation.split(/[（(，。；,;：:]/)[0] || translation;
  const [first = '', second] = text.split('、');
  const both = `${first}、${second}`;
  return second !== undefined && both.length <= 8 ? both : first;
}

/** Writes 학교(學校) apart: the sound, and the characters behind it. */
export function splitHanja(part: string): { hangul: string; hanja?: string } {
  const text = stripFurigana(part);
  const [, hangul, hanja] =
    /^(.*?)\s*[(（]\s*([^()（）]*[\u4e00-\u9fff][^()（）]*?)\s*[)）]$/.exec(text) ?? [];
  return hanja ? { hangul: hangul ?? '', hanja } : { hangul: text };
}
