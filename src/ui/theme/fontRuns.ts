import table from '../../assets/fonts/coverage.json';

/** A piece of text that one font file draws. */
export interface FontRun {
  text: string;
  family: string;
}

/** The characters of each file, as tools/assets/characterRanges.mjs writes them. */
interface FontCoverage {
  version: number;
  sc?: number[];
  kr?: number[];
  extra?: number[];
  extraFamily?: string;
}

const coverage: FontCoverage = table;

/** No font file of ours goes beyond the Chinese characters. */
const CODE_POINTS = 0x32000;

/** A 1 at each code point of the file. Thousands of them are wanted before the first text can be drawn. */
function charactersIn(runs: number[] = []): Uint8Array {
  const characters = new Uint8Array(CODE_POINTS);
  let code = 0;
  for (let at = 0; at < runs.length; at += 2) {
    const first = code + (runs[at] ?? 0);
    code = first + (runs[at + 1] ?? 0);
    characters.fill(1, first, code + 1);
  }
  return characters;
}

const files: Partial<Record<'sc' | 'kr' | 'extra', Uint8Array>> = {};

/** Each file's characters are gathered when it is first asked for: most editions, and most first screens, never do. */
function has(file: keyof typeof files, code: number): boolean {
  files[file] ??= charactersIn(coverage[file]);
  return files[file][code] === 1;
}

/** Marks, variation selectors among them, and the joiners belong to the character before them. */
const JOINING = /^(?:\p{M}|\u200c|\u200d|\u2060)$/u;

/** The Chinese file that stands beside a Korean one. */
export function chineseFamily(family: string): string {
  if (/-(Black|Bold)$/.test(family)) return 'NotoSansSC-Bold';
  return family.endsWith('-Medium') ? 'NotoSansSC-Medium' : 'NotoSansSC-Regular';
}

/** Cuts text where the next character needs another font file: none of them has all of Hangul and Chinese. */
export function splitKoreanFontRuns(text: string, family: string): FontRun[] {
  const isKorean = family.startsWith('NotoSansKR-');
  const extraFamily = coverage.extraFamily;
  if (!extraFamily || !(isKorean || family.startsWith('NotoSansSC-'))) return [{ text, family }];

  const own = isKorean ? 'kr' : 'sc';
  const familyOf = (character: string): string => {
    const code = character.codePointAt(0) ?? 0;
    if (has(own, code)) return family;
    if (isKorean && has('sc', code)) return chineseFamily(family);
    return has('extra', code) ? extraFamily : family;
  };

  const runs: FontRun[] = [];
  for (const character of text) {
    const last = runs.at(-1);
    const next = last && JOINING.test(character) ? last.family : familyOf(character);
    if (last?.family === next) last.text += character;
    else runs.push({ text: character, family: next });
  }
  return runs;
}
