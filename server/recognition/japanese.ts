import { characterReader } from './characters';
import type { Reader } from './guess';

const LARGE = 'あいうえおつやゆよわアイウエオツヤユヨワカケ';
const SMALL = 'ぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮヵヶ';
/** Hardly ever written small. */
const RARELY_SMALL = 'あいうえおわ';

/** Kana and kanji that nobody can tell apart by their strokes. */
const TWINS = [
  'ニ二',
  'ハ八',
  'カ力',
  'ロ口',
  'エ工',
  'タ夕',
  'ト卜',
  'オ才',
  'チ千',
  'ー一',
  'へヘ',
  'べベ',
  'ぺペ',
  'りリ',
];
const twinOf = new Map(TWINS.flatMap(([a, b]) => [[a, b] as const, [b, a] as const]));

/** Large and small kana differ only in the height that they take of their line. */
function smallForm(char: string, height: number): [char: string, cost: number][] {
  const small = SMALL[LARGE.indexOf(char)];
  if (!small) return [[char, 0]];
  const looksSmall = height < 0.6 && !RARELY_SMALL.includes(char);
  return [
    [char, looksSmall ? 1 : 0],
    [small, looksSmall ? 0 : height < 0.8 ? 0.7 : 1.5],
  ];
}

export const japaneseReader = (): Reader =>
  characterReader('japanese', {
    alike(char, { height }) {
      const twin = twinOf.get(char);
      return [...smallForm(char, height), ...(twin ? [[twin, 0.3] as [string, number]] : [])];
    },
  });
