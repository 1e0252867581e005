/** The families that ship as font files of their own, each under exactly its name. */
export const ASSET_FONT_FAMILIES: ReadonlySet<string> = new Set([
  'NotoSansSC-Regular',
  'NotoSansSC-Medium',
  'NotoSansSC-Bold',
  'NotoSansKR-Regular',
  'NotoSansKR-Medium',
  'NotoSansKR-Bold',
  'NotoSansKR-Black',
  'NotoSansJP-Regular',
  'NotoSansJP-Medium',
  'NotoSansJP-Bold',
  'NotoSansJP-Black',
  'NotoSansHK-Regular',
  'NotoSansHK-Medium',
  'NotoSansHK-Bold',
  'SpaceGrotesk-Medium',
  'SpaceGrotesk-Bold',
  'Yomogi-Regular',
  'NanumPen-Regular',
  'NorvaWordSCExtra-Regular',
]);

export type FontWeight = string | number | null | undefined;

export function weightNumber(weight: FontWeight): number {
  if (weight === 'bold') return 700;
  if (typeof weight === 'number') return weight;
  const read = Number(weight ?? 400);
  return Number.isFinite(read) ? read : 400;
}

/** The stems with files of several weights, the heaviest first: the file, and the weight from which it is taken. */
const WEIGHT_FILES: Record<string, readonly (readonly [file: string, from: number])[]> = {
  NotoSansSC: [
    ['Bold', 600],
    ['Medium', 500],
  ],
  SpaceGrotesk: [['Bold', 600]],
  NotoSansJP: [
    ['Black', 800],
    ['Bold', 600],
    ['Medium', 500],
  ],
  NotoSansKR: [
    ['Black', 800],
    ['Bold', 600],
    ['Medium', 500],
  ],
};

/** The file that draws a family at a weight: the named one or a heavier one, never a lighter one. */
export function resolveAndroidBundledFontFamily(family: string, fontWeight: FontWeight): string {
  if (!ASSET_FONT_FAMILIES.has(family)) return family;
  const [stem = '', named] = family.split('-');
  const weight = weightNumber(fontWeight);
  for (const [file, from] of WEIGHT_FILES[stem] ?? []) {
    if (file === named || weight >= from) return `${stem}-${file}`;
  }
  return family;
}
