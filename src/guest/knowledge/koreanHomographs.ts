import { ENDS, type Homograph, sense } from './homograph';

const PARTICLES =
  '이|가|을|를|은|는|도|에|에서|으로|로|만|하고|한테|의|이에요|예요|입니다|이나|나|씩|쯤|까지|부터|밖에';
/** A noun with a particle. By itself it may be another word: “이 버스”. */
const noun = (word: string) => new RegExp(`^${word}(?:${PARTICLES})$`);
/** A number stands before it: “개” is none of 개월. */
const counter = (word: string) => new RegExp(`^${word}(?:${PARTICLES})?$`);

/** Counted in Korean's own numbers. */
const COUNTED = /(?:^|\s)(?:한|두|세|네|다섯|여섯|일곱|여덟|아홉|열|열한|열두|스무|몇|여러) $/;
/** The number of a day. “이 일” is this work. */
const DAY = /(?:^|\s)(?:[삼사오육칠팔구]|[이삼]?십[일이삼사오육칠팔구]?|\d+|\S*월 ?[일이]?) $/;
/** What one hears; any other thing is held by 들어요. */
const HEARD =
  /(?:음악|노래|소리|말|말씀|이야기|얘기|수업|강의|라디오|뉴스|방송|설명|녹음|소식|목소리|잔소리|곡|걸|거|것)(?:을|를|도|만)? $/;

/** The first that fits holds. */
export const KOREAN_HOMOGRAPHS: Homograph[] = [
  { token: '차', before: /^ (?:[한두세] 잔|드|마)/, word: '차', sense: sense('n', '茶', 'tea') },
  { token: noun('이'), word: '이', sense: sense('n', '牙齿', 'tooth') },
  {
    token: '일',
    before: /^ (?:일|층|년|월|주일|번|분|인분|호선|학년|원)/,
    word: '일',
    sense: sense('num', '一', 'one'),
  },
  { token: counter('일'), after: DAY, word: '일', sense: sense('count', '日；号', 'day of the month') },
  { token: counter('분'), after: COUNTED, word: '분', sense: sense('count', '位', 'person (polite)') },
  {
    token: counter('분'),
    after: /[일이삼사오육칠팔구십\d] $/,
    word: '분',
    sense: sense('count', '分（钟）', 'minute'),
  },
  { token: counter('병'), after: COUNTED, word: '병', sense: sense('count', '瓶', 'bottle') },
  { token: noun('일'), word: '일', sense: sense('n', '事；工作', 'thing to do; work') },
  { token: counter('개'), after: COUNTED, word: '개', sense: sense('count', '个', 'counts things') },
  { token: noun('개'), word: '개', sense: sense('n', '狗', 'dog') },
  {
    token: noun('차'),
    before: /^ (?:\S+ )?(?:마시|마셔|마셨|마실|드세|드시|끓|식|뜨거|뜨겁|따뜻|진하)/,
    word: '차',
    sense: sense('n', '茶', 'tea'),
  },
  {
    token: noun('차'),
    before:
      /^ (?:\S+ )?(?:타[고면요]?(?=\s|$|\.)|탔|탈|막히|막혀|막혔|밀|몰|세우|세워|세웠|고장|빌리|빌려|빌렸|두고|운전|주차|있|없|많|와|오|온|왔)/,
    word: '차',
    sense: sense('n', '车；汽车', 'car'),
  },
  {
    token: counter('번'),
    after: /(?:^|\s)(?:한|두|세|네|다섯|여섯|열|여러|이|지난|다음) $/,
    word: '번',
    sense: sense('count', '次', 'time; times'),
  },
  {
    token: noun('병'),
    before: /^ (?:나[았으]?|났|낫|걸|들|생)/,
    word: '병',
    sense: sense('n', '病', 'illness'),
  },
  {
    token: noun('배'),
    before: /^ (?:고[프파픈팠]|아[프파픈팠]|부르|불러|불렀)/,
    word: '배',
    sense: sense('n', '肚子', 'stomach'),
  },
  { token: noun('배'), before: /^ (?:먹|깎|사|샀)/, word: '배', sense: sense('n', '梨', 'pear') },
  {
    token: noun('밤'),
    before: /^ (?:먹|까|굽|구워|구웠|삶|줍|주웠)/,
    word: '밤',
    sense: sense('n', '栗子', 'chestnut'),
  },
  { token: noun('다리'), before: /^ (?:건너|건넜|건널)/, word: '다리', sense: sense('n', '桥', 'bridge') },
  {
    token: noun('다리'),
    before: /^ (?:아[프파픈팠]|다쳤|다치|길|짧)/,
    word: '다리',
    sense: sense('n', '腿', 'leg'),
  },
  { token: noun('말'), before: /^ (?:타|탔|탈)/, word: '말', sense: sense('n', '马', 'horse') },
  { token: /^들(?:어(?:요|서|도|야)?|었\S*)$/, after: HEARD, word: '듣다' },
  { token: /^들(?:어(?:요|서|도|야)?|었\S*)$/, after: /\S(?:을|를|에|이|가) $/, word: '들다' },
  { token: /^걸(?:어|었)\S*$/, after: /(?:전화|옷|말|그림|시계|목걸이)(?:을|를)? $/, word: '걸다' },
  {
    token: /^(?:써요|쓴|씁니다|썼어요|쓰고|쓰지만)$/,
    after: /(?:약|맛|커피)(?:이|가|은|는) (?:너무 |좀 )?$/,
    word: '쓰다',
    sense: sense('adj', '苦', 'to be bitter'),
  },
  { token: '사', before: /^ ?[가갈간갑갔오올온옵왔와주줄준줘줬드먹입]/, word: '사다' },
  { token: '해', before: /^ ?(?:주|줘|줬|드|보|봐|봤)/, word: '하다' },
  { token: '해', before: ENDS, word: '하다' },
  {
    token: '눈이',
    before: /^ (?:\S+ )?(?:오|온|올|옵|와|왔|내리|내려|내렸)/,
    word: '눈',
    sense: sense('n', '雪', 'snow'),
  },
  { token: '배를', before: /^ (?:타|탔|탈)/, word: '배', sense: sense('n', '船', 'ship') },
];
