export interface HandwritingGlyph {
  /** In writing order; the baseline lies at 0, a small letter reaches up to -1. */
  strokes: readonly string[];
  advance: number;
}

const glyph = (advance: number, ...strokes: string[]): HandwritingGlyph => ({ strokes, advance });

const BOWL_OF_A = 'A .37 -.5 .37 .5 -50 -360 L .74 -1 L .74 0';
const STEM = 'M 0 -1 L 0 0';
const DOT = -1.45;

export const HANDWRITING_GLYPHS: Record<string, HandwritingGlyph> = {
  ' ': glyph(0.45),
  h: glyph(0.9, 'M 0 -1.8 L 0 0 L 0 -.6 A .35 -.6 .35 .4 180 360 L .7 0'),
  n: glyph(0.9, 'M 0 -1 L 0 0 L 0 -.6 A .35 -.6 .35 .4 180 360 L .7 0'),
  e: glyph(1, 'M .04 -.5 L .82 -.5 A .42 -.5 .4 .5 0 -310'),
  l: glyph(0.3, 'M 0 -1.8 L 0 0'),
  o: glyph(1, 'A .42 -.5 .42 .5 -90 -450'),
  a: glyph(0.95, BOWL_OF_A),
  à: glyph(0.95, BOWL_OF_A, 'M .2 -1.65 L .48 -1.3'),
  b: glyph(1, 'M 0 -1.8 L 0 0 L 0 -.5 A .4 -.5 .4 .5 180 540'),
  j: glyph(0.55, 'M .34 -1 L .34 .25 Q .34 .7 0 .6', `M .34 ${DOT} L .34 ${DOT + 0.04}`),
  u: glyph(0.9, 'M 0 -1 L 0 -.4 A .35 -.4 .35 .4 180 0 L .7 -1 L .7 0'),
  r: glyph(0.7, 'M 0 -1 L 0 0 L 0 -.6 A .35 -.6 .35 .4 180 310'),
  x: glyph(0.9, 'M 0 -1 L .7 0', 'M .7 -1 L 0 0'),
  i: glyph(0.3, STEM, `M 0 ${DOT} L 0 ${DOT + 0.04}`),
  c: glyph(0.9, 'A .42 -.5 .42 .5 -45 -315'),
  п: glyph(0.9, STEM, 'M 0 -1 L .7 -1 L .7 0'),
  р: glyph(1, 'M 0 -1 L 0 .7', 'M 0 -.5 A .4 -.5 .4 .5 180 540'),
  и: glyph(0.9, 'M 0 -1 L 0 0 L .7 -1 L .7 0'),
  в: glyph(
    0.96,
    STEM,
    'M 0 -1 L .35 -1 Q .66 -1 .66 -.77 Q .66 -.54 .35 -.54 Q .76 -.54 .76 -.27 Q .76 0 .38 0 L 0 0',
  ),
  т: glyph(0.9, 'M 0 -1 L .7 -1', 'M .35 -1 L .35 0'),
  ね: glyph(
    1,
    'M .24 -.94 L .22 -.02',
    'M .04 -.65 L .34 -.71 L 0 -.19 C .33 -.5 .575 -.76 .77 -.76 C .91 -.76 .93 -.62 .93 -.35 C .93 .01 .555 -.04 .555 -.15 C .555 -.27 .85 -.27 1 -.08',
  ),
  こ: glyph(1, 'M .18 -.84 Q .5 -.9 .82 -.83', 'M .14 -.36 Q .12 -.03 .52 -.03 L .9 -.07'),
  你: glyph(
    1,
    'M .3 -.95 Q .22 -.68 .02 -.5',
    'M .2 -.66 L .2 0',
    'M .56 -.95 Q .5 -.74 .38 -.58',
    'M .5 -.74 L .95 -.74 L .87 -.58',
    'M .68 -.56 L .68 -.02 L .56 -.1',
    'M .53 -.42 L .4 -.16',
    'M .82 -.44 L .98 -.18',
  ),
  好: glyph(
    1,
    'M .22 -.93 L .08 -.4 L .42 -.06',
    'M .38 -.68 Q .3 -.22 .02 -.02',
    'M 0 -.64 L .46 -.68',
    'M .56 -.84 L .92 -.84 L .76 -.62',
    'M .76 -.62 Q .85 -.3 .76 -.02 L .63 -.1',
    'M .5 -.44 L 1 -.44',
  ),
  ส: glyph(
    1.05,
    'A .2 -.17 .14 .15 -115 240 L .68 -.56 L .68 0 A .35 -.56 .33 .4 0 -150 L 0 -.74',
    'M .62 -.8 L .9 -1.02',
  ),
  วั: glyph(
    1.05,
    'A .5 -.17 .14 .15 -60 -360 C .64 -.5 .64 -.98 .36 -.98 C .22 -.98 .12 -.92 .02 -.8',
    'A .3 -1.46 .13 .14 45 -270 Q .66 -1.3 .84 -1.68',
  ),
  ดี: glyph(
    1.05,
    'A .46 -.52 .13 .13 70 400 L .24 -.04 L .09 -.5 A .46 -.54 .37 .42 180 360 L .83 0',
    'M .08 -1.2 Q .44 -1.66 .84 -1.22 L .08 -1.2',
    'M .84 -1.74 L .84 -1.24',
  ),
};

/** Each vowel mark is drawn with its consonant; the Russian е has the Latin letter's shape. */
export const HANDWRITING_WORDS: Record<string, readonly string[]> = {
  hello: [...'hello'],
  hallo: [...'hallo'],
  hola: [...'hola'],
  bonjour: [...'bonjour'],
  'xin chào': [...'xin chào'],
  привет: ['п', 'р', 'и', 'в', 'e', 'т'],
  ねこ: ['ね', 'こ'],
  你好: ['你', '好'],
  สวัสดี: ['ส', 'วั', 'ส', 'ดี'],
};
