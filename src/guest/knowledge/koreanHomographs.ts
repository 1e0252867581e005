import { ENDS, type Homograph, sense } from './homograph';

const PARTICLES =
  '이|가|을|를|은|는|도|에|에서|으로|로|만|하고|한테|의|이에요|예요|입니다|이나|나|씩|쯤|까지|부터|밖에|에도|에는|께|께는|이면|이고|이다|이라고|이세요';
/** A noun with a particle. By itself it may be another word: “이 버스”. */
const noun = (word: string) => new RegExp(`^${word}(?:${PARTICLES})$`);
/** A number stands before it: “개” is none of 개월. */
const counter = (word: string) => new RegExp(`^${word}(?:${PARTICLES})?$`);

/** Counted in Korean's own numbers. */
const COUNTED =
  /(?:^|\s)(?:한|두|한두|세|네|다섯|여섯|일곱|여덟|아홉|열|열한|열두|스무|스물네|서른|몇|여러) $/;
/** Or in Chinese ones. “작지만 개” has none. */
const NUMBERED = new RegExp(`${COUNTED.source}|(?:^|\\s)[일이삼사오육칠팔구몇수]*[십백천만] $|\\d ?$`);
const MONTH = new RegExp(`${COUNTED.source}|(?:석|다음|지난|이번) $`);
/** The number of a day. “이 일” is this work. */
const DAY = /(?:^|\s)(?:[삼사오육칠팔구]|[이삼]?십[일이삼사오육칠팔구]?|\d+|\S*월 ?[일이]?) $|\d$/;
/** What one hears; any other thing is held by 들어요. */
const HEARD =
  /(?:음악|노래|소리|말|말씀|이야기|얘기|수업|강의|라디오|뉴스|방송|설명|녹음|소식|목소리|잔소리|곡|걸|거|것)(?:을|를|도|만)? $/;

/** It says more than “to do” after another verb: 가야 해요. */
const DO = /^(?:해요?|해서|합니[다까]|한다|한|할|하(?:고|면|며|지|세요|는\S*|니까|시\S+|셨\S+)|했\S+)$/;
/** To buy or to live. */
const BUY_OR_LIVE = /^(?:산|살|사는|사는지|산다|삽니다)$/;

