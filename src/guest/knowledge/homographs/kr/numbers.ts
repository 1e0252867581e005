/*
 * Decides when an ambiguous Korean token is a number or something counted, and gives that reading
 * its Chinese and English gloss. An entry looks at the text on either side of the token: the
 * expressions in `after` end in `$` and test what precedes it, while those in `before` start with
 * `^` and test what follows. COUNTED is the base, and NUMBERED, MONTH and one of the 번 entries are
 * built from its source, so a numeral added there reaches all of them. Some entries overlap, and a
 * narrower one then stands ahead of a broader one, as the minute reading of 분 does before the
 * person reading.
 */
import { type Homograph, sense } from '../homograph';
import { counter } from './withParticles';

/** The word follows a native Korean number. */
const COUNTED =
  /(?:^|[\s“：、])(?:한|두|한두|세|네|다섯|여섯|일곱|여덟|아홉|열|열한|열두|스무|스물[한두세네]?|서른|마흔|쉰|예순|일흔|여든|아흔|몇|여러) $/;
/** Or in Chinese ones. “작지만 개” has none. */
const NUMBERED = new RegExp(`${COUNTED.source}|(?:^|\\s)[일이삼사오육칠팔구몇수]*[십백천만] $|\\d ?$`);
/** Tens and hundreds stand before pages, degrees and marks. */
const MANY = /(?:[십백]|[십백][일이삼사오육칠팔구]|몇|\d) ?$/;
/**
 * Joins the native numbers with words that fit only before 달. Both halves carry their own `$`, so
 * the alternation can be glued on without brackets, and COUNTED has no flags that taking `.source`
 * would lose. For 세 달 the text before is “세 ”, which the first half accepts; for 석 달 and 지난 달 only
 * the second half does, since COUNTED lists neither 석 nor 지난. The space before `$` is required in
 * both halves, so 달 written together with the word before it does not match.
 */
const MONTH = new RegExp(`${COUNTED.source}|(?:석|다음|지난|이번) $`);
/** The number of a day. “이 일” is this work. */
const DAY =
  /(?:^|\s)(?:[삼사오육칠팔구]|[일이삼사오육칠팔구]?십[일이삼사오육칠팔구]?|\d+|\S*월 ?[일이]?) $|\d$/;
/** What Chinese numbers count. */
const UNIT = /^ (?:인분|호선|학년|층|년|월|일|시|분|번|호|개월|주일|킬로|퍼센트|더하기)/;

/**
 * Shared by two 분 entries, so a change to the gloss reaches both. After a Chinese number or a
 * digit the number alone settles it: 십 분 and 10분 both match, because the space is optional after a
 * digit but required after a syllable. After 몇 the number settles nothing, so the other entry also
 * wants a word about time behind it, as in 몇 분 동안 or 몇 분 뒤.
 */
const minute = sense('count', '分（钟）', 'minute');
/**
 * Used where 분 follows a Hangul syllable and a space, whatever the syllable is. In 세 분 the
 * syllable 세 is not in the list of Chinese numbers, so the minute pattern fails and this one fits.
 * In 십 분 both patterns fit, which is why the minute entry has to keep its place above. A digit
 * cannot lead here, with or without a space.
 */
const person = sense('count', '位', 'person (polite)');

