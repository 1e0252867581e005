import type { LanguageCode } from '../../core/language';
import { placesOf } from '../../lang/wordPlaces';
import { ENDS, type Homograph, sense } from './homograph';
import { KOREAN_HOMOGRAPHS } from './koreanHomographs';

/** What follows “to” as the end of a way. Any other word there is a verb, unless it ends like a noun: “to visitors”. */
const VERB_AFTER_TO = new RegExp(
  `^ (?!(?:${[
    'the|an?|me|you|him|her|it|us|them|my|your|his|its|our|their|th[aeio]\\w+|one|oneself|wh\\w+|how|such|new',
    '(?:some|any|every|no)(?:one|body|thing|where|day)?|all|both|each|either|many|most|more|few|(?:an)?other',
    'two|three|four|five|six|seven|eight|nine|ten|eleven|twelve|\\w+teen|\\w+ty|midnight|noon',
    'work|school|class|college|university|church|hospital|town|bed|home|room|breakfast|lunch|dinner|people|music',
    'paragraph|[a-z]+[^su]s|[a-z]*[aeiouy][a-z]*ing',
  ].join('|')})\\b)[a-z]`,
);

const HOMOGRAPHS: Partial<Record<LanguageCode, Homograph[]>> = {
  en: [
    {
      token: 'to',
      before: VERB_AFTER_TO,
      word: 'to',
      sense: sense('part', '（放在动词前）', 'goes before a verb'),
    },
    {
      token: /^ha(?:ve|s|d)$/i,
      before: /^ (?:never|not|just|already|ever|always|been|seen|done|gone|taken|made|become)\b/,
      word: 'have',
      sense: sense('part', '助动词（构成完成时）', '(makes the perfect tense)'),
    },
    {
      token: 'right',
      after: /\b(?:that['’]s|that is|you['’]re) $/i,
      word: 'right',
      sense: sense('adj', '对', 'correct'),
    },
    {
      token: 'right',
      after: /\ball $/i,
      word: 'right',
      sense: sense('adj', '（all right）好', '(all right) OK'),
    },
    {
      token: 'later',
      after: /\b(?:see|talk to|call) (?:you|me|him|her|them) $/i,
      word: 'later',
      sense: sense('adv', '以后；待会儿', 'after some time'),
    },
    {
      token: 'come',
      // “Come on!” is said by itself.
      before: /^ on \w/,
      word: 'come',
      sense: sense('v', '来', 'to come'),
    },
    { token: 'see you', after: /\bto $/i, word: 'see', sense: sense('phrase', '见到你', 'to meet you') },
    {
      token: 'by',
      before: /^ (?:bus|train|car|plane|taxi|bike|boat|subway)\b/,
      word: 'by',
      sense: sense('prep', '坐（车）', 'tells how you travel'),
    },
    {
      token: 'left',
      after: /\b(?:I|you|he|she|it|we|they|has|have|had|just|already) $/i,
      word: 'leave',
      sense: sense('v', '离开了', 'went away'),
    },
    {
      token: 'may',
      after: /\b(?:in|since|until|next|last|of) $/i,
      word: 'May',
      sense: sense('n', '五月', 'the fifth month'),
    },
    { token: 'may', before: /^ \d/, word: 'May', sense: sense('n', '五月', 'the fifth month') },
  ],
  es: [
    {
      token: 'como',
      after: /\S $/,
      before: /^ (?:yo|tú|él|ella|un|una|siempre)\b/,
      word: 'como',
      sense: sense('conj', '像；跟……一样', 'like; as'),
    },
    {
      token: 'vino',
      after: /\b(?:el|un|de|del|este|más) $/i,
      word: 'vino',
      sense: sense('n', '葡萄酒', 'wine'),
    },
    {
      token: 'mañana',
      after: /\b(?:la|esta|toda la) $/i,
      word: 'mañana',
      sense: sense('n', '早上；上午', 'morning'),
    },
    { token: 'hombre', before: /^[,!]/, word: 'hombre', sense: sense('int', '哎呀（惊喜、强调）', 'well!') },
    {
      token: 'derecho',
      after: /\b(?:sigue|siga|sigan|seguir|todo) $/i,
      word: 'derecho',
      sense: sense('adv', '一直（往前）', 'straight ahead'),
    },
    {
      token: 'solo',
      before: /^ (?:el|la|los|las|un|una|quiero|hablo|tengo|hay|son|es)\b/,
      word: 'solo',
      sense: sense('adv', '只', 'only'),
    },
  ],
  fr: [
    {
      token: 'été',
      after: /(?:l['’]|d['’]|\b(?:en|cet) )$/i,
      word: 'été',
      sense: sense('n', '夏天', 'summer'),
    },
    { token: /^[ld]'été$/i, word: 'été', sense: sense('n', '夏天', 'summer') },
    {
      token: 'personne',
      after: /(?:\bne |n['’])[^.!?]*$/i,
      word: 'personne',
      sense: sense('pron', '没有人', 'nobody'),
    },
    {
      token: 'personne',
      before: /^ n(?:e |['’])/,
      word: 'personne',
      sense: sense('pron', '没有人', 'nobody'),
    },
    {
      token: 'plus',
      after: /(?:\bne |n['’])[^.!?]*$/i,
      word: 'plus',
      sense: sense('adv', '不再', 'no longer'),
    },
    {
      token: 'lit',
      after: /\b(?:mon|ton|son|un|le|au|du|grand|petit) $/i,
      word: 'lit',
      sense: sense('n', '床', 'bed'),
    },
    {
      token: 'porte',
      after: /\b(?:il|elle|je|on|qui) $/i,
      word: 'porter',
      sense: sense('v', '穿；戴；拿', 'to wear; to carry'),
    },
    {
      token: 'si',
      before: /^\s*(?:[!.,]|$)/,
      word: 'si',
      sense: sense('adv', '（反驳否定）不，是的', 'yes, after “not”'),
    },
    {
      token: 'français',
      after: /(?:^|[\s’])(?:suis|es|est|sommes|êtes|sont) $/i,
      word: 'français',
      sense: sense('adj', '法国人；法国的', 'French (person)'),
    },
  ],
  de: [
    {
      token: 'weiß',
      after: /\b(?:ist|sind|war|waren|ganz) $/i,
      word: 'weiß',
      sense: sense('adj', '白色的', 'white'),
    },
    {
      token: 'morgen',
      after: /\b(?:am|jeden|diesen|der|den) $/i,
      word: 'Morgen',
      sense: sense('n', '早上', 'morning'),
    },
    {
      token: 'geht',
      before: /^ es\b/,
      word: 'gehen',
      sense: sense('v', '（情况、身体）怎么样', 'to be (well or not)'),
    },
    { token: 'zu', before: /^ Fuß/, word: 'zu', sense: sense('prep', '（zu Fuß）步行', '(zu Fuß) on foot') },
    { token: 'sein', before: /^ \p{Lu}/u, word: 'sein', sense: sense('det', '他的', 'his') },
    { token: /^tu[nt]$/i, before: /^[^.!?]* weh\b/, word: 'wehtun', sense: sense('v', '疼', 'to hurt') },
    { token: 'morgen', after: /\bguten $/i, word: 'Morgen', sense: sense('n', '早上', 'morning') },
  ],
  kr: KOREAN_HOMOGRAPHS,
  ja: [
    {
      token: '本',
      after: /[0-9０-９一二三四五六七八九十何]$/,
      // 一本书 is Chinese.
      before: /^(?!书)/,
      word: '本',
      sense: sense('count', '（细长物）根，支', 'counts long things'),
    },
    {
      token: '年',
      after: /(?:^|[^0-9０-９一二三四五六七八九十何])$/,
      before: /^(?:のせい|を[取と])/,
      word: '年',
      sense: sense('n', '年龄', 'one’s age'),
    },
    { token: 'み', after: /の$/, word: 'のみ', sense: sense('part', '只，仅', 'only') },
    {
      token: 'そう',
      after: /[うくぐすつぬぶむるただい]$/,
      before: /^[でだ]/,
      word: 'そう',
      sense: sense('part', '听说', 'I hear'),
    },
    {
      token: 'うち',
      after: /[うくぐすつぬぶむるいた]$/,
      before: /^[にはの]/,
      word: 'うち',
      sense: sense('n', '趁着……的时候', 'while'),
    },
    { token: /^降りそう/, word: '降る' },
    { token: 'いえ', after: /と(?:は)?$/, word: 'いう' },
    { token: 'とって', after: /に$/, word: 'にとって' },
    { token: /^降り/, after: /[をで]$/, word: '降りる' },
    { token: 'いたい', after: /が$/, word: '痛い' },
    { token: /^いって/, word: '行く' },
    {
      token: /^き(?:ます|ました|て|る|た)/,
      after: /(?:セーター|シャツ|コート|ふく|きもの)を$/,
      word: '着る',
    },
    { token: 'はな', before: /^が(?:高|たか|いた|痛)/, word: '鼻' },
    { token: 'はな', before: /^[がをは](?:さ|咲|きれ)/, word: '花' },
    { token: 'はし', before: /^を(?:わた|渡)/, word: '橋' },
    { token: 'はし', before: /^で/, word: '箸' },
    { token: 'かみ', before: /^が(?:なが|長|みじか|短)/, word: '髪' },
    { token: 'かぜ', before: /^(?:を(?:ひ|引)|で)/, word: '風邪' },
    { token: /^とま/, after: /ホテルに$/, word: '泊まる' },
    { token: /^取/, after: /年を$/, word: '取る', sense: sense('v', '上（年纪）', 'to get (old)') },
    { token: /^かけ/, after: /電話を$/, word: 'かける', sense: sense('v', '打（电话）', 'to make (a call)') },
    { token: /^かけ/, after: /[鍵カギ]を$/, word: 'かける', sense: sense('v', '锁上', 'to lock') },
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
  ],
};

/**
 * What a word is in its sentence, as far as a rule tells. If it is not known which “left” of “She left it on the left”
 * was pressed, there are several answers, and undefined where no rule holds.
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