/** The first that fits holds. */
export const KOREAN_HOMOGRAPHS: Homograph[] = [
  { token: '차', before: /^ (?:[한두세] 잔|드|마)/, word: '차', sense: sense('n', '茶', 'tea') },
  {
    token: noun('이'),
    before: /^ (?:\S+ )?(?:아[프파픈팠]|닦|빠|썩|뽑|시[리려])/,
    word: '이',
    sense: sense('n', '牙齿', 'tooth'),
  },
  { token: /^이(?:를|에|는)$/, word: '이', sense: sense('pron', '这；此', 'this') },
  {
    token: '이',
    before: /^ (?:인분|호선|학년|층|년|개월|주일|더하기)/,
    word: '이',
    sense: sense('num', '二', 'two'),
  },
  {
    token: '네',
    before: /^\s*(?:[,.!?…]|$)/,
    word: '네',
    sense: sense('int', '是；对；好的', 'yes; all right'),
  },
  { token: DO, after: /야 $/, word: '하다', sense: sense('v', '得；必须', 'must') },
  { token: DO, after: /려고 $/, word: '하다', sense: sense('v', '打算；想要', 'to be going to') },
  { token: DO, after: /기로 $/, word: '하다', sense: sense('v', '决定；约好', 'to decide') },
  { token: DO, after: /[다라자냐]고 $/, word: '하다', sense: sense('v', '说；叫', 'to say; to call') },
  {
    token: DO,
    after: /싶어 $/,
    word: '하다',
    sense: sense('v', '（싶어 하다）想', '(싶어 하다) to want to'),
  },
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
    after: /[일이삼사오육칠팔구십] $|\d ?$/,
    word: '분',
    sense: sense('count', '分（钟）', 'minute'),
  },
  { token: counter('병'), after: COUNTED, word: '병', sense: sense('count', '瓶', 'bottle') },
  {
    token: counter('분'),
    after: /(?:[는은신운]|모든) $/,
    word: '분',
    sense: sense('count', '位', 'person (polite)'),
  },
  { token: noun('일'), word: '일', sense: sense('n', '事；工作', 'thing to do; work') },
  {
    token: counter('벌'),
    after: COUNTED,
    word: '벌',
    sense: sense('count', '套；件（衣服）', 'counts clothes'),
  },
  { token: counter('배'), after: NUMBERED, word: '배', sense: sense('count', '倍', 'times as much') },
  { token: counter('가지'), after: NUMBERED, word: '가지', sense: sense('count', '种；样', 'kind; sort') },
  { token: counter('달'), after: MONTH, word: '달', sense: sense('count', '月；个月', 'month') },
  { token: counter('개'), after: NUMBERED, word: '개', sense: sense('count', '个', 'counts things') },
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
    after: /(?:^|\s)(?:한|두|한두|세|네|다섯|여섯|열|여러|이|지난|다음) $/,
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
  { token: counter('말'), after: /(?:월|년|달|주) $/, word: '말', sense: sense('n', '末；底', 'the end') },
  { token: /^밤(?:에|에는|에도|마다)$/, word: '밤', sense: sense('n', '夜里；晚上', 'night') },
  { token: /^안(?:에|으로)/, word: '안', sense: sense('n', '里面', 'inside') },
  { token: '물은', word: '물' },
  { token: /^시(?:는|에서)$/, after: /우리 $/, word: '시', sense: sense('n', '市', 'city') },
  { token: '시에서는', word: '시', sense: sense('n', '市', 'city') },
  {
    token: '장을',
    before: /^ (?:보|봐|봤|볼|봅|본)/,
    word: '장',
    sense: sense('n', '（장을 보다）买菜', '(장을 보다) food shopping'),
  },
  { token: /^달라[고는]$/, word: '주다', sense: sense('v', '（请对方）给', 'to give (me)') },
  { token: '안다', word: '알다' },
  {
    token: '열이',
    before: /^ (?:나|났|난|높|있|몇 도)/,
    word: '열',
    sense: sense('n', '发烧；热度', 'fever'),
  },
  { token: '나는', after: /(?:고장|화|열|땀)(?:이|가)? $/, word: '나다' },
  { token: '나는', before: /^ (?:소리|냄새)/, word: '나다' },
  { token: '나는', word: '나' },
  {
    token: '내',
    before: /^ (?:주|줘|드)/,
    word: '내다',
    sense: sense('v', '拿出；付（钱）', 'to give; to pay'),
  },
  { token: '내', word: '나', sense: sense('det', '我的', 'my') },
  { token: '자기', before: /^ (?:전|싫|쉽|어렵|힘)/, word: '자다' },
  { token: noun('자기'), word: '자기', sense: sense('pron', '自己', 'oneself') },
  { token: '자기', word: '자기', sense: sense('pron', '自己', 'oneself') },
  { token: '와', before: /^ (?:주|줘|줬|보|봐|봤|있)/, word: '오다' },
  { token: '와', after: /[이가에] $/, word: '오다' },
  { token: '오나', word: '오다' },
  { token: '보여', before: /^ (?:주|줘|줬|드)/, word: '보여 주다' },
  { token: '줄', after: /[아어여해워와려켜] $/, word: '주다' },
  { token: '줄', before: /^ (?:거[예야]|게요)/, word: '주다' },
  {
    token: '줄',
    before: /^ (?:알|몰|모르|아[는세])/,
    word: '줄',
    sense: sense('n', '（知道、以为）……；（会做的）方法', 'that (one knows or thinks); how to'),
  },
  { token: '지', after: /[가-힣] $/, word: '지', sense: sense('n', '（做某事）以来', 'since') },
  {
    token: '만에',
    after: /(?:[달년일주분]|시간|하루|이틀|개월) $/,
    word: '만',
    sense: sense('n', '隔了（多久）', 'after (some time)'),
  },
  {
    token: '바람에',
    after: /(?<!부)는 $/,
    word: '바람',
    sense: sense('n', '因为（没想到的事）', 'because (of something unexpected)'),
  },
  { token: BUY_OR_LIVE, after: /(?:집|곳)에서 $/, word: '살다' },
  { token: BUY_OR_LIVE, after: /(?:[을를]|어제|[전주달말]에|에서|못) $/, word: '사다' },
  { token: BUY_OR_LIVE, after: /(?:에|혼자|같이|여기|오래) $/, word: '살다' },
  { token: '사는', before: /^ (?:집|곳|동네|마을|도시|나라)/, word: '살다' },
  { token: '살', before: /^ (?:수|만)/, word: '살다' },
  { token: '살지', before: /^ (?!말지)/, word: '살다' },
  {
    token: /^적(?:어|고|으\S+|었\S+)$/,
    after: /[을를] $/,
    word: '적다',
    sense: sense('v', '写；记', 'to write down'),
  },
  {
    token: /^맞(?:는|아\S*|지)$/,
    after: /(?:에게|한테|에) $/,
    word: '맞다',
    sense: sense('v', '适合', 'to suit'),
  },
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
