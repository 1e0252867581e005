import { ENDS, type Homograph, sense } from '../homograph';

/** What can be heard; with any other object 들어요 means “to hold”. */
const HEARD =
  /(?:음악|노래|앨범|소리|말|말씀|소문|칭찬|이야기|얘기|수업|강의|라디오|뉴스|방송|설명|녹음|소식|목소리|잔소리|곡|걸|거|것)(?:을|를|도|만)? $/;
const HOLD_OR_HEAR = /^들(?:어(?:요|서|도|야)?|었\S*)$/;
const COST = /^(?:들(?:어(?:요|서|도|야)?|었\S*|면|지|잖\S*|까\S*)|든\S*|드는\S*)$/;

/** After another verb, 해요 says more than “to do”: 가야 해요. */
const DO =
  /^(?:해요?|해야|해서|합니[다까]|한다|한|할|해도|하(?:다|고|면|며|지|세요|나요|거든\S*|잖\S*|기에\S*|는\S*|니까|시\S+|[셔신실십셨]\S*)|했\S+)$/;

const SAY_OR_DO = new RegExp(`${DO.source}|^(?:할게요?|할래요?|하자|하죠|해)$`);

/** Also by its dictionary form, as a lesson names it, and before “but”: 비싸기는 한데. */
const DO_OR_NAMED = new RegExp(`${DO.source}|^(?:하[네니던더]\\S*|한데요?|하지만)$`);

const BECOME = /^(?:되(?!도록|게|돌)\S*|된(?!장)\S*|될\S*|됩\S*|됐\S*|돼(?!지)\S*)$/;

const BUY_OR_LIVE = /^(?:산|살|살지|사(?:는|시는|세요|신다|십니까|신|셨)\S*|산다\S*|삽니다)$/;

/** What arises by itself: a sound, a smell, a fire. */
const ARISES =
  /(?:소리|냄새|향|향기|화|열|땀|눈물|콧물|불|고장|힘|겁|사고|티|짜증|피|병|생각|기억|차이|맛|구멍|펑크|상처|소문)(?:이|가|은|는|도)? (?:안 |또 |많이 |잘 )?$/;

const USE = /^(?:쓰(?![레러이인일여])|써|썼|쓴|쓸(?!쓸)|씁)\S*$/;
/** 내려 by itself, but not 내려가다. */
const LOWER = /^내(?:려(?:요|서|야|도|라)?|[렸리립]\S*|린|릴)$/;
const COME_IN = /^들어(?:오|온|올|옵|와|왔)\S*$/;
const BREATHE = /^쉬(?!운)|^쉴|^쉰|^쉽니|^쉼/;

const OF_SOUND = /(?:소리|음악|노래|볼륨)[이가은는도]? (?:[가-힣]{1,2} )?$/;
const SPEAK = /^ (?:말|웃|읽|틀|부[르른를]|불[러렀]|외[치쳐쳤])/;
const LOUD = sense('adj', '（声音）大', 'to be loud');
const QUIET = sense('adj', '（声音）小', 'to be low (of a sound)');
const RECOVER = sense('v', '（病）好；痊愈', 'to get well');
const BLOCKED = sense('v', '堵住；不通', 'to be blocked');
const SERVED = sense('v', '（菜、饮料）端上来；做好', 'to be served; to be ready');
const DIP = sense('v', '蘸', 'to dip');

