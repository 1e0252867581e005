import { characterReader } from './characters';
import type { Reader } from './guess';

const LARGE = 'あいうえおつやゆよわアイウエオツヤユヨワカケ';
const SMALL = 'ぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮヵヶ';

/** Large and small kana differ only in the height that they take of their line. */
export const japaneseReader = (): Reader =>
  characterReader('japanese', {
    alike(char, { height }) {
      const small = SMALL[LARGE.indexOf(char)];
      if (!small) return [[char, 0]];
      return [
        [char, height < 0.6 ? 1 : 0],
        [small, height < 0.6 ? 0 : height < 0.8 ? 0.7 : 1.5],
      ];
    },
  });
