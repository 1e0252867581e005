/*
 * Recognises single Korean syllables as endings or particles when a Chinese or English explanation
 * talks about them, though they look like ordinary words. The signs are mostly punctuation and
 * words of the explanation: a hyphen, a quotation mark, “drops”, 去掉. homographsOf tests after on
 * the text up to the token and before on the text behind it, and takes the first rule that fits.
 * So narrow rules must stay above wide ones for the same token.
 */
import { type Homograph, sense } from '../homograph';

/** An explanation names the ending by itself, between its own text. */
export const QUOTED = /(?:^|[^가-힣\s]) ?$/;
/**
 * Fits when no Hangul syllable follows, either at once or after one space; the end of the text
 * fits as well. It consumes nothing. After 게, “ 되다” fails here, which is why 게 before 되 has a rule
 * of its own.
 */
export const NO_WORD = /^(?! [가-힣]|[가-힣])/;

const part = (zh: string, en: string) => sense('part', zh, en);
/**
 * “-다 보니” would fit the hyphen rule, too, but the rule for 다 before 보니 stands higher and gives
 * “while one keeps doing”.
 */
const DICTIONARY_FORM = part('（词典形的词尾）', 'ending of the dictionary form');
const MANNER = part('（词尾）……得；……地；变得', 'ending that tells how, or what it comes to');
const OR = part('或；竟有……（之多）', 'or; as many as');
/**
 * The sign before 나 decides: “-나” gets this sense, while “(이)나”, where a bracket closes before it,
 * gets OR.
 */
const SEEMS = part('（后接 보다）好像', 'it seems (with 보다)');
/**
 * The last and widest rule for 이, after those for “two”, “this” and the bracketed 이. It needs a
 * character before the token, so 이 at the very start does not fit. It also gives way when a word
 * such as “teeth” begins within 12 characters: in “이” (teeth)” only three stand between.
 */
const SUBJECT = part('（主语助词，收音后）', 'marks the subject');
const THAN = part('比', 'than');
const BECAUSE = part('因为；……以后', 'because; and then');

/** Endings and particles that look like a word, where a lesson tells of them. */
export const NAMED_ENDINGS: Homograph[] = [
  { token: '다', before: /^ 보(?:면|니)/, word: '다', sense: part('（一直）……着', 'while one keeps doing') },
  { token: '다', after: /-$/, word: '다', sense: DICTIONARY_FORM },
  {
    token: '다',
    after: /(?:去掉|词典形的|以|接|加|the|drops?|loses?|off|without|add|take) ?“?$/i,
    before: /^(?! ?[가-힣])/,
    word: '다',
    sense: DICTIONARY_FORM,
  },
  { token: '다', before: /^”? (?:去掉|off|gone)/, word: '다', sense: DICTIONARY_FORM },
  { token: '게', after: /[-…]$/, word: '게', sense: MANNER },
  { token: '게', after: QUOTED, before: /^ (?:돼|되|됐|하다|했|해|마련)/, word: '게', sense: MANNER },
  { token: '게', after: QUOTED, before: NO_WORD, word: '게', sense: MANNER },
  { token: '서', after: /…$/, word: '서', sense: BECAUSE },
  {
    token: '서',
    after: QUOTED,
    before: /^(?! ?[가-힣])(?!.{0,6}(?:文|书|書|document|book))/,
    word: '서',
    sense: BECAUSE,
  },
  { token: '어서', after: /\/$/, word: '어서', sense: BECAUSE },
  { token: '자', after: /-$/, word: '자', sense: part('……吧（提议）；一……就', 'let’s; as soon as') },
  { token: '나', after: /\)$/, word: '나', sense: OR },
  { token: '나', after: /…$/, before: /^ …/, word: '나', sense: OR },
  { token: '나', after: QUOTED, before: /^ (?:봐|보다|싶)/, word: '나', sense: SEEMS },
  { token: '나', after: /-$/, word: '나', sense: SEEMS },
  { token: '나', after: /“$/, before: /^”(?:只对朋友|加“가)/, word: '나' },
  { token: '이', after: /일[、,] ?$/, word: '이', sense: sense('num', '二', 'two') },
  { token: '이', before: /^(?:、| or )그/, word: '이', sense: sense('det', '这', 'this') },
  {
    token: '이',
    after: /\($/,
    before: /^\)/,
    word: '이',
    sense: part('（收音后加的 이）', 'added after a consonant'),
  },
  {
    token: '이',
    after: /[^가-힣\s(] ?$/,
    before: /^(?! ?[가-힣])(?!.{0,12}(?:“this”|Sino|这|teeth|牙))/,
    word: '이',
    sense: SUBJECT,
  },
  {
    token: '하고',
    after: QUOTED,
    before: /^(?! [가-힣]|[가-힣])|^ (?:같|똑같|비슷)/,
    word: '하고',
    sense: part('和', 'with; and'),
  },
  { token: '보다', before: /^ → [가-힣]+보다/, word: '보다', sense: THAN },
  { token: '보다', after: /(?:加|用|takes|with) ?“?$/, before: NO_WORD, word: '보다', sense: THAN },
  {
    token: '보다',
    before: /^”? ?(?:follows|never comes|跟着|就?接在|放在|前面|后面)/,
    word: '보다',
    sense: THAN,
  },
  {
    token: '보다',
    after: /(?:나|[ㄴ은는던한]가) $/,
    word: '보다',
    sense: sense('v', '好像（猜测）', 'it seems'),
  },
  {
    token: '보다',
    after: /[가나사서써봐와워춰꿔커켜려여아어해타] $/,
    word: '보다',
    sense: sense('v', '（动词后）试试', 'to try (after a verb)'),
  },
  { token: '사', before: /^- \+/, word: '사다' },
  { token: '오', before: /^- \+/, word: '오다' },
  { token: '열', before: /^- \+/, word: '열다' },
];