/** Verbs with forms alike. */
export const VERBS: Homograph[] = [
  { token: DO, after: /야 $/, word: '하다', sense: sense('v', '得；必须', 'must') }, // 일찍 일어나야 해요.
  { token: BECOME, after: /야 $/, word: '되다', sense: sense('v', '得；必须', 'must') }, // 일찍 자야 돼요.
  {
    token: DO_OR_NAMED,
    after: /(?<!야|얘|연|경|아|여|거|저|전|받아쓰|말하|듣|줄넘)기도 $/,
    word: '하다',
    sense: sense('v', '（-기도 하다）也（会）……', '(-기도 하다) to do also'),
  }, // 늦게 일어나기도 해요.
  {
    token: DO_OR_NAMED,
    after: /(?<!야|얘|연|경|아|여|거|저|전|받아쓰|말하|듣|줄넘)기만 $/,
    word: '하다',
    sense: sense('v', '（-기만 하다）只是……', '(-기만 하다) to do nothing but'),
  }, // 아기가 울기만 해요.
  {
    token: DO_OR_NAMED,
    after: /(?<!야|얘|연|경|아|여|거|저|전)기까지 $/,
    word: '하다',
    sense: sense('v', '（-기까지 하다）甚至还……', '(-기까지 하다) to do even'),
  }, // 친절하기까지 해요.
  {
    token: DO_OR_NAMED,
    after: /(?:(?<!야|얘|연|경|아|여|거|저|전)기는|긴) $/,
    word: '하다',
    sense: sense('v', '（-기는 하다）倒是……', '(-기는 하다) it is true that'),
  }, // 비싸기는 해요.
  {
    token: DO,
    after: /(?:부터 (?:\S+ )*|(?:새벽|밤|저녁) \S+ )시(?: 반)?까지 $/,
    word: '하다',
    sense: sense('v', '营业；进行', 'to be open; to go on'),
  }, // 가게는 아홉 시부터 여섯 시까지 해요.
  {
    token: DO,
    after: /대로 $/,
    before: ENDS,
    word: '하다',
    sense: sense('v', '做；进行', 'to do; to go on'),
  }, // 경기는 예정대로 합니다.
  {
    token: '합니다',
    after: /\( +\) $/,
    word: '하다',
    sense: sense('v', '（-려고 하다）打算；（-아/어야 하다）得', 'to be going to; must'),
  }, // 학원에 ( ) 합니다.
  {
    token: '하는',
    after: /^$|['’”] $/,
    before: /^ (?:생각|말|마음|소리|느낌)/,
    word: '하다',
    sense: sense('v', '说……的；想……的', 'that (says or thinks so)'),
  }, // ‘내일 써야지.’ 하는 생각
  {
    token: '한',
    after: /(?:때|[가-힣][이가]|방금|아까|어제) $/,
    before: /^ 말(?:[은을이도]|에|과|대로)/,
    word: '하다',
    sense: sense('v', '说（过）', 'to say'),
  }, // 화가 났을 때 한 말
  {
    token: '하다',
    after: /[ㄴ한은] 걸로 $/,
    sense: sense('v', '（-ㄴ 걸로 하다）就当作', 'to take it that'),
  },
  {
    token: SAY_OR_DO,
    after: /(?:[본긴인]|[들]은) 걸로 $/,
    word: '하다',
    sense: sense('v', '（-ㄴ 걸로 하다）就当作', 'to take it that'),
  }, // 못 본 걸로 할게요.
  { token: DO, after: /려고 $/, word: '하다', sense: sense('v', '打算；想要', 'to be going to') }, // 내일 떠나려고 해요.
  { token: DO, after: /기로 $/, word: '하다', sense: sense('v', '决定；约好', 'to decide') }, // 같이 가기로 했어요.
  { token: DO, after: /[다라자냐]고들? $/, word: '하다', sense: sense('v', '说；叫', 'to say; to call') }, // 비가 온다고 해요.
  {
    token: DO,
    after: /(?:^|[^가-힣])말씀?[을도은]? \S+게 $|(?:说话的人[^。]*：|长辈说话，用“|said it: )$/,
    word: '하다',
    sense: sense('v', '说', 'to say; to speak'),
  }, // 말씀 편하게 하세요.
  {
    token: DO,
    after: /(?:[십백천만] 원|\d원|(?:가격|값|요금)이 얼마나?) $/,
    word: '하다',
    sense: sense('v', '价钱是', 'to cost'),
  }, // 하나에 천 원 해요.
  {
    token: new RegExp(`${DO.source}|^해$`),
    after: /(?<!(?:[이그저]렇|어떻|공손하|정중하|꼼꼼하|편하|에|늦|크))게 $/,
    word: '하다',
    sense: sense('v', '让；使；弄', 'to make; to let'),
  }, // 아이를 자게 했어요.
  {
    token: DO,
    after: /싶어 $/,
    word: '하다',
    sense: sense('v', '（싶어 하다）想', '(싶어 하다) to want to'),
  }, // 동생이 가고 싶어 해요.
  {
    token: SAY_OR_DO,
    after: '조용히',
    word: '하다',
    sense: sense('v', '保持（安静）', 'to be (quiet)'),
  }, // 조용히 해 주세요.
  {
    token: SAY_OR_DO,
    after: /(?:목도리|목걸이|귀걸이|넥타이|벨트|마스크)[를는은도]? (?:\S+ )?$/,
    word: '하다',
    sense: sense('v', '戴；围', 'to wear'),
  }, // 이 목도리는 제가 할 거예요.
  { token: '하다', after: /说了?[”"]（$/, sense: sense('v', '说', 'to say') },
  { token: '하다', after: /店开着，也说“$/, sense: sense('v', '营业；开着', 'to be open') },
  {
    token: /^들어[가간갈갔]\S*$/,
    after: /(?:^|\s)힘이 (?:너무 |많이 )?$/,
    word: '들어가다',
    sense: sense('v', '（힘이 들어가다）绷着劲儿', '(힘이 들어가다) to be tense'),
  }, // 긴장해서 어깨에 힘이 들어갔어요.
  {
    token: /^빠[르른를]\S*$|^빨[라랐]\S*$/,
    after: /(?:보다|시계는) (?:[가-힣\d]+ )?(?:시간|분) $/,
    word: '빠르다',
    sense: sense('adj', '（时间）早；快', 'to be ahead; to be fast'),
  }, // 한국은 중국보다 한 시간 빨라요.
  {
    token: '나오다',
    after: /来上班也说“$/,
    sense: sense('v', '来（上班、上课）', 'to come (to work, to class)'),
  },
  { token: '나오다', after: /出租了，也说“$/, sense: sense('v', '出租；出现', 'to come on the market') },
  { token: '사다', before: /^”在这里是请客/, sense: sense('v', '请客', 'to treat (somebody)') },
  { token: '예약하다', before: /^”在这里是设定/, sense: sense('v', '设定时', 'to set a timer') },
  { token: '들어오다', before: /^”在这里是送到/, sense: sense('v', '送到（这里）', 'to be brought in') },
  {
    token: /^나[왔온오올옵]\S*$/,
    after: /사진[이은도]? (?:정말 |아주 |참 |너무 )?잘 (?:안 )?$/,
    word: '나오다',
    sense: sense('v', '（照片）照得', 'to come out (of a photo)'),
  }, // 사진이 잘 나왔어요.
  {
    token: /^좋(?:아(?:요|서)?|은데요?|습니다|다)$/,
    after:
      /(?:^|[.!?…“] ?)(?:저[는도]|나[는도]|전|난) (?:\S+ )*\S+[이가] (?:(?:더|제일|가장|정말|참|너무|훨씬) )?$/,
    word: '좋다',
    sense: sense('adj', '喜欢；好', 'to like; to be good'),
  }, // 저는 여름이 더 좋아요.
  {
    token: /^좋(?:아(?:요|서)?|은데요?|습니다|다)$/,
    after:
      /\S(?<!날씨|기분|머리|공기|성격|발음|솜씨|피부|목소리|몸|사이|것)[이가] (?:(?:더|제일|가장|정말|참|너무|훨씬) )?$/,
    word: '좋다',
    sense: sense('adj', '好；喜欢', 'to be good; to like'),
  }, // 이 노래가 제일 좋아요.
  {
    token: /^일어(?:나겠\S*|날게요?|나야겠\S*)$/,
    after: '먼저|이만|그만|슬슬',
    word: '일어나다',
    sense: sense('v', '起身；告辞', 'to get up; to leave'),
  }, // 저는 이만 일어날게요.
  {
    token: SAY_OR_DO,
    after: /(?:(?:한마디|이야기|얘기|불평)(?:만|부터|까지)?|(?:^|\s)말만) $/,
    word: '하다',
    sense: sense('v', '说', 'to say'),
  }, // 한마디만 할게요.
  {
    token: /^(?:해요?|합니다|하세요|하시\S*|하나요|하는)$/,
    after:
      /(?:외국어|한국[어말]|중국[어말]|일본[어말]|영어|독일어|러시아어|프랑스어|스페인어)[를도는은]? (?:조금 |좀 |못 |잘 |[가-힣]+ 개나? )?$/,
    word: '하다',
    sense: sense('v', '会说（语言）', 'to speak (a language)'),
  }, // 외국어를 세 개나 해요.
  {
    token: DO,
    after: /(?:영화|방송|드라마|공연|축제)[는은이가] (?:\S*[^이가\s] ){1,2}$/,
    word: '하다',
    sense: sense('v', '播；演；举行', 'to be on; to be shown'),
  }, // 그 영화는 어디에서 해요?
  {
    token: /^(?:할게요?|할래요?|하겠\S*|하죠|해요|하자)$/,
    after: /(?:[이그저]걸|[것방색책날층맛]으|번호|메뉴|세트|사이즈|자리)로 $/,
    word: '하다',
    sense: sense('v', '选；要', 'to choose; to take'),
  }, // 이 방으로 할게요.
  {
    token: /^(?:되(?:나요|는\S*)|돼요|됩니까)$/,
    after:
      /(?:성함|이름|나이|연세|번호|연락처|주소|생년월일|직업|전공|사이즈|키|몸무게|혈액형|관계|가족|가격|요금|비용|시간)[이가은는]? 어떻게 $/,
    word: '되다',
    sense: sense('v', '是（客气地问）', 'to be (a polite question)'),
  }, // 번호가 어떻게 되나요?
  {
    token: /^되(?:세요|시\S*|십니까)$/,
    after: '어떻게',
    word: '되다',
    sense: sense('v', '是（客气地问）', 'to be (a polite question)'),
  }, // 성함이 어떻게 되세요?
  {
    token: BECOME,
    after: /(?:어떻|[이그저]렇)게 $/,
    word: '되다',
    sense: sense('v', '变成（这样、怎样）', 'to turn out; to come about'),
  }, // 그다음은 어떻게 돼요?
  {
    token: BECOME,
    after: /(?<!가|[떻렇])게 $/,
    word: '되다',
    sense: sense('v', '（-게 后）变得；得以', 'to come to (after -게)'),
  }, // 한국에서 살게 됐어요.
  {
    token: BECOME,
    after: '다',
    word: '되다',
    sense: sense('v', '好了；到头了', 'to be done; to be used up'),
  }, // 준비가 다 됐어요.
  {
    token: BECOME,
    after:
      /(?:년| 달|개월|주일|(?:[한두세네몇섯곱덟홉열]|\d) ?시간|며칠|얼마)(?:이|가|나|도|쯤|밖에)? (?:안 |넘게 )?$/,
    word: '되다',
    sense: sense('v', '有（多久、多少）', 'to be (so long, so much)'),
  }, // 온 지 일 년 됐어요.
  {
    token: '된',
    after: /(?:이름으|명의)로 $/,
    word: '되다',
    sense: sense('v', '（以……的名义）办的', 'to be (in the name of)'),
  }, // 제 이름으로 된 통장
  {
    token: '된',
    after: /(?<!이름으|새)로 $/,
    word: '되다',
    sense: sense('v', '（用……）做成', 'to be made (of)'),
  }, // 나무로 된 의자
  {
    token: BECOME,
    after:
      /(?:전화|와이파이|에어컨|마이크|인터넷|컴퓨터|충전|카드|환불|교환|배달|예약|할인)[이가은는도]? (?:잘 |안 )?$/,
    word: '되다',
    sense: sense('v', '能用；可以', 'to work; to be possible'),
  }, // 와이파이가 안 돼요.
  {
    token: BECOME,
    after: /(?:봤는데|[해봐]도) (?:계속 |자꾸 |잘 )?안 $/,
    word: '되다',
    sense: sense('v', '成；行得通', 'to work (out)'),
  }, // 혼자 해 봤는데 안 돼요.
  {
    token: '한',
    after: /[을를] (?:(?:많이|안|못|잘|다|직접|같이) )?$/,
    before: /^ (?:사람|날|것|거|게|건|뒤|후|다음|적|일|말)/,
    word: '하다',
  }, // 숙제를 한 사람
  { token: '하나', after: /(?:[을를도]|안|못) $/, before: /^ 봐/, word: '하다' }, // 일을 하나 봐요.

  { token: /^(?:나|난|날|나는|나도)$/, after: ARISES, word: '나다' }, // 이상한 소리가 나는 곳
  {
    token: /^(?:나(?:요|고|면|서|는)|났\S*|납니다)$/,
    after: /(?:재채기|하품|기침)[이가은는도] (?:계속|자꾸|또|안) $/,
    word: '나다',
    sense: sense('v', '打喷嚏、哈欠；咳嗽', 'to have to (sneeze, yawn, cough)'),
  }, // 재채기가 계속 나요.
  {
    token: /^(?:난|나면|나자|나서\S*|나니까?)$/,
    after: /고 $/,
    word: '나다',
    sense: sense('v', '（做完）以后', 'after (doing)'),
  }, // 먹고 나면 졸려요.
  { token: '난', word: '나' }, // 난 몰라.
  {
    token: '달',
    after: /[을를에] $/,
    before: /^ (?:것|거|수|때|생각)/,
    word: '달다',
    sense: sense('v', '挂上；装上', 'to hang; to attach'),
  }, // 벽에 달 거예요.
  {
    token: /^깨(?![우워끗닫달져졌지])|^깼/,
    after: /(?:컵|그릇|유리|창문|병|접시|거울|화분|약속)[을를]? $/,
    word: '깨다',
    sense: sense('v', '打碎；打破', 'to break'),
  }, // 컵을 깼어요.
  {
    token: /^키(?:워|웠|우)\S*$/,
    after: /(?:소리|볼륨|음량)[을를도]? (?:좀 |더 )?$/,
    word: '키우다',
    sense: sense('v', '调大（声音）', 'to turn up'),
  }, // 소리 좀 키워 주세요.
  {
    token: '묻다',
    before: /^”?(?:在这里)?(?:是沾| is to get on)/,
    sense: sense('v', '沾上', 'to be stained with'),
  },
  { token: '물을', before: /^ (?:때|수|게|것|거[예야])/, word: '묻다', sense: sense('v', '问', 'to ask') }, // 길을 물을 때
  { token: /^묻(?:어|었|은)\S*$/, word: '묻다', sense: sense('v', '沾上', 'to be stained with') }, // 옷에 묻었어요.
  { token: /^폈\S*$/, after: /꽃[이도] (?:\S+ )?$/, word: '피다' }, // 꽃이 폈어요.
  { token: /^달래$/, before: /^ (?:주|줘|줬)/, word: '달래다' }, // 아이를 달래 줬어요.
  {
    token: /^달(?:라[고는며]|래요?|랬\S*)$/,
    word: '주다',
    sense: sense('v', '（请对方）给；帮', 'to give (me); to do for (me)'),
  }, // 물을 달라고 했어요.
  {
    token: /^(?:달(?:아|았|고|면|기|려고)\S*|단|다는)$/,
    after: /[을를에] $/,
    word: '달다',
    sense: sense('v', '挂上；装上', 'to hang; to attach'),
  }, // 이름표를 달았어요.
  { token: '안다', after: /신다[、,] ?$/ }, // 신다, 안다, 참다
  { token: '안다', word: '알다' }, // 나는 그 사람을 안다.
  { token: '잘 자요', after: /[가-힣] $/, word: '자다', sense: sense('v', '睡得好', 'to sleep well') }, // 아기가 잘 자요.
  {
    token: /^[가갔갈간갑]\S*$/,
    after: /(?:그|저|이|친구|할머니|남의|새) 집에 $/,
    word: '가다',
    sense: sense('v', '去', 'to go'),
  }, // 친구 집에 갔어요.
  {
    token: /^[가갔갈간갑]\S*$/,
    after: /(?:^|\s)(?:봄|여름|가을|겨울|방학|세월)[이도] (?:다 |벌써 |금방 )?$/,
    word: '가다',
    sense: sense('v', '（时间、季节）过去', 'to pass (of time)'),
  }, // 겨울이 가면 봄이 와요.
  { token: '내기', before: /^ 전/, word: '내다' }, // 돈을 내기 전에
  { token: '와', before: /^ (?:주|줘|줬|보|봐|봤|있)/, word: '오다' }, // 빨리 와 주세요.
  { token: '와', after: /[가-힣] $/, word: '오다' }, // 집에 와.
  { token: '오나', word: '오다' }, // 비가 오나 봐요.
  {
    token: /^되도록(?:이면)?$/,
    after: /(?:^|[^이가게잘안] )$/,
    word: '되도록',
    sense: sense('adv', '尽量', 'as far as possible'),
  }, // 되도록 일찍 오세요.
  { token: '보여', before: /^ (?:주|줄|줘|줬|드)/, word: '보여 주다' }, // 사진을 보여 주세요.
  { token: '빌려', before: /^ (?:주|준|줄|줘|줬|드[리려린릴립렸]|달[라래])/, word: '빌려주다' }, // 자전거를 빌려 드립니다.
  {
    token: /^어[두둡]\S*$/,
    after: /(?:표정|얼굴|안색|분위기|목소리)[이가은는도]? (?:(?:좀|조금|너무|많이|왜) )?$/,
    word: '어둡다',
    sense: sense('adj', '阴沉；忧郁', 'to be gloomy'),
  }, // 표정이 어두워요.
  {
    token: '인사하고',
    before: /^ (?:갈[게까래]|가[고겠야자]|떠[나났]|헤어)/,
    word: '인사하다',
    sense: sense('v', '打招呼；道别', 'to greet; to say goodbye'),
  }, // 주인한테 인사하고 갈게요.
  {
    token: /^괜찮(?:아요?|습니다|으니까?)$/,
    after: /(?:선물|봉투|영수증|빨대|잔돈|거스름돈|답례|배웅)[은는] $/,
    word: '괜찮다',
    sense: sense('adj', '不用了；没关系', 'not to be needed; to be all right'),
  }, // 봉투는 괜찮아요.
  {
    token: /^시끄[러럽]\S*$/,
    after: /(?:머릿?속|마음속?|속)[이은도] $/,
    word: '시끄럽다',
    sense: sense('adj', '（心里）乱；不平静', 'to be unsettled (of the mind)'),
  }, // 머릿속이 시끄러워요.
  {
    token: '시끄럽다',
    before: /^”(?:在这里)?[是说]心里/,
    sense: sense('adj', '（心里）乱；不平静', 'to be unsettled (of the mind)'),
  },
  { token: '줄', after: /[아어여해워와려켜] $/, word: '주다' }, // 책을 읽어 줄 사람
  { token: '줄', before: /^ (?:거[예야]|게요|것|테|수|사람|생각|선물)/, word: '주다' }, // 동생에게 줄 거예요.
  {
    token: /^(?:살게요?|살래요?|샀\S*|사(?:셨|시|기로|겠)\S*)$/,
    after: /[가-힣][이가] (?:저녁|점심|아침|밥|술|커피|맥주)[을를도] $/,
    word: '사다',
    sense: sense('v', '买；请客', 'to buy; to treat'),
  }, // 친구가 저녁을 샀어요.
  {
    token: '사는',
    after: /(?:저녁|점심|아침|밥|술|커피|맥주)[은는을를도]? $/,
    before: /^ (?:거[죠지예야]|날|걸로)/,
    word: '사다',
    sense: sense('v', '买；请客', 'to buy; to treat'),
  }, // 오늘은 커피 사는 거죠?
  { token: '살게', before: /^ (?:되|돼|됐)/, word: '살다' }, // 여기서 살게 됐어요.
  { token: BUY_OR_LIVE, after: /(?:집|곳|시골|마을|동네|도시)에서 $/, word: '살다' }, // 시골에서 삽니다.
  {
    token: /^(?:살지|사(?:는|시는|세요|신다|십니까)|산다\S*|삽니다)$/,
    after: /(?:도서관|서울|부산|제주도?|대구|한국|중국|일본|미국|외국)에서 $/,
    word: '살다',
  }, // 부산에서 삽니다.
  {
    token: BUY_OR_LIVE,
    after: /(?:아래|밑|속|숲|땅|물|바다|강)에서 $/,
    word: '살다',
    sense: sense('v', '生长；生活', 'to live; to grow'),
  }, // 나무 아래에서 사는 버섯
  { token: BUY_OR_LIVE, before: /^ (?:옷|물건|수 있는 [것거건])/, word: '사다' }, // 새로 산 옷
  { token: '산', after: /[가-힣][이가] $/, before: /^ [가-힣]/, word: '사다' }, // 남자가 산 신발
  { token: '산', before: /^ (?:게|지|신발|책|모자) /, word: '사다' }, // 제가 산 게 아니에요.
  {
    token: BUY_OR_LIVE,
    after: /(?:[을를뭘]|뭐|어제|[전주달말]에|에서|못|새로|직접|려고|[장개권병잔]까지|[장개권병잔]만) $/,
    word: '사다',
  }, // 빵을 삽니다.
  { token: BUY_OR_LIVE, after: /(?:에|혼자|같이|여기|오래|멀리|하고|랑) $/, word: '살다' }, // 혼자 삽니다.
  { token: '사는지', after: /어디(?:에서?)? $/, word: '살다' }, // 어디 사는지 몰라요.
  { token: '사는', before: /^ (?:집|곳|동네|마을|도시|나라|건물|존재|큰|것이 즐)/, word: '살다' }, // 제가 사는 집
  { token: '살', before: /^ (?:수|만)/, word: '살다' }, // 거기서 살 수 있어요.
  { token: '살', before: /^ (?:때|거|것)/, word: '사다' }, // 차 살 때 같이 가요.
  { token: '살지', before: /^ (?!말지)/, word: '살다' }, // 어디서 살지 몰라요.
  { token: '사', before: /^ ?[가갈간갑갔오올온옵왔와주줄준줘줬드먹입달놓두둬]/, word: '사다' }, // 우유 좀 사 와.
  { token: /^사자?$/, after: /[가-힣] $/, before: ENDS, word: '사다' }, // 저것도 사자.
  {
    token: /^적(?:어|고|은|다|으\S+|었\S+)$/,
    after: /(?:[을를]|(?:종이|공책|수첩|노트|메모지|카드)에) $/,
    word: '적다',
    sense: sense('v', '写；记', 'to write down'),
  }, // 이름을 적었어요.
  {
    token: '적어',
    before: /^ (?:주|줘|드|달|내|두|둬|뒀|놓|놨|보[세고니면]|봐)/,
    word: '적다',
    sense: sense('v', '写；记', 'to write down'),
  }, // 여기 적어 주세요.
  {
    token: '적어도',
    before: /^ (?:되|돼|괜찮|좋|상관)/,
    word: '적다',
    sense: sense('adj', '少', 'to be few'),
  }, // 양이 적어도 괜찮아요.
  {
    token: /^맞(?:는|아\S*|지)$/,
    after: /(?:에게|한테|에) $/,
    word: '맞다',
    sense: sense('v', '适合', 'to suit'),
  }, // 저에게 맞는 일
  {
    token: /^(?:들(?!어[가오])|드[는세셨시신실]|든)\S*$/,
    after: /마음에 (?:[가-힣]{1,2} )?$/,
    word: '마음에 들다',
  }, // 마음에 들어요.
  {
    token: /^드(?:세요|시\S*|십시오)$/,
    after: '손[을도]?',
    word: '들다',
    sense: sense('v', '举；抬起', 'to raise'),
  }, // 손을 드세요.
  {
    token: /^떨어(?:졌|지|져|질|진)\S*$/,
    after: /(?:커피|쌀|돈|우유|기름|휴지|세제|재료|설탕|소금|배터리|품절”“)[가이은는도]? ?(?:다 |거의 )?$/,
    word: '떨어지다',
    sense: sense('v', '用完；没有了', 'to run out'),
  }, // 커피가 떨어졌어요.
  {
    token: /^떨어(?:져|진)$/,
    after: /(?:에서|멀리|미터나?|킬로나?) (?:[조좀많멀]\S* )?$/,
    before: /^ (?:있|곳)/,
    word: '떨어지다',
    sense: sense('v', '隔着；离得远', 'to be away from'),
  }, // 역에서 좀 떨어져 있어요.
  { token: HOLD_OR_HEAR, after: '힘이?', word: '힘들다' }, // 힘이 들어요.
  { token: /^드(?:세요|십시오)$/, after: /(?:가방|짐|상자)[을를]? (?:좀 )?$/, word: '들다' }, // 가방을 드세요.
  { token: HOLD_OR_HEAR, after: '거꾸로|높이|번쩍', word: '들다' }, // 책을 거꾸로 들었어요.
  {
    token: /^들(?:었\S*|어서)$/,
    after: /[다라자냐]고 $/,
    word: '듣다',
    sense: sense('v', '听说', 'to hear (that …)'),
  }, // 내일 온다고 들었어요.
  { token: HOLD_OR_HEAR, after: HEARD, word: '듣다' }, // 음악을 들어요.
  { token: '들던', before: /^ (?:노래|음악|말|이야기)/, word: '듣다' }, // 자주 듣던 노래
  {
    token: HOLD_OR_HEAR,
    after: /(?:햇빛이|햇볕이|정이|단풍이|물이|잠이|감기가|철이) (?:잘|안|많이|푹|다) $/,
    word: '들다',
  }, // 햇빛이 잘 들어요.
  {
    token: /^드(?:시|신|실|셨|세)\S*$/,
    after: /나이(?:가|도|는)? (?:\S+ )?$/,
    word: '나이가 들다',
    sense: sense('v', '上年纪', 'to get older'),
  }, // 나이가 많이 드셨어요.
  {
    token: '들어',
    after: /(?:이거|그거|이것|짐|가방|상자) (?:좀 )?$/,
    before: /^ (?:주|줄|줘|줬|드)/,
    word: '들다',
  }, // 가방 좀 들어 주세요.
  { token: '들어', before: /^ 드릴/, word: '들다' }, // 제가 들어 드릴게요.
  { token: '들어', before: /^ 있/, word: '들다', sense: sense('v', '装（在里面）', 'to be inside') }, // 상자에 들어 있어요.
  {
    token: COST,
    after: /(?:돈|비용|요금|시간|\S비|값|절반|만 원)(?:[가이은는도]|이나|쯤|정도)? (?:\S+ ){0,2}$/,
    word: '들다',
    sense: sense('v', '花（钱、时间）', 'to cost; to take'),
  }, // 돈이 많이 들어요.
  {
    token: HOLD_OR_HEAR,
    after: /길을 잘못 $/,
    word: '들다',
    sense: sense('v', '走进（路）', 'to turn into'),
  }, // 길을 잘못 들었어요.
  { token: HOLD_OR_HEAR, after: /\S(?:을|를|에|이|가) $/, word: '들다' }, // 손을 들어요.
  {
    token: /^(?:타(?:서|고|면|지|요|기|는)?|탔\S*|탄|탈|탑니다)$/,
    after: /(?:고기|빵|밥|생선|음식|냄비|잎|나무|종이|피부|얼굴)[이가은는도] (?:\S+ )?$/,
    word: '타다',
    sense: sense('v', '烧焦；晒黑', 'to burn; to tan'),
  }, // 고기가 다 탔어요.
  { token: '걸어', before: /^ 잠[가갔그]/, word: '걸다' }, // 문을 걸어 잠갔어요.
  { token: /^걸려(?:서)?$/, before: /^ 넘어/, word: '걸리다', sense: sense('v', '绊到', 'to trip') }, // 돌에 걸려 넘어졌어요.
  { token: '걸려', before: /^ 있/, word: '걸리다', sense: sense('v', '挂着', 'to hang') }, // 그림이 걸려 있어요.
  {
    token: /^걸(?:어|었)\S*$/,
    after: /(?:전화|옷|말|그림|시계|목걸이)(?:을|를)? (?:(?:잘못|다시|또|먼저|못|안|직접) )?$/,
    word: '걸다',
  }, // 전화를 걸었어요.
  { token: '걸어', after: /번호.*바로 $/, word: '걸다' }, // 번호가 있네요. 바로 걸어 볼게요.
  { token: /^걸(?:어|었)\S*$/, after: /(?:벽|옷걸이|문|가게|목|방)에 $/, word: '걸다' }, // 벽에 걸었어요.
  {
    token: /^(?:써요|쓴|씁니다|썼어요|쓰고|쓰지만)$/,
    after: /(?:약|맛|커피)(?:이|가|은|는) (?:너무 |좀 )?$/,
    word: '쓰다',
    sense: sense('adj', '苦', 'to be bitter'),
  }, // 약이 너무 써요.
  {
    token: USE,
    after: /(?:우산|양산)[을도은]? (?:[가-힣]{1,2} )?$/,
    word: '쓰다',
    sense: sense('v', '打（伞）', 'to hold (an umbrella)'),
  }, // 우산을 쓰고 가요.
  {
    token: USE,
    after: /(?:안경|모자|마스크|선글라스|가면|헬멧)[을를도은는]? (?:[가-힣]{1,2} )?$/,
    word: '쓰다',
    sense: sense('v', '戴', 'to wear (on the head or face)'),
  }, // 안경을 썼어요.
  {
    token: USE,
    after: /(?:아껴|돈[을도은]?|시간[을도은]?) (?:(?:다|많이|너무|더|안|못) )*$/,
    word: '쓰다',
    sense: sense('v', '用；花（钱、时间）', 'to use; to spend'),
  }, // 돈을 아껴 써요.
  { token: BREATHE, after: /한숨[을도]? (?:\S+ )?$/, word: '쉬다', sense: sense('v', '叹（气）', 'to sigh') }, // 한숨을 쉬었어요.
  {
    token: BREATHE,
    after: /(?:^|\s)숨[을도은]? (?:\S+ ){0,2}$/,
    word: '쉬다',
    sense: sense('v', '呼吸', 'to breathe'),
  }, // 숨을 쉬어요.
  {
    token: /^(?:불러|불렀|부르|부른)\S*$/,
    after: /(?:^|[\s“])배[가는도]? (?:[가-힣]{1,2} )?$/,
    word: '부르다',
    sense: sense('adj', '饱', 'to be full'),
  }, // 배가 불러요.
  {
    token: /^묻(?:어|었|은|고|을)\S*$/,
    after: /(?:땅|흙)(?:속)?에 $/,
    word: '묻다',
    sense: sense('v', '埋', 'to bury'),
  }, // 땅에 묻었어요.
  {
    token: /^물(?:어요?|었\S*|지|면|고)$/,
    after: /(?:개|강아지|고양이|모기|뱀)[가는도이은] (?:[가-힣]{1,3} )?$/,
    word: '물다',
    sense: sense('v', '咬', 'to bite'),
  }, // 개가 물었어요.
  { token: /^(?:거네요?|거니까|거죠|건데요?|건지)$/, after: /(?<!전화를) $/, word: '거예요' }, // 선물할 거니까 포장해 주세요.
  {
    token: '가지고',
    after: /[을를] $/,
    before: /^ (?:실험|연습|요리|만[들드]|놀|장난|이야기|얘기)/,
    word: '가지다',
    sense: sense('v', '用；拿', 'with'),
  }, // 아이가 공을 가지고 놀아요.
  {
    token: /^(?:보(?:[고면지]|는|세요)|본다?|봅니다|봐요?|봤\S*)$/,
    after: /(?:(?<!\d |[십백] )쪽|방향)을 $/,
    word: '보다',
    sense: sense('v', '看；朝（着）', 'to look; to face'),
  }, // 의자가 모두 같은 쪽을 봐요.
  {
    token: /^맡(?:는|아\S*|았\S*|다)$/,
    after: /냄새를 $/,
    word: '맡다',
    sense: sense('v', '闻', 'to smell'),
  }, // 냄새를 맡아요.
  { token: '걸', before: /^ 때/, word: '걸다' }, // 전화를 걸 때
  { token: '가게', before: /^ (?:하|했|해|싸는|됐|되)/, word: '가다' }, // 집에 가게 했어요.
  {
    token: '따라',
    before: /^ (?:마시|마셔|마셨|드|주|줘)/,
    word: '따르다',
    sense: sense('v', '倒（饮料）', 'to pour'),
  }, // 물을 따라 마셔요.
  { token: '가는', before: /^ (?:막대|실|선|글씨)/, word: '가늘다', sense: sense('adj', '细', 'to be thin') },
  { token: '바르다', after: /곱고 $/, sense: sense('adj', '正直', 'to be upright') },
  {
    token: /^말(?:아\S*|았\S*)$/,
    after: /(?:^|\s)밥을 $/,
    before: /^(?!.*김밥)/,
    word: '말다',
    sense: sense('v', '（把饭）泡（在汤里）', 'to put (rice) in soup'),
  }, // 국에 밥을 말았어요.
  { token: '말아서', after: /으로 $/, word: '말다', sense: sense('v', '卷', 'to roll up') }, // 김으로 말아서 만들어요.
  {
    token: /^열(?:리는|려요|렸\S*)$/,
    after: /(?:나무|풀|가지)에(?:서)? (?:\S+ )?$/,
    word: '열리다',
    sense: sense('v', '结（果）', 'to grow (of fruit)'),
  }, // 나무에 열리는 과일
  {
    token: /^못[하한할합해했]\S*$/,
    after: /지 $/,
    word: '못하다',
    sense: sense('v', '（-지 后）不能；没能', 'cannot (after -지)'),
  }, // 가지 못했어요.
  {
    token: /^몰랐\S*$/,
    after: /[가-힣] 줄(?:은|도)? $/,
    word: '모르다',
    sense: sense('v', '没想到；不知道', 'not to have expected; not to know'),
  }, // 이렇게 추울 줄은 몰랐어요.
  {
    token: /^먹(?![이여인일혀히])\S*$/,
    after: /(?:^|\s)(?:물|술|음료수|커피)[을를도은는]? (?:안 |못 |많이 |좀 |다 )?$/,
    word: '먹다',
    sense: sense('v', '喝', 'to drink'),
  }, // 물을 먹었어요.
  {
    token: /^먹(?![이여였인일혀히])\S*$/,
    after:
      /(?:^|\s)(?:[가-힣]+)?(?<!치)약(?:을|은|도|이라도)? (?:(?:언제|너무|많이|더|안|못|꼭|또|다|매일|하루에|[한두세] [번알]|[가-힣]+하고) )*$/,
    word: '먹다',
    sense: sense('v', '吃（药）', 'to take (medicine)'),
  }, // 이 약은 언제 먹어요?
  {
    token: '먹는',
    before: /^ 약(?:[이을은도]|$|[ .?])/,
    word: '먹다',
    sense: sense('v', '吃（药）', 'to take (medicine)'),
  }, // 매일 먹는 약이 있어요.
  {
    token: /^입(?:[고은을지]|어\S*|었\S*)$/,
    after: /(?:화상|상처|부상|피해|손해)[을를도]? (?:\S+ )?$/,
    word: '입다',
    sense: sense('v', '受（伤、损失）', 'to suffer (an injury, a loss)'),
  }, // 손에 화상을 입었어요.
  {
    token: /^시원(?:하네요?|하다|합니다|해요?|했\S*)$/,
    after: /(?:국물|국|찌개|탕)[이가은는도] (?:정말 |아주 |참 |너무 )?$/,
    word: '시원하다',
    sense: sense('adj', '（汤）爽口', 'soothing (of a soup)'),
  }, // 국물이 정말 시원해요.
  {
    token: /^다[니녀녔닙닌닐]\S*$/,
    after: /(?:길|도로|골목|다리|계단)(?:으로|로) (?:\S+ )?$/,
    word: '다니다',
    sense: sense('v', '走；来往', 'to go (this way)'),
  }, // 이 길로 매일 다녀요.
  {
    token: /^맞았\S*$/,
    after: /(?:^|[.!?] )안 $/,
    word: '맞다',
    sense: sense('v', '对；被打中', 'to be right; to be hit'),
  }, // 안 맞았어요.
  {
    token: /^살게요?$/,
    after: /(?:저녁|점심|아침|밥|술|커피|차|맥주)[은는을를도]? $|(?:제가|내가) $/,
    word: '사다',
    sense: sense('v', '买；请客', 'to buy; to treat'),
  }, // 저녁은 제가 살게요.
  { token: '높이', before: /^ (?:올라|자라|날|뛰)/, sense: sense('adv', '高高地', 'high') }, // 높이 자라요.
  {
    token: /^보[내낸낼냅냈]\S*$/,
    after: /(?:^|：)잘 $|시간을 $|(?:주말|연휴|명절|방학|휴가|설)(?:을|를)? (?:잘 )?$/,
    before: /^(?!(?:고|기| 주| 드| 줘))/,
    word: '보내다',
    sense: sense('v', '度过（时间）', 'to spend (time)'),
  }, // 주말 잘 보내세요.
  {
    token: /^생(?:기다|겼\S*|긴)$/,
    after: /(?:처럼|어떻게|예쁘게|귀엽게) $/,
    word: '생기다',
    sense: sense('v', '长得（像）', 'to look (like)'),
  }, // 토끼처럼 생겼어요.
  {
    token: /^열(?:리\S*|려요|렸\S*|립\S*)$/,
    after: /(?:공원|광장|축제|대회|행사|시장|공연)(?:에서|이|가|은|는) $/,
    word: '열리다',
    sense: sense('v', '举行', 'to be held'),
  }, // 공원에서 열립니다.
  { token: '둘', before: /^ (?:수|것|거|곳|데)/, word: '두다' }, // 오래 둘 수 있어요.
  {
    token: '놓고',
    before: /^ (?:[왔온갔간]|가셨|오셨|나[왔온갔]|내[리렸린])/,
    word: '놓다',
    sense: sense('v', '放；落（là）在', 'to put; to leave behind'),
  }, // 우산을 집에 놓고 왔어요.
  {
    token: /^넣\S*$/,
    after: /안약[을은도]? (?:\S+ ){0,3}$/,
    word: '넣다',
    sense: sense('v', '滴（眼药水）', 'to put in (eye drops)'),
  }, // 안약을 하루에 세 번 넣으세요.
  {
    token: /^만(?:들|드[는세시신실]|든|듭)\S*$/,
    after: /(?:카드|학생증|신분증|회원증|통장|여권|계좌)[를을도]? (?:새로 |하나 )?$/,
    word: '만들다',
    sense: sense('v', '办（证件、卡）；做', 'to get (a card) made; to make'),
  }, // 학생증을 만들고 싶어요.
  {
    token: COME_IN,
    after:
      /(?:(?:돈|(?:^|\s)원|월급|급여|보험금|보증금|출연료|장학금)[이가은는도]? (?:(?:아직|안|벌써|다|다시|통장에) )*|보다 적게 |보냈는데,? (?:아직 )?안 )$/,
    word: '들어오다',
    sense: sense('v', '到账；进来', 'to be paid in; to come in'),
  }, // 월급이 아직 안 들어왔어요.
  {
    token: COME_IN,
    after: /(?:색|사이즈|상품|물건|제품)[이가은는도]? (?:(?:언제|아직|안|다시|새로) )*$/,
    word: '들어오다',
    sense: sense('v', '到货；进来', 'to be in stock; to come in'),
  }, // 하얀색은 언제 들어와요?
  {
    token: COME_IN,
    after: /(?:(?:^|[.!?…“] ?)잘|집에(?: 잘| 일찍| 늦게)?) $/,
    word: '들어오다',
    sense: sense('v', '回到家；进来', 'to get home; to come in'),
  }, // 잘 들어왔어요. 오늘 즐거웠어요.
  {
    token: /^닫(?!히|혀|혔|힌|힐)\S*$/,
    after: /(?:^|\s)시(?: 반)?에 $/,
    word: '닫다',
    sense: sense('v', '关门（停止营业）', 'to close (for the day)'),
  }, // 도서관은 열 시에 닫아요.
  {
    token: '달려',
    before: /^ 있/,
    word: '달리다',
    sense: sense('v', '挂着；带着', 'to be attached'),
  }, // 가격표가 달려 있어요.
  {
    token: /^달(?:려|렸|린)\S*$/,
    after: /글이 (?:\S+ ){0,2}$/,
    word: '달리다',
    sense: sense('v', '（评论）留下', 'to be posted'),
  }, // 답글이 세 개 달렸어요.
  { token: /^달았\S*$/, after: /못 $/, word: '달다', sense: sense('v', '挂上；装上', 'to hang; to attach') },
  {
    token: '돌려',
    before: /^ (?:주|줘|줬|드)/,
    word: '돌려주다',
    sense: sense('v', '还给；退还', 'to give back'),
  }, // 요금을 돌려 드립니다.
  {
    token: /^따(?:르세요|르고|라요|랐\S*|를)$/,
    after: /(?:물|술|커피|차|주스|우유|맥주)[을를] (?:\S+ ){0,2}$/,
    word: '따르다',
    sense: sense('v', '倒（饮料）', 'to pour'),
  }, // 물을 컵에 따르세요.
  {
    token: /^내(?:신|요|고|세요|는)$/,
    after: /국물은 \S+ $/,
    word: '국물을 내다',
    sense: sense('v', '熬（汤底）', 'to make (stock)'),
  }, // 국물은 뭘로 내신 거예요?
  {
    token: /^못[하한할합해했]\S*$/,
    after: /[가-힣]만 $/,
    word: '못하다',
    sense: sense('adj', '不如', 'to be not as good as'),
  },
  {
    token: /^돌(?:리|려(?![주줘줬드받])|렸|린|릴)\S*$/,
    after: /(?:떡|과자|사탕|음료수|선물|청첩장|전단지)[을를] (?:\S+ ){0,5}$/,
    word: '돌리다',
    sense: sense('v', '分发', 'to hand round'),
  }, // 이웃들에게 떡을 돌렸어요.
  {
    token: /^막(?:히|혀|혔|힌|힐|힙)\S*$/,
    after: /(?:코|귀|하수구|변기|싱크대|배수구|기)[가이는은도] (?:\S+ )?$/,
    word: '막히다',
    sense: BLOCKED,
  }, // 코가 막혔어요.
  { token: '막혀', before: /^ 있/, word: '막히다', sense: BLOCKED }, // 길이 막혀 있어요.
  { token: '쓰여', before: /^ 있/, word: '쓰이다', sense: sense('v', '写着', 'to be written') }, // 문에 이름이 쓰여 있어요.
  {
    token: /^다(?:니|녀|녔|닌|닐|닙)\S*$/,
    after: /(?:^|\s)(?:차|차량|배|버스|기차|비행기|트럭|지하철|열차|전철)[가이는은도] (?:\S+ )?$/,
    word: '다니다',
    sense: sense('v', '（车、船）通行；开', 'to run (of cars and ships)'),
  }, // 태풍 때문에 배가 안 다녀요.
  {
    token: /^내(?:려|린|렸)\S*$/,
    before: /^ 눈(?:[에은이을]|$)/,
    word: '내리다',
    sense: sense('v', '下（雪）', 'to fall (of snow)'),
  }, // 밤새 내린 눈
  {
    token: '내려',
    after: /(?:것|거|짐|가방|상자|박스)[을를]? (?:좀 )?$/,
    before: /^ (?:주|줘|드|놓)/,
    word: '내리다',
    sense: sense('v', '拿下来；放下', 'to take down'),
  }, // 저것 좀 내려 주세요.
  {
    token: /^(?:오|온|올|옵|와|왔)\S*$/,
    after: /첫눈[이은도]? (?:\S+ )?$/,
    word: '눈이 오다',
  }, // 어제 첫눈이 왔어요.
  {
    token: /^(?:오|올|옵|와|왔)\S*$/,
    after: /잠[이은도] 더 안 $/,
    word: '오다',
    sense: sense('v', '（睡意）来，困', 'to come (of sleep)'),
  }, // 잠이 더 안 와요.
  {
    token: /^들어(?:가|갑|갔|간|갈)\S*$/,
    after: /(?:국|찌개|김밥|음식|요리|빵|과자|떡국|샐러드)에[는도]? (?:\S+ )+$/,
    word: '들어가다',
    sense: sense('v', '（食物里）放有', 'to be in (a dish)'),
  }, // 이 국에는 고기가 들어가요.
  {
    token: /^받(?!침)\S*$/,
    after: /전화(?:해도|했는데|했지만|했더니|하면) (?:[가-힣]{1,3} )?(?:안|못) $/,
    word: '받다',
    sense: sense('v', '接（电话）', 'to answer (the phone)'),
  }, // 전화해도 안 받아요.
  {
    token: /^받(?!침)\S*$/,
    after:
      /(?:(?:검진|진료|상담|교육|마사지|화장|훈련)[을를도]? (?:\S+ ){0,2}|(?:검사|치료|수술)[을를도]? (?:\S+ ){1,2})$/,
    word: '받다',
    sense: sense('v', '接受（检查、治疗等）', 'to have (an examination, a treatment)'),
  }, // 올해 검진을 아직 안 받았어요.
  {
    token: /^받(?!침)\S*$/,
    after:
      /(?:(?:^|\s)(?:돈|현금)|요금|입장료|수수료|신청|예약|주문)(?:[은는을를도]|:)? (?:(?:\S+[관교월] )?\S+(?:로만?|에서만?|까지|부터) )*(?:안 |못 |더 |많이 )?$/,
    word: '받다',
    sense: sense('v', '收（钱）；受理', 'to take (money, applications)'),
  }, // 신청은 인터넷으로만 받아요.
  {
    token: /^고[치친칠칩쳐쳤]\S*$/,
    after: /화장을 (?:좀 )?$/,
    word: '고치다',
    sense: sense('v', '补（妆）', 'to touch up (make-up)'),
  }, // 화장을 고쳤어요.
  {
    token: /^(?:빼|뺄|뺐)\S*$/,
    after: /(?:^|\s)차[를는도]? (?:지금 |바로 |빨리 |좀 )+$/,
    word: '빼다',
    sense: sense('v', '挪（车）', 'to move (a car)'),
  }, // 차를 지금 뺄게요.
  { token: '달다', before: /^”是挂/, sense: sense('v', '挂上；装上', 'to hang; to attach') },
  { token: '적다', before: /^”是写/, sense: sense('v', '写；记', 'to write down') },
  { token: '들다', before: /^”在这里是装/, sense: sense('v', '装（在里面）', 'to be inside') },
  {
    token: /^(?:서(?:요|는|서|면|지|고)?|선|설|섭니다|섰\S*)$/,
    after: /(?:차|트럭|버스|택시|지하철|엘리베이터)[가이는은] (?:\S+ ){0,2}$/,
    word: '서다',
    sense: sense('v', '停（下）', 'to stop'),
  }, // 트럭이 앞에 설 수 있어요.
  { token: '보내다', before: /^”(?:在这里)?是过/, sense: sense('v', '度过（时间）', 'to spend (time)') },
  { token: '울다', after: /叫(?:声)?用“$/, sense: sense('v', '（鸟、猫）叫', 'to sing; to miaow') },
  { token: '입', before: /^- /, word: '입다' },
  { token: '먹이', before: /^- /, word: '먹이다' },
  { token: '집을', before: /^ (?:때|수|거|것)/, word: '집다', sense: sense('v', '夹；拿起', 'to pick up') }, // 반찬을 집을 때
  { token: '낫다', before: /^”是病好/, sense: RECOVER },
  { token: /^(?:나으세요|나으셨\S*|낫기를)$/, word: '낫다', sense: RECOVER }, // 빨리 나으세요.
  {
    token: /^(?:나아|나았|낫[게고는지])\S*$/,
    after: /(?:감기가 다|금방|다|쉬어야|병을|병이|감기가|病好了：) ?$/,
    word: '낫다',
    sense: RECOVER,
  }, // 감기가 다 나았어요.
  {
    token: /^말랐\S*$/,
    after: /(?:요즘 많이|지금보다 훨씬|키가 크고|사람은|씨는) $/,
    word: '마르다',
    sense: sense('v', '瘦', 'to be thin'),
  }, // 요즘 많이 말랐네요.
  {
    token: '든',
    after: /(?:[이에]|들어) $/,
    before: /^ (?:컵|것|병|상자|가방)/,
    word: '들다',
    sense: sense('v', '装（在里面）', 'to be inside'),
  }, // 병에 든 것
  { token: '들다', before: /^”是进| (?:is )?“?to (?:go|come) in/, sense: sense('v', '进去', 'to go in') },
  {
    token: /^떠요$/,
    after: /(?:장갑을|목도리를|스웨터를|뭘|풀고 다시) $/,
    word: '뜨다',
    sense: sense('v', '织', 'to knit'),
  }, // 장갑을 떠요.
  {
    token: /^걷[고어으]\S*$/,
    after: /(?:바지|소매)를 $/,
    word: '걷다',
    sense: sense('v', '卷起', 'to roll up'),
  }, // 바지를 걷고 물에 들어갔어요.
  {
    token: /^찍\S*$/,
    after: /(?:바코드|코드|카드)[를도]? (?:[한두세] 번 |다시 |먼저 |잘못 )?$/,
    word: '찍다',
    sense: sense('v', '扫（码）；刷（卡）', 'to scan'),
  }, // 바코드를 두 번 찍었어요.
  { token: /^찍\S*$/, after: /(?:간장|소스|소금|케첩)에 $/, word: '찍다', sense: DIP }, // 간장에 찍어 드세요.
  { token: '찍어', before: /^ 먹/, word: '찍다', sense: DIP },
  { token: '타는', after: /(?:빨갛게|불에) $/, word: '타다', sense: sense('v', '燃烧', 'to burn') },
  { token: '싸는', before: /^ 것/, word: '싸다', sense: sense('v', '包；收拾', 'to wrap; to pack') },
  { token: '오른', after: /(?:^|[^가-힣\s] ?)$/, sense: sense('det', '右', 'right') },
  {
    token: '쓰다',
    after: /(?:戴|帽子|眼镜|glasses|\bhats?\b|\bcaps?\b)[^。；.;]{0,16}$/i,
    sense: sense('v', '戴', 'to wear (on the head or face)'),
  },
  {
    token: '쓰다',
    after: /(?:打伞|umbrella)[^。；.;]{0,16}$/i,
    sense: sense('v', '打（伞）', 'to hold (an umbrella)'),
  },
  { token: '쓰다', after: /(?:苦|bitter)[^。；.;]{0,8}$/i, sense: sense('adj', '苦', 'to be bitter') },
  {
    token: /^쓰는$/,
    after: /(?:머리|눈|얼굴)에 $/,
    word: '쓰다',
    sense: sense('v', '戴', 'to wear (on the head or face)'),
  },
  { token: '쓴', after: /입거나 $/, word: '쓰다', sense: sense('v', '戴', 'to wear (on the head or face)') },
  { token: '세다', before: /^”?(?:的“|是力气| is strong)/, sense: sense('adj', '强；大', 'to be strong') },
  { token: '세다', after: /(?:자존심이 |或“)$/, sense: sense('adj', '强；大', 'to be strong') },
  { token: /^세게$/, word: '세다', sense: sense('adj', '（强）用力地', 'hard; strongly') }, // 문을 세게 닫았어요.
  {
    token: /^(?:세|셉|센|셌)\S*$/,
    after: /(?:바람|힘|물살|파도|고집)[가이은는도]? (?:\S+ )?$/,
    word: '세다',
    sense: sense('adj', '强；大', 'to be strong'),
  }, // 바람이 세요.
  {
    token: /^(?:싸|쌌)\S*$/,
    after: /(?:짐|도시락|김밥|가방)[을를]? (?:다 |또 |직접 |빨리 )?$/,
    word: '싸다',
    sense: sense('v', '包；收拾', 'to wrap; to pack'),
  }, // 짐을 쌌어요.
  {
    token: '싸',
    before: /^ (?:주|줘|드|가|놓|먹)/,
    word: '싸다',
    sense: sense('v', '包；收拾', 'to wrap; to pack'),
  }, // 남은 음식을 싸 주세요.
  { token: '쌀', before: /^ (?:것|거|수|텐데|때|리)/, word: '싸다' }, // 시장이 더 쌀 것 같아요.
  { token: '열', before: /^ (?:수|것|거|때)/, word: '열다' }, // 문을 열 수 없어요.
  { token: '길', before: /^ (?:수|것|거|텐데|때)/, word: '길다' }, // 줄이 길 것 같아요.
  { token: '팔', before: /^ (?:수|것|거|때|물건|생각)/, word: '팔다' }, // 팔 물건이 많아요.
  { token: '잘', before: /^ (?:수 |때|거[예야]|것 같|시간)/, word: '자다' }, // 이제 잘 시간이에요.
  { token: '빈', word: '비다' }, // 빈 방이 있어요.
  { token: '자라고', before: /^ [하했]/, word: '자다' }, // 일찍 자라고 했어요.
  { token: '그리고', after: /[을를] $/, word: '그리다' }, // 꽃을 그리고 왔어요.
  { token: '그리고', before: /^ 있/, word: '그리다' }, // 지금 그리고 있어요.
  { token: /^마(?:시고|시기|시라\S*|시지)$/, after: /지 $/, word: '말다' }, // 걱정하지 마시고 쉬세요.
  {
    token: '피해',
    before: /^ (?:주[세십시]|다니|가)/,
    word: '피하다',
    sense: sense('v', '避开', 'to avoid'),
  }, // 차를 피해 주세요.
  {
    token: /^그(?:런데요?|래요?|러는데요?|랬\S*)$/,
    after: /(?<!기|에)서 $/,
    word: '그렇다',
    sense: sense('adj', '（因为……）才这样', 'it is (because …)'),
  }, // 추워서 그런데
  {
    token: '오래요',
    after: '빨리|일찍|다시|같이|얼른',
    word: '오다',
    sense: sense('v', '（转告）叫……来', '(somebody says) to come'),
  }, // 언니가 빨리 오래요.
  {
    token: /^대(?:요|고|면|는|지)$/,
    after: /핑계[를만도는]? $/,
    word: '대다',
    sense: sense('v', '找（借口）', 'to make (an excuse)'),
  }, // 또 핑계를 대요?
  {
    token: /^터[지진질집져졌]\S*$/,
    after: /(?:전화|휴대폰|핸드폰|와이파이|인터넷|데이터|신호)[가이는은도]? (?:잘 )?(?:안 )?$/,
    word: '터지다',
    sense: sense('v', '有信号；连得上', 'to have a signal'),
  }, // 여기는 전화가 안 터져요.
  {
    token: /^보[내낸낼냅냈]\S*$/,
    after: /(?:^|\s)그냥 $/,
    word: '보내다',
    sense: sense('v', '让……走；发（消息）', 'to let go; to send'),
  }, // 손님을 그냥 보내면 섭섭해요.
  { token: '나오다', before: /^”在餐馆里/, sense: SERVED },
  {
    token: /^나[오온올옵와왔]\S*$/,
    after:
      /(?:음식|요리|커피|음료수?|주스|고기|새우|밥|국수|라면|피자|치킨|찌개|케이크|단계)[이가은는도]? (?:(?:안|아직|더|다시|지금|벌써|언제|내일|빨리|늦게|다) )*$/,
    word: '나오다',
    sense: SERVED,
  }, // 음식이 아직 안 나왔어요.
  {
    token: /^나왔\S*$/,
    after: /(?:^|[.!?…“] ?|(?:더|다|정말|아주) )잘 $|제일 못 $/,
    word: '나오다',
    sense: sense('v', '（照片、画）照得；画得', 'to come out (of a picture)'),
  }, // 둘 다 잘 나왔어요.
  {
    token: /^(?:오|올|와|왔|온)\S*$/,
    after: /(?:갔다가?|다녀) $/,
    word: '오다',
    sense: sense('v', '回来', 'to come back'),
  }, // 은행에 갔다 올게요.
  {
    token: /^줄(?:이|여|였|인|일)\S*$/,
    after: /(?:소리|볼륨|음량)[를을도]? (?:\S+ )?$/,
    word: '줄이다',
    sense: sense('v', '调小（声音）', 'to turn down'),
  }, // 소리를 조금만 줄여 주세요.
  {
    token: '얻어',
    before: /^ (?:타|탔|탈|먹|마[시셔셨])/,
    word: '얻다',
    sense: sense('v', '（让别人请客、捎带）白得', 'to get for free'),
  }, // 친구 차를 얻어 타요.
  {
    token: /^얻\S*$/,
    after: /(?:^|\s)(?:방|집|원룸|사무실)[을를도]? (?:\S+ )?$/,
    word: '얻다',
    sense: sense('v', '租到（房子）', 'to find (a place to rent)'),
  }, // 방을 얻었어요.
  {
    token: /^(?:듣[는고지기다]\S*|들(?:어|었|으|을|은)\S*)$/,
    after: /(?:수업|강의)[을은는도]? (?:\S+ ){1,2}$/,
    word: '듣다',
    sense: sense('v', '听（课）；上（课）', 'to listen; to take (a class)'),
  }, // 수업을 친구가 대신 들어요.
  {
    token: /^나[오온올옵와왔]\S*$/,
    after:
      /(?:(?:가스|수도|전기|난방|관리|전화|통신|택시|병원|수리|치료)비|요금|세금|과태료|벌금)[이가은는도]? (?:\S+ ){0,2}$|(?:두|세|네|몇) 배나 $|费用出来多少，说“$/,
    word: '나오다',
    sense: sense('v', '（费用）算下来有', 'to come to (of a bill)'),
  }, // 가스비가 많이 나와요.
  {
    token: /^(?:나(?:요|는|면|고|서|지|자|니까)?|났\S*|난|날|납니다)$/,
    after: /\S소리[가도는]? (?:\S+ )?$/,
    word: '나다',
    sense: sense('v', '有（声音）', 'to be heard'),
  }, // 발소리가 나요.
  {
    token: /^(?:해요?|하자|합시다|할[까래]요?|했\S*)$/,
    after: /(?:^|\s)친구 $/,
    word: '하다',
    sense: sense('v', '做（朋友）', 'to be (friends)'),
  }, // 우리 친구 해요.
  {
    token: '열려',
    before: /^ 있/,
    word: '열리다',
    sense: sense('v', '开着', 'to be open'),
  }, // 문이 열려 있어요.
  {
    token: '잘해',
    before: /^ (?:주|줘|줬|준|줄)/,
    word: '잘하다',
    sense: sense('v', '对……好', 'to be good to'),
  }, // 그동안 잘해 주셔서 감사해요.
  {
    token: LOWER,
    after: /(?:가격|값|요금|월세|보증금|온도|볼륨)[을를도은는]? (?:\S+ ){0,2}$|조금만 (?:더 )?$/,
    word: '내리다',
    sense: sense('v', '降低；放下', 'to lower; to put down'),
  }, // 가격을 내렸어요.
  {
    token: LOWER,
    after:
      /(?:(?<!(?:버스|택시|기차|지하철|차|커피|결론|결정))[을를]|(?:[이그저][것거]|사진|영상|글)[은는도]?) (?:좀 |조금 |다 |살짝 )?$/,
    word: '내리다',
    sense: sense('v', '放下；拿下来；撤下', 'to put down; to take down'),
  }, // 이 사진은 좀 내려 주세요.
  {
    token: '내리다',
    before: /^”(?:。|\.)?$/,
    after: /撤下来是“$|down is “$/,
    sense: sense('v', '撤下；拿下来', 'to take down'),
  },
  {
    token: /^들(?:려(?![주줬드])|[리렸린릴립])\S*$/,
    after: /(?:[그이저]렇게|[가-힣]로) $/,
    word: '들리다',
    sense: sense('v', '听起来', 'to sound'),
  }, // 그렇게 들렸다면 미안해요.
  { token: /^그러네요?$/, word: '그렇다' }, // 정말 그러네요.
  {
    token: /^그랬\S*$/,
    after: /걸 $/,
    word: '그렇다',
    sense: sense('v', '（-ㄹ 걸 그랬다）要是……就好了', '(-ㄹ 걸 그랬다) I should have'),
  }, // 우산을 가져올 걸 그랬어요.
  {
    token: /^왔\S*$/,
    after: /(?:^|거의 |이제 )다 $/,
    word: '오다',
    sense: sense('v', '到；来', 'to be there; to come'),
  }, // 거의 다 왔어요.
  {
    token: /^(?:오[는게고면지]|온|올|와(?:요|서)?|왔\S*)$/,
    after: /(?:무릎|어깨|허리|발목|가슴|턱|팔꿈치)까지 $/,
    word: '오다',
    sense: sense('v', '到（长度、高度）', 'to reach (down or up to)'),
  }, // 무릎까지 오는 치마
  { token: '잡지', before: /^ (?:마|말|못|않)/, word: '잡다' }, // 손을 잡지 마세요.
  { token: '풀', before: /^ (?:수|것|거|때)/, word: '풀다' }, // 문제를 풀 수 있어요.
  { token: /^적으(?:세요|시\S*)$/, word: '적다', sense: sense('v', '写；记', 'to write down') }, // 여기에 적으세요.
  { token: '그런가', word: '그렇다' }, // 정말 그런가 봐요.
  {
    token: /^(?:크|커|컸|큰|클|큽)\S*$/,
    after: /키[가는도]? (?:[가-힣]{1,3} )?$/,
    word: '크다',
    sense: sense('adj', '（个子）高', 'to be tall'),
  }, // 키가 커요.
  {
    token: /^(?:크[다고네]|커[요서]?|컸)\S*$/,
    after:
      /(?:[나저너형빠]|누나|언니|동생|아들|딸|엄마|아버지|어머니|남편|친구|씨)[은는이가]? (?:\S+보다|제일|훨씬|더)(?: 훨씬| 더)? $/,
    word: '크다',
    sense: sense('adj', '（个子）高', 'to be tall'),
  }, // 형은 저보다 커요.
  {
    token: /^작\S*$/,
    after: /키[가는도]? (?:[가-힣]{1,3} )?$/,
    word: '작다',
    sense: sense('adj', '（个子）矮', 'to be short'),
  }, // 키가 작아요.
  {
    token: /^많\S*$/,
    after: /(?:나이|연세)[가도]? (?:좀 |더 )?$/,
    word: '많다',
    sense: sense('adj', '（年纪）大', 'to be old (of age)'),
  }, // 연세가 많으세요.
  { token: /^(?:크|커|컸|큰|클|큽)\S*$/, after: OF_SOUND, word: '크다', sense: LOUD }, // 목소리가 커요.
  {
    token: '크게',
    after: /숨[을도]? $/,
    word: '크다',
    sense: sense('adv', '深深地', 'deeply'),
  }, // 숨을 크게 쉬세요.
  { token: '크게', before: SPEAK, word: '크다', sense: sense('adv', '大声地', 'loudly') }, // 크게 말하세요.
  { token: '크게', word: '크다', sense: sense('adv', '大；大大地', 'big, wide; greatly') }, // 글씨를 크게 쓰세요.
  { token: /^작(?!년|가|품|업|성|곡)\S*$/, after: OF_SOUND, word: '작다', sense: QUIET }, // 소리가 작아요.
  { token: '작게', before: SPEAK, word: '작다', sense: sense('adv', '小声地', 'in a low voice') }, // 작게 말하세요.
  { token: '작게', before: /^”是小声/, word: '작다', sense: sense('adv', '小声地', 'in a low voice') },
  {
    token: /^알겠(?:습니다|어요?)$/,
    after: /(?:^|[.,!?“] ?)$/,
    before: /^[.,!]/,
    word: '알다',
    sense: sense('v', '明白了；好的', 'I see; all right'),
  }, // 네, 알겠습니다.
  {
    token: /^바[꾸꿀꿔꿨]\S*$/,
    after:
      /(?:(?:엄마|아빠|어머니|아버지|할머니|할아버지|언니|누나|오빠|형)[를을]? (?:좀 )?|^잠[깐시]만요, )$/,
    before: /^ (?:주|줄|줘|줬|드)/,
    word: '바꾸다',
    sense: sense('v', '（电话）换人接', 'to put (somebody) on the phone'),
  }, // 엄마 좀 바꿔 주세요.
  {
    token: '바꿔',
    after: /(?:전화|통화|엄마|아빠|어머니|아버지)\S* .*$/,
    before: /^ 줄 사람/,
    word: '바꾸다',
    sense: sense('v', '（电话）换人接', 'to put (somebody) on the phone'),
  }, // 어머니가 안 계셔서 바꿔 줄 사람이 없었어요.
  {
    token: /^부탁(?:드립니다|드려요|드리겠습니다|합니다|해요)$/,
    after: /(?:^|[.,!?“] ?|앞으로도? )잘 $/,
    sense: sense('v', '（잘 부탁드립니다）请多关照', '(잘 부탁드립니다) I count on your kindness'),
  }, // 처음 뵙겠습니다. 잘 부탁드립니다.
];
