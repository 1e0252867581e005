import { type Homograph, sense } from '../homograph';
import { noun } from './withParticles';

/** What becomes of teeth. */
const OF_TEETH = /^ (?:\S+ )?(?:아[프파픈팠]|닦|빠|빼|뺐|썩|뽑|시[리려])/;

/** Nouns that sound alike, and nouns that look like a form of a verb. */
export const NOUNS: Homograph[] = [
  { token: '차', before: /^ (?:[한두세] 잔|드|마)/, word: '차', sense: sense('n', '茶', 'tea') },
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
  { token: '차는', after: /[을를] $/, word: '차다' },
  { token: '차는', word: '차' },
  { token: noun('이'), before: OF_TEETH, word: '이', sense: sense('n', '牙齿', 'tooth') },
  { token: noun('일'), word: '일', sense: sense('n', '事；工作', 'thing to do; work') },
  { token: noun('개'), word: '개', sense: sense('n', '狗', 'dog') },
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
  { token: '배를', before: /^ (?:타|탔|탈)/, word: '배', sense: sense('n', '船', 'ship') },
  {
    token: noun('밤'),
    before: /^ (?:먹|까|굽|구워|구웠|삶|줍|주웠)/,
    word: '밤',
    sense: sense('n', '栗子', 'chestnut'),
  },
  { token: /^밤(?:에|에는|에도|마다)$/, word: '밤', sense: sense('n', '夜里；晚上', 'night') },
  { token: noun('다리'), before: /^ (?:건너|건넜|건널)/, word: '다리', sense: sense('n', '桥', 'bridge') },
  {
    token: noun('다리'),
    before: /^ (?:아[프파픈팠]|다쳤|다치|길|짧)/,
    word: '다리',
    sense: sense('n', '腿', 'leg'),
  },
  { token: noun('말'), before: /^ (?:타|탔|탈)/, word: '말', sense: sense('n', '马', 'horse') },
  {
    token: '눈이',
    before: /^ (?:\S+ )?(?:오|온|올|옵|와|왔|내리|내려|내렸)/,
    word: '눈',
    sense: sense('n', '雪', 'snow'),
  },
  { token: /^팔(?:이|을|은|도|에|에는|로)$/, word: '팔', sense: sense('n', '胳膊', 'arm') },
  {
    token: /^김(?:이|을|은|도|하고|만|이에요|이었\S*)$/,
    word: '김',
    sense: sense('n', '海苔', 'dried seaweed'),
  },
  { token: /^천(?:이|을|은|으로)$/, word: '천', sense: sense('n', '布', 'cloth') },
  { token: '못을', word: '못', sense: sense('n', '钉子', 'nail') },
  {
    token: '전을',
    before: /^ (?:부치|부쳐|부쳤|먹|만들)/,
    word: '전',
    sense: sense('n', '煎饼', 'fried pancake'),
  },
  {
    token: '방문을',
    before: /^ (?:열|닫|두드|잠그|잠갔)/,
    word: '방문',
    sense: sense('n', '房门', 'door of a room'),
  },
  {
    token: '길이',
    after: /(?:바지|머리|치마|소매|옷|줄|의) $/,
    word: '길이',
    sense: sense('n', '长度', 'length'),
  },
  { token: /^길이(?:에요|었\S+|라\S+)?$/, word: '길' },
  { token: /^안(?:에|으로)/, word: '안', sense: sense('n', '里面', 'inside') },
  {
    token: '안을',
    after: /[^을를] $/,
    before: /^ (?!때|수|거|것)/,
    word: '안',
    sense: sense('n', '里面', 'inside'),
  },
  { token: '물은', word: '물' },
  { token: /^비(?:는|세요)$/, after: /(?:소원|복|행운)[을를]? $/, word: '빌다' },
  { token: '비는', word: '비' },
  { token: /^숨[을은]$/, before: /^ (?:\S+ ){0,2}(?:쉬|쉴|쉰|쉽|참|고르|들이|내)/, word: '숨' },
  {
    token: '죽을',
    before: /^ (?:먹|드[세시]|끓|쑤|샀)/,
    word: '죽',
    sense: sense('n', '粥', 'rice porridge'),
  },
  { token: /^노래(?:도|요|하\S*|했\S*|해\S*)$/, word: '노래' },
  {
    token: /^조[는가]$/,
    after: /(?:우리|이|저|다른|같은) $/,
    word: '조',
    sense: sense('n', '小组', 'group'),
  },
  {
    token: /^신고(?:는|가|를|도|하\S*|했\S*|해\S*)$/,
    word: '신고',
    sense: sense('n', '报告；挂失；报警', 'report'),
  },
  {
    token: /^사과(?:를|는|도|부터)?$/,
    before: /^ (?:\S+ )?(?:하[고는면려지셨세]|해|했)/,
    word: '사과',
    sense: sense('n', '道歉', 'apology'),
  },
  { token: '사과하고', before: /^ (?:배|바나나|귤|포도|딸기|수박|우유|빵|감|오렌지)/, word: '사과' },
  { token: '수도', before: /^ ?(?:요금|물|꼭지)/, word: '수도', sense: sense('n', '自来水', 'tap water') },
  { token: /^시(?:는|에서)$/, after: /우리 $/, word: '시', sense: sense('n', '市', 'city') },
  { token: '시에서는', word: '시', sense: sense('n', '市', 'city') },
  {
    token: '장을',
    before: /^ (?:보|봐|봤|볼|봅|본)/,
    word: '장',
    sense: sense('n', '（장을 보다）买菜', '(장을 보다) food shopping'),
  },
  {
    token: /^열(?:이|은|도|을)$/,
    before: /^ (?:\S+ )?(?:나|났|난|높|있|없|내리|내려|재|몇 도)/,
    word: '열',
    sense: sense('n', '发烧；热度', 'fever'),
  },
];
