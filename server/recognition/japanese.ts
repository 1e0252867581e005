import { characterReader } from './characters';
import type { Reader } from './guess';
import type { Spelling } from './spelling';

const LARGE = 'あいうえおつやゆよわアイウエオツヤユヨワカケ';
const SMALL = 'ぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮヵヶ';
/** Hardly ever written small. */
const RARELY_SMALL = 'あいうえおわ';

/** Characters that nobody can tell apart by their strokes, the one that is more often written alone first. */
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
  '一ー',
  'へヘ',
  'べベ',
  'ぺペ',
  'りリ',
];
const SECOND = 0.3;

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

const SCRIPTS = [/[\u3041-\u3096]/, /[\u30a1-\u30fc]/, /\p{Script=Han}/u];
const scriptOf = (char: string) => SCRIPTS.findIndex((script) => script.test(char));
const OTHER_SCRIPT = -0.5;

/** A character beside others is more likely of their script: 入口 holds no katakana. */
export const japaneseSpelling: Spelling = (before, text) =>
  before === '' || scriptOf(before.at(-1) as string) === scriptOf(text) ? 0 : OTHER_SCRIPT;

export const japaneseReader = (): Reader =>
  characterReader('japanese', {
    alike(char, { height }) {
      const twins = TWINS.find((pair) => pair.includes(char)) ?? char;
      return [...twins].flatMap((twin, place) =>
        smallForm(twin, height).map(([form, cost]): [string, number] => [form, cost + SECOND * place]),
      );
    },
  });
