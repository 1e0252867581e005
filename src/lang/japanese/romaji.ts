/** Longer syllables come before the shorter ones that begin them. */
const SYLLABLES = `
kya きゃ kyu きゅ kyo きょ sha しゃ shu しゅ sho しょ cha ちゃ chu ちゅ cho ちょ nya にゃ nyu にゅ nyo にょ
hya ひゃ hyu ひゅ hyo ひょ mya みゃ myu みゅ myo みょ rya りゃ ryu りゅ ryo りょ gya ぎゃ gyu ぎゅ gyo ぎょ
ja じゃ ju じゅ jo じょ bya びゃ byu びゅ byo びょ pya ぴゃ pyu ぴゅ pyo ぴょ
shi し chi ち tsu つ fu ふ ji じ di ぢ du づ
ka か ki き ku く ke け ko こ sa さ su す se せ so そ ta た te て to と na な ni に nu ぬ ne ね no の
ha は hi ひ he へ ho ほ ma ま mi み mu む me め mo も ya や yu ゆ yo よ ra ら ri り ru る re れ ro ろ wa わ wo を
ga が gi ぎ gu ぐ ge げ go ご za ざ zu ず ze ぜ zo ぞ da だ de で do ど ba ば bi び bu ぶ be べ bo ぼ
pa ぱ pi ぴ pu ぷ pe ぺ po ぽ a あ i い u う e え o お n ん`
  .trim()
  .split(/\s+/);
export const KANA = new Map(
  SYLLABLES.flatMap((text, i) => (i % 2 === 0 ? [[text, SYLLABLES[i + 1] ?? '']] : [])) as [string, string][],
);

const LONG: Record<string, string> = { ā: 'aa', ī: 'ii', ū: 'uu', ē: 'ee', ō: 'ou' };

/** A syllable, the first of two equal consonants, or anything else, which has no kana. */
const PART = new RegExp(`([ksthpc])(?=\\1)|${[...KANA.keys()].join('|')}|.`, 'gs');

/** The hiragana of a reading in Latin letters. */
export const romajiToHiragana = (romaji: string): string =>
  romaji
    .trim()
    .toLowerCase()
    .replace(/[āīūēō]/g, (vowel) => LONG[vowel] ?? '')
    .replace(/['’]/g, '')
    .replace(PART, (part, doubled) => (doubled ? 'っ' : (KANA.get(part) ?? '')));

const LATIN = new Map([...KANA].map(([latin, kana]) => [kana, latin]));

const inHiragana = (text: string) =>
  text.replace(/[ァ-ヶ]/g, (letter) => String.fromCharCode(letter.charCodeAt(0) - 0x60));

/** Kana in Latin letters, as they are written and not as they are said: "arigatou", "konnichiha". */
export const kanaToRomaji = (kana: string): string =>
  inHiragana(kana)
    .replace(/ん(?=[あいうえおやゆよ])/g, "n'")
    .replace(/.[ゃゅょ]|[ぁ-ん]/g, (syllable) => LATIN.get(syllable) ?? syllable)
    .replace(/っ(.)/g, (_, next) => (next === 'c' ? 'tc' : next + next))
    .replace(/(.)ー/g, '$1$1');

const ROMAJI = new RegExp(`^(?:([ksthpc])(?=\\1)|${[...KANA.keys()].join('|')}|[āīūēō '’-])+$`, 'i');

/** The same for what may be another text; nothing where it is no Japanese in Latin letters. */
export const hiraganaOfRomaji = (text: string): string => (ROMAJI.test(text) ? romajiToHiragana(text) : '');