/** Numbers, and what is counted with them. */
export const NUMBERS: Homograph[] = [
  {
    token: '하나도',
    before: /^ (?:\S+ ){0,2}(?:안 |못|없|않|모[르른를]|몰[라랐]|\S+지 (?:않|못))|^(?: 안)?”/,
    word: '하나',
    sense: sense('adv', '一点儿也不；一个也没有', 'not at all; not a single one'),
  }, // 하나도 안 매워요.
  {
    token: '이',
    before: /^ (?:인분|호선|학년|층|년|개월|주일|더하기|번 출구)/,
    sense: sense('num', '二', 'two'),
  },
  { token: '일', before: /^ (?:일|층|년|월|주일|번|분|인분|호선|학년|원)/, sense: sense('num', '一', 'one') },
  { token: '사', after: /삼[、,]? $/, sense: sense('num', '四', 'four') },
  { token: '일로', after: /[이삼사오육칠팔구][을를] $/, word: '일', sense: sense('num', '一', 'one') }, // 칠을 일로 썼어요.
  { token: '이는', after: /더하기 $/, word: '이', sense: sense('num', '二', 'two') },
  { token: '칠', after: /육[、,]? ?$/, sense: sense('num', '七', 'seven') },
  { token: '쉰', after: /“$/, before: /^”/, sense: sense('num', '五十', 'fifty') },
  { token: '칠', after: /^$/, before: /^$/, sense: sense('num', '七', 'seven') },
  { token: '칠', before: UNIT, sense: sense('num', '七', 'seven') },
  { token: '쉰', before: /^ (?:살|명|개|번)/, sense: sense('num', '五十', 'fifty') },
  { token: counter('일'), after: DAY, word: '일', sense: sense('count', '日；号；天', 'day') },
  { token: '분', after: /몇 $/, before: /^ (?:동안|안에|뒤|후|전|더|정도|걸|끓|기다)/, sense: minute },

  { token: counter('분'), after: /[일이삼사오육칠팔구십] $|\d ?$/, word: '분', sense: minute },
  { token: counter('분'), after: /[가-힣] $/, word: '분', sense: person },
  { token: counter('살'), after: COUNTED, word: '살', sense: sense('count', '岁', 'years old') },
  {
    token: counter('공기'),
    after: COUNTED,
    word: '공기',
    sense: sense('count', '碗（饭）', 'bowl (of rice)'),
  },
  { token: counter('입'), after: COUNTED, word: '입', sense: sense('count', '口', 'bite') }, // 한 입만 먹을게요.
  { token: counter('병'), after: COUNTED, word: '병', sense: sense('count', '瓶', 'bottle') },
  {
    token: '대',
    before: /^ (?:몇|[영일이삼사오육칠팔구](?:로|$|[ .]))/,
    sense: sense('part', '（几）比（几）', 'to (in a score)'),
  },
  { token: counter('대'), after: COUNTED, word: '대', sense: sense('count', '辆；台', 'car; machine') },
  {
    token: counter('벌'),
    after: COUNTED,
    word: '벌',
    sense: sense('count', '套；件（衣服）', 'counts clothes'),
  },
  {
    token: counter('판'),
    after: COUNTED,
    word: '판',
    sense: sense('count', '张（比萨）；板（鸡蛋）；局', 'counts pizzas, trays of eggs and games'),
  },
  { token: counter('배'), after: NUMBERED, word: '배', sense: sense('count', '倍', 'times as much') },
  { token: counter('가지'), after: NUMBERED, word: '가지', sense: sense('count', '种；样', 'kind; sort') },
  { token: counter('달'), after: MONTH, word: '달', sense: sense('count', '月；个月', 'month') },
  { token: counter('개'), after: NUMBERED, word: '개', sense: sense('count', '个', 'counts things') },
  { token: /^자[는가를]$/, after: /[’”] $/, word: '자', sense: sense('n', '字', 'letter') },
  { token: '전하고', after: /[년달주일] $/, word: '전', sense: sense('n', '以前', 'ago') },
  { token: counter('자'), after: COUNTED, word: '자', sense: sense('count', '个字', 'letter') },
  { token: counter('쪽'), after: MANY, word: '쪽', sense: sense('count', '页', 'page') },
  {
    token: counter('등'),
    after: /(?:\d|[일이삼사오]) ?$/,
    word: '등',
    sense: sense('count', '（名次）第……名', 'place (in a contest)'),
  },
  { token: counter('점'), after: MANY, word: '점', sense: sense('count', '分', 'point; mark') },
  { token: '도로', after: MANY, word: '도', sense: sense('count', '度', 'degree') },
  {
    token: '번',
    after: /몇 $/,
    before: /^ (?:승강장|버스|창구|출구|문제|홀|방|줄|칸)/,
    sense: sense('count', '号', 'number'),
  },
  { token: '번', before: /^”数次/, sense: sense('count', '次', 'time; times') },
  {
    token: /^번(?:이\S+|입\S+)$/,
    after: /(?:번호|버스|출구|승강장|창구|방)[가이는은]? 몇 $/,
    word: '번',
    sense: sense('count', '号', 'number'),
  }, // 번호가 몇 번이에요?
  {
    token: counter('번'),
    after: '[백천만]',
    before: /^(?! (?:버스|출구|문제))/,
    word: '번',
    sense: sense('count', '次', 'time; times'),
  }, // 줄넘기를 백 번 해요.
  {
    token: counter('번'),
    after: new RegExp(`${COUNTED.source}|(?:지난|다음) $`),
    word: '번',
    sense: sense('count', '次', 'time; times'),
  },
  { token: counter('말'), after: /(?:월|년|달|주) $/, word: '말', sense: sense('n', '末；底', 'the end') },
  {
    token: /^해에(?:는|도)?$/,
    after: /(?:다음|지난|그|이|첫|몇|한|두) $/,
    word: '해',
    sense: sense('n', '年', 'year'),
  },
  {
    token: '만에',
    after: /번 $/,
    word: '만',
    sense: sense('n', '（第几次）才', 'only at (the third try)'),
  }, // 세 번 만에 붙었어요.
  {
    token: /^만(?:에|이에요|이야|이네요?|이지요?)$/,
    after: /(?:[달년일주분]|시간|하루|이틀|[사나]흘|개월) $/,
    word: '만',
    sense: sense('n', '时隔……；才过……就', 'after (some time); within only (some time)'),
  },
  { token: '지', after: /[가-힣] $/, sense: sense('n', '（做某事）以来', 'since') },
];
