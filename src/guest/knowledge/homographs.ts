import type { LanguageCode } from '../../core/language';
import { placesOf } from '../../lang/wordPlaces';
import { ENGLISH_HOMOGRAPHS } from './englishHomographs';
import { FRENCH_HOMOGRAPHS } from './frenchHomographs';
import { GERMAN_HOMOGRAPHS } from './germanHomographs';
import { ENDS, type Homograph, sense } from './homograph';
import { JAPANESE_HOMOGRAPHS } from './japaneseHomographs';
import { KOREAN_HOMOGRAPHS } from './koreanHomographs';
import { SPANISH_HOMOGRAPHS } from './spanishHomographs';

const SO_VI = sense('conj', '所以', 'so');

const HOMOGRAPHS: Partial<Record<LanguageCode, Homograph[]>> = {
  en: ENGLISH_HOMOGRAPHS,
  es: SPANISH_HOMOGRAPHS,
  fr: FRENCH_HOMOGRAPHS,
  de: GERMAN_HOMOGRAPHS,
  kr: KOREAN_HOMOGRAPHS,
  ja: JAPANESE_HOMOGRAPHS,
  th: [
    {
      token: 'สาย',
      after: /(?:รถ|รถเมล์|รถไฟ|กี่)$/,
      word: 'สาย',
      sense: sense('count', '（公交、地铁）路；线', 'line (of a bus or train)'),
    },
  ],
  ru: [
    {
      token: 'дома',
      after: /(?:^|\s)(?:эти|все|новые|старые|большие|высокие) $/i,
      word: 'дом',
      sense: sense('n', '房子（复数）', 'houses'),
    },
    {
      token: 'стоит',
      before: /^ (?:здесь|там|тут|на|в|у|перед|около)(?![а-яё])/,
      word: 'стоять',
      sense: sense('v', '站着；停着', 'to stand'),
    },
    {
      token: 'есть',
      after: /(?:^|\s)у\s+\S+\s+$/i,
      word: 'есть',
      sense: sense('v', '有', 'there is; to have'),
    },
  ],
  yue: [
    {
      token: '得',
      after: /[講讲食行瞓做寫写唱跑玩睇聽听煮學学著着開开過过飲饮瘦]$/,
      before: /^(?:好|幾|几|太|快|慢|唔(?![得到]))/,
      word: '得',
      sense: sense('part', '得（怎么样）', 'tells how it is done'),
    },
    {
      token: /^[邊边]$/,
      after: /[左右呢嗰前後后東东南西北]手?$/,
      word: '邊',
      sense: sense('n', '边', 'side'),
    },
    {
      token: '下',
      after: /[睇試试等諗谂傾倾問问食玩行幫帮休息聽听]$/,
      before: /^(?![一個个晝昼面])/,
      word: '下',
      sense: sense('count', '一下', 'for a moment'),
    },
    {
      token: '先',
      after: /[點点分鐘钟日年月半]$/,
      before: /^[開开到返食有收起瞓]/,
      word: '先',
      sense: sense('adv', '才', 'only then'),
    },
    {
      token: /^[對对]$/,
      before: /^(?:你|我|佢|人|呢|嗰|自己|身體|身体|\S{1,4}(?:敏感|有興趣|有兴趣))/,
      word: '對',
      sense: sense('prep', '对；对于', 'to; towards'),
    },
    {
      token: /^[涼凉]$/,
      after: /(?:[轉转好幾几]|天氣|天气)$/,
      word: '涼',
      sense: sense('adj', '凉', 'cool'),
    },
    { token: '唔好', after: /得$/, word: '唔好', sense: sense('adj', '不好', 'not well') },
    {
      token: '唔好睇',
      before: /^(?![㗎架嘅喎啦喇呀啊])\p{L}/u,
      word: '唔好睇',
      sense: sense('phrase', '不要看', 'don’t watch'),
    },
    {
      token: '住',
      after: /[着著揸拎睇等帶带戴坐企望跟攬揽]$/,
      word: '住',
      sense: sense('part', '着（正在这样）', 'tells that it goes on'),
    },
  ],
  vi: [
    { token: 'ba', before: /^ (?:tôi|mẹ|ơi)/, word: 'ba', sense: sense('n', '爸爸', 'father') },
    { token: 'đá', before: /^ bóng/, word: 'đá', sense: sense('v', '踢', 'to kick') },
    { token: 'họ', before: /^ (?:của|và tên)\b/, word: 'họ', sense: sense('n', '姓', 'family name') },
    {
      token: 'không',
      before: ENDS,
      word: 'không',
      sense: sense('part', '……吗（放句尾）', '(makes a question)'),
    },
    {
      token: 'có',
      before: /^.+không\s*(?:\?|$)/,
      word: 'có',
      sense: sense('v', '有；（与 không 合用）……吗', 'to have; (with không) makes a question'),
    },
    {
      token: 'nên',
      after: /(?:^|\s)(?:vì|do|bởi) [^,.]+,? $|(?: quá| rồi| lắm|,) $/i,
      word: 'nên',
      sense: SO_VI,
    },
    {
      token: 'nên',
      after: /\S \S+ $/,
      before:
        /^ (?:tôi|em|anh|chị|mình|bạn|chúng|họ|nó|cô|ông|bà|con|mẹ|bố|các|không|phải|muốn|đã|sẽ|rất|bị|hôm|mọi|ai)(?![\p{L}\p{M}])/u,
      word: 'nên',
      sense: SO_VI,
    },
    {
      token: 'được',
      before:
        /^ (?:\d+|một|hai|ba|bốn|năm|sáu|bảy|tám|chín|mười|mấy|nửa) (?:\S+ )?(?:năm|tháng|tuần|ngày|tiếng|giờ|phút)/,
      word: 'được',
      sense: sense('v', '已经（多久）', 'for (some time)'),
    },
  ],
};

/**
 * What a word is in its sentence, as far as a rule tells; undefined where none does. There are several answers when it
 * is not known which “left” of “She left it on the left” was pressed.
 */
export function homographsOf(
  language: LanguageCode,
  token: string,
  sentence: string,
  place?: number,
): (Homograph | undefined)[] {
  const rules = HOMOGRAPHS[language]?.filter(({ token: form }) =>
    typeof form === 'string' ? form === token.toLowerCase() : form.test(token),
  );
  if (!rules?.length) return [];
  const places = place === undefined ? placesOf(token, sentence, language) : [place];
  const found = places.map((at) =>
    rules.find(
      ({ after, before }) =>
        (after?.test(sentence.slice(0, at)) ?? true) &&
        (before?.test(sentence.slice(at + token.length)) ?? true),
    ),
  );
  return [...new Set(found)];
}
