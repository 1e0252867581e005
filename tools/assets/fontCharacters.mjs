/** The characters of the double bytes in an old national encoding: each was drawn up as what its country needs. */
function encoded(encoding, firstBytes, secondBytes = [0x40, 0xfe]) {
  const decoder = new TextDecoder(encoding);
  const found = new Set();
  for (let first = firstBytes[0]; first <= firstBytes[1]; first++) {
    for (let second = secondBytes[0]; second <= secondBytes[1]; second++) {
      const text = decoder.decode(Uint8Array.of(first, second));
      if ([...text].length === 1 && text !== '\ufffd') found.add(text);
    }
  }
  return found;
}

const range = (from, to) => Array.from({ length: to - from + 1 }, (_, at) => String.fromCodePoint(from + at));

/** Letters, punctuation, signs, kana and full-width forms: every text may hold them. */
const COMMON = [
  [0x20, 0x7e],
  [0xa0, 0x17f],
  [0x1cd, 0x1dc],
  [0x1f8, 0x1f9],
  [0x251, 0x251],
  [0x261, 0x261],
  [0x2c6, 0x2dd],
  [0x300, 0x304],
  [0x30c, 0x30c],
  [0x391, 0x3c9],
  [0x401, 0x451],
  [0x1e3e, 0x1e3f],
  [0x1ea0, 0x1ef9],
  [0x2010, 0x205e],
  [0x2070, 0x209c],
  [0x20a0, 0x20bf],
  [0x2100, 0x218b],
  [0x2190, 0x21ff],
  [0x2200, 0x22ff],
  [0x2460, 0x24ff],
  [0x2500, 0x257f],
  [0x25a0, 0x266f],
  [0x2713, 0x2717],
  [0x3000, 0x303f],
  [0x3041, 0x30ff],
  [0x3105, 0x312f],
  [0x3131, 0x318e],
  [0x31a0, 0x31bf],
  [0x3200, 0x33ff],
  [0xfe30, 0xfe4f],
  [0xff01, 0xffee],
].flatMap(([from, to]) => range(from, to));

const mainland = encoded('gb18030', [0xb0, 0xf7], [0xa1, 0xfe]);
const taiwanCommon = encoded('big5', [0xa4, 0xc6]);
const hanja = encoded('euc-kr', [0xca, 0xfd], [0xa1, 0xfe]);
const kanji = encoded('shift_jis', [0x88, 0xea]);
/** Of all 11,172 syllables those that Korean texts are written with. */
export const HANGUL = encoded('euc-kr', [0xb0, 0xc8], [0xa1, 0xfe]);

const chinese = new Set([...mainland, ...taiwanCommon]);
const text = (...sets) => [...new Set(sets.flatMap((set) => [...set]))].join('');

/** Chinese in its simplified form, and in the traditional form that everyday texts use. */
export const SIMPLIFIED_FIRST = text(COMMON, chinese);
export const KOREAN = text(COMMON, range(0x1100, 0x11ff), range(0xac00, 0xd7a3), hanja);
export const JAPANESE = text(COMMON, kanji);
/** Han characters of Korean and Japanese texts that the Chinese files do without. */
export const EXTRA_CHINESE = [...new Set([...hanja, ...kanji])]
  .filter((character) => /\p{Script=Han}/u.test(character) && !chinese.has(character))
  .join('');
