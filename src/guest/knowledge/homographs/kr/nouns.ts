/*
 * Settles Korean nouns that share their letters with another noun or with a form of a verb, mostly
 * by the verb that follows: 배 is a stomach before 고프다, a pear before 먹다 and a ship before 타다. noun
 * and counter supply token patterns, while other rules spell out the particles they accept. The
 * first rule that fits counts, so a narrow rule must precede a wide one: 비는 after 소원을 is 빌다, and
 * the next rule takes any other 비는 as 비. kr.ts lists these before the verbs, so a noun rule
 * without context also hides later verb rules for the same token.
 */
import { type Homograph, sense } from '../homograph';
import { counter, noun } from './withParticles';

/** What follows 이 when it means teeth. */
const OF_TEETH = /^ (?:\S+ )?(?:묻[어었은]|아[프파픈팠]|닦|빠|빼|뺐|썩|뽑|시[리려])/;

/**
 * Otherwise 반 may be “half”, so a sign is needed: a word such as 우리 or 옆 before it, or a verb of
 * changing or moving after 반을. Bare 반 must also be followed by a space, and not by 정도 or a form of
 * 나누다, to divide: 우리 반 학생 fits, 다른 반 나눠 does not. With a particle, the word before it is enough,
 * so 우리 반을 나눠 still means the class.
 */
const CLASS = sense('n', '班', 'class (at school)');
/**
 * The phrase is two tokens, and either may be asked about, so there is a rule for each half, and
 * both give the meaning of the whole. The one for 전화 lets particles through but keeps out 하, 해, 했
 * and 번 behind it: 휴대 전화를 fits, while 전화했어요 and 전화번호 are left to other rules. 여자 친구 is handled in
 * the same two halves, but there word names the whole phrase instead.
 */
const MOBILE = sense('n', '（휴대 전화）手机', '(휴대 전화) cell phone');
/**
 * 생각 is also an idea or an intention. 고향 생각이 나요 fits because 고향 stands before it and 나 after it.
 * With 안 or 못 before 나다 nearly any word may precede, as in 이름이 생각이 안 나요, but 좋은, 새로운 and similar
 * words are kept out, since 좋은 생각이 안 나요 is about an idea. The rule for intention stands higher and
 * must stay there: 갈 생각도 안 나요 fits both, and the earlier one decides.
 */
const THOUGHT_OF = sense('n', '想念；想起', 'thought (of somebody or something)');

/** Nouns that sound alike, and nouns that look like a form of a verb. */
export const NOUNS: Homograph[] = [
  { token: '여자', before: /^ 친구(?!들)/, word: '여자 친구' }, // 여자 친구가 왔어요.
  { token: /^친구(?!들)/, after: /(?:^|[^가-힣])여자 $/, word: '여자 친구' },
  { token: '남자', before: /^ 친구(?!들)/, word: '남자 친구' },
  { token: /^친구(?!들)/, after: /(?:^|[^가-힣])남자 $/, word: '남자 친구' },
  {
    token: /^해[가는도]$/,
    before: /^ (?:(?:많이|더|아주|너무|점점) )?(?:짧|길)/,
    word: '해',
    sense: sense('n', '白天（的时间）', 'the day, its daylight'),
  }, // 겨울에는 해가 짧아요.
  {
    token: /^머리[가도]$/,
    after: /(?:^|[^가-힣\s] ?|(?:[저나너형씨]|[가-힣]{2})[은는이가] )$/,
    before: /^ (?:(?:아주|정말|참) )?(?:좋|나[쁘빠])/,
    word: '머리',
    sense: sense('n', '脑子；头脑', 'brains; mind'),
  }, // 동생은 머리가 좋아요.
  {
    token: /^뜻[은이으]\S*$/,
    after: /(?:나쁜|좋은|다른) $/,
    before: /^(?! (?:단어|말|글))/,
    word: '뜻',
    sense: sense('n', '用意；意思', 'intention; meaning'),
  }, // 나쁜 뜻은 아니었어요.
  {
    token: '잘 먹겠습니다',
    after: /(?:하고|이?랑|집에서|맛있게) $/,
    sense: sense('phrase', '（收到吃的时）我会好好吃的', 'I’ll enjoy it (on being given food)'),
  }, // 감사합니다. 가족들하고 잘 먹겠습니다.
  {
    token: '인사도',
    before: /^ (?:없이|안 하고|못 하고) (?:\S+ )?(?:[가간갔]|떠|나[가갔]|헤어)/,
    word: '인사',
    sense: sense('n', '招呼；道别', 'a word of greeting; a goodbye'),
  }, // 인사도 없이 갔어요.
  {
    token: '하나',
    before: /^ (?:치과|내과|안과|병원|의원|약국)(?![가-힣])/,
    sense: sense('n', 'Hana（名称）', 'Hana (a name)'),
  }, // 하나 치과
  { token: '절', after: /“$/, before: /^”/, sense: sense('n', '磕头礼；寺庙', 'deep bow; temple') },
  {
    token: /^절(?:에|에서|에서의|은|이)$/,
    word: '절',
    sense: sense('n', '磕头礼；寺庙', 'deep bow; temple'),
  },

  { token: '탈', after: /(?:^|[^가-힣\s] ?)$/, before: /^(?! ?[가-힣])/, sense: sense('n', '面具', 'mask') },
  { token: '반', after: /(?:우리|같은|옆|다른|무슨|몇) $/, before: /^ (?!나[누눠눴]|정도)/, sense: CLASS },
  {
    token: /^반(?:이|을|은|도|에|에서|에는|으로|의)$/,
    after: /(?:우리|같은|옆|다른|요일|초급|중급|고급) $/,
    word: '반',
    sense: CLASS,
  },
  { token: '반을', before: /^ (?:바꾸|바꿔|바꿨|옮기|옮겨|옮겼)/, word: '반', sense: CLASS },
  { token: '차', before: /^ (?:[한두세] 잔|드|마)/, sense: sense('n', '茶', 'tea') },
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
    token: /^주[는도]$/,
    after: /(?:이번|다음|지난|첫|매|몇) $/,
    word: '주',
    sense: sense('n', '周；星期', 'week'),
  }, // 이번 주는 바빠요.
  { token: '차는', after: /[을를] $/, word: '차다' },
  { token: '차는', word: '차' },
  { token: /^차(?:들|에서)/, word: '차', sense: sense('n', '车；汽车', 'car') },
  { token: '살', after: /의 $/, sense: sense('n', '肉', 'flesh') },
  { token: '심을', after: /검은 $/, word: '심', sense: sense('n', '芯', 'lead (of a pencil)') },
  { token: '실을', before: /^ (?:잡|감|풀|꿰|뽑|끊|사|샀)/, word: '실', sense: sense('n', '线', 'thread') },
  {
    token: '씨는',
    before: /^ (?:\S+ )?(?:흔|드물|많)/,
    word: '씨',
    sense: sense('n', '姓（……的人）', 'the surname'),
  }, // 한국에서 김 씨는 흔해요.
  { token: '해를', before: /^ 세는/, word: '해', sense: sense('n', '年', 'year') },
  {
    token: /^자리/,
    after: /(?:번호|차량|생년월일)[는은가]? (?:[한두세네몇]|\S*[섯곱덟홉열]|\d+) $/,
    word: '자리',
    sense: sense('count', '位（数）', 'digit'),
  }, // 비밀번호 네 자리를 누르세요.
  { token: '자리', after: /“네 $/, before: /^”/, sense: sense('count', '位（数）', 'digit') },
  { token: /^살[을이]$/, word: '살', sense: sense('n', '肉；体重', 'flesh; weight') },
  { token: /^사기[를가]$/, after: /(?:^|[^을를]) $|^$/, word: '사기', sense: sense('n', '诈骗', 'fraud') },
  { token: noun('이'), before: OF_TEETH, word: '이', sense: sense('n', '牙齿', 'tooth') },
  {
    token: '일',
    after: /[한은는운던쁜큰른] $/,
    before: /^ (?:[한두세네몇] 가지|중|때문|하나)/,
    sense: sense('n', '事；工作', 'matter, thing; work'),
  }, // 중요한 일 세 가지
  { token: '휴대', before: /^ 전화/, sense: MOBILE },
  { token: /^전화(?!하|해|했|번)/, after: '휴대', word: '전화', sense: MOBILE }, // 휴대 전화를 샀어요.
  {
    token: /^약(?:을|이|은)?$/,
    before: /^ (?:냄새|.*(?:머릿결|머리카락|염색|파마)|너무 오래 [두둔뒀])/,
    word: '약',
    sense: sense('n', '药；药水', 'medicine; lotion'),
  }, // 약을 자주 쓰면 머릿결이 상해요.
  { token: '일하고', word: '일하다' },
  { token: noun('일'), word: '일', sense: sense('n', '事；工作', 'matter, thing; work') },
  {
    token: /^일(?:이라도)?$/,
    after: '무슨|아무|별',
    word: '일',
    sense: sense('n', '事；工作', 'matter, thing; work'),
  }, // 무슨 일 있어요?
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
  { token: '팔', before: /^ (?:끝|아래|위|안쪽|힘)/, sense: sense('n', '胳膊', 'arm') },
  { token: /^팔(?:이|을|은|도|에|에는|로)$/, word: '팔', sense: sense('n', '胳膊', 'arm') },
  {
    token: /^김(?:이|을|은|도|으로|하고|만|이에요|이었\S*)$/,
    word: '김',
    sense: sense('n', '海苔', 'dried seaweed'),
  },
  { token: '김에', after: /밥을 $/, word: '김', sense: sense('n', '海苔', 'dried seaweed') },
  { token: '알', after: /(?:낳은|새의|닭의) $/, sense: sense('n', '蛋', 'egg') },
  {
    token: /^점[이도은을]$/,
    after: /(?:옆|얼굴|코|입술|손|목|작아지고)(?:에)? $/,
    word: '점',
    sense: sense('n', '痣', 'mole (on the skin)'),
  },
  { token: /^점도$/, before: /^ 없어졌/, word: '점', sense: sense('n', '痣', 'mole (on the skin)') },
  {
    token: '이상이',
    before: /^ (?:있|없|생[겼기길])/,
    word: '이상',
    sense: sense('n', '异常；毛病', 'something wrong'),
  },
  { token: '보고', after: /실수 $/, sense: sense('n', '报告', 'report') },
  { token: /^천(?:이|을|은|으로)$/, word: '천', sense: sense('n', '布', 'cloth') },
  { token: '못', after: /钉“$/, sense: sense('n', '钉子', 'nail') },
  { token: '해', after: /一年也叫“$/, sense: sense('n', '年', 'year') },
  { token: /^못[을이]$/, word: '못', sense: sense('n', '钉子', 'nail') },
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
  { token: '길이', after: /(?:바지|머리|치마|소매|옷|줄|의) $/, sense: sense('n', '长度', 'length') },
  { token: '길이', after: /^$/, before: /^$/, sense: sense('n', '长度', 'length') },
  { token: '월', after: /(?:^|[^\d])$/, before: /^ ?~/, sense: sense('n', '星期一', 'Monday') },
  { token: /^길이(?:에요|었\S+|라\S+)?$/, word: '길' },
  {
    token: /^안에(?:는|만|도)?$/,
    after:
      /(?:시간|개월|주일|오늘|하루|이틀|[사나]흘|며칠|올해|기간|(?:^|\s)(?:분|초|일|주|달|년)|\d ?[분일주년]) $/,
    word: '안',
    sense: sense('n', '……以内', 'within'),
  }, // 한 시간 안에 끝나요.
  { token: /^안(?:에|으로|이$)/, word: '안', sense: sense('n', '里面', 'inside') },
  {
    token: '안을',
    after: /[^을를] $/,
    before: /^ (?!때|수|거|것)/,
    word: '안',
    sense: sense('n', '里面', 'inside'),
  },
  { token: '가지를', before: /^ (?:먹|볶|썰|튀)/, word: '가지', sense: sense('n', '茄子', 'eggplant') },
  { token: '물은', word: '물' },
  {
    token: '봄이',
    before: /^ (?:잎|엄마|언니|누나|목소리|얼굴)[이가은는]/,
    sense: sense('n', '小春（名字）', 'Bomi (a name)'),
  }, // 봄이 엄마는 의사예요.
  { token: /^비(?:는|세요)$/, after: /(?:소원|복|행운)[을를]? $/, word: '빌다' },
  { token: '비는', word: '비' },
  {
    token: /^생각(?:이(?:에요|다|야|었\S*|고|지만)|입니다|이?[ㄴ인]데\S*|은|도)$/,
    after: /(?:[할갈올쉴볼살될쓸팔탈둘줄들릴]|[먹읽받씻벗입찾앉닫넣있없]을) $/,
    word: '생각',
    sense: sense('n', '打算', 'intention'),
  }, // 내일은 쉴 생각이에요.
  { token: '생각이다', before: /^”是打算/, word: '생각', sense: sense('n', '打算', 'intention') },
  {
    token: /^생각이?$/,
    after: /(?:[네내]|고향|집|엄마|가족|친구|옛날) $/,
    before: /^(?:[,.!]|$| (?:나|났|난|날|많이))/,
    word: '생각',
    sense: THOUGHT_OF,
  }, // 고향 생각이 나요.
  {
    token: /^생각[이도]?$/,
    after: /(?:^|[^가-힣\s] ?|(?<!(?:좋은|새로운|다른|그런|이런|멋진)) )$/,
    before: /^ (?:잘 |전혀 )?(?:안|못) [나났난날]/,
    word: '생각',
    sense: THOUGHT_OF,
  }, // 이름이 생각이 안 나요.
  { token: /^숨[을은]$/, before: /^ (?:\S+ ){0,2}(?:쉬|쉴|쉰|쉽|참|고르|들이|내)/, word: '숨' },
  {
    token: '죽을',
    before: /^ (?:먹|드[세시]|끓|쑤|샀)/,
    word: '죽',
    sense: sense('n', '粥', 'rice porridge'),
  },
  { token: /^노래(?:하(?!고)|[할한합했해])\S*$/, word: '노래하다', sense: sense('v', '唱歌', 'to sing') },
  { token: /^노래(?:도|요|하\S*|했\S*|해\S*)$/, word: '노래' },
  {
    token: /^조[는가]$/,
    after: /(?:우리|이|저|다른|같은) $/,
    word: '조',
    sense: sense('n', '小组', 'group'),
  },
  { token: '신고', after: /(?:名词|noun) $/, sense: sense('n', '申报；报告', 'report') },
  { token: '신고', before: /^(?:（申报| \(a report)/, sense: sense('n', '申报；报告', 'report') },
  {
    token: /^신고(?:는|가|를|도)$/,
    word: '신고',
    sense: sense('n', '申报；挂失；报警', 'report'),
  },
  {
    token: /^신고[하했해할한합]\S*$/,
    word: '신고하다',
    sense: sense('v', '申报；挂失；报警', 'to report'),
  },
  { token: noun('달리기'), word: '달리기' },
  { token: '사고', after: /^$/, before: /^$/, sense: sense('n', '事故', 'accident') },
  {
    token: '입을',
    before: /^ (?:\S+ )?(?:벌[리려렸]|다[무물]|맞[추춰췄]|막[고는아았]|헹[구궈]|가[리려렸])/,
    word: '입',
    sense: sense('n', '嘴', 'mouth'),
  }, // 입을 크게 벌리세요.
  {
    token: '한',
    before: /^ (?:和|and) (?:여름|겨울|낮|밤)/,
    sense: sense('part', '正当中；盛', 'the height of'),
  },
  { token: '권', after: /票的 $/, sense: sense('n', '票；券', 'ticket') },
  { token: '권', before: /^ for a ticket/, sense: sense('n', '票；券', 'ticket') },
  {
    token: /^사과(?:를|는|도|부터)?$/,
    before: /^ (?:\S+ )?(?:하[고는면려지셨세]|해|했)/,
    word: '사과',
    sense: sense('n', '道歉', 'apology'),
  },
  {
    token: /^사과[를도는]$/,
    before: /^ 받아 ?(?:주|줘|줬|들)/,
    word: '사과',
    sense: sense('n', '道歉', 'apology'),
  }, // 제 사과를 받아 주세요.
  { token: '사과하고', before: /^ (?:배|바나나|귤|포도|딸기|수박|우유|빵|감|오렌지)/, word: '사과' },
  { token: '수도', after: /의 $/, sense: sense('n', '首都', 'capital city') },
  { token: '수도', before: /^(?: ?(?:요금|물|꼭지)|”是自来水)/, sense: sense('n', '自来水', 'tap water') },
  { token: /^시(?:는|에서)$/, after: /우리 $/, word: '시', sense: sense('n', '市', 'city') },
  { token: /^시[를가]$/, before: /^ (?:쓰|썼|짓|지었|읽|외)/, word: '시', sense: sense('n', '诗', 'poem') },
  { token: '종이', before: /^ (?:\S+ )?(?:울리|울려|울렸)/, word: '종', sense: sense('n', '铃；钟', 'bell') }, // 종이 울렸어요.
  { token: /^해지[는를가]$/, word: '해지' },
  { token: '크기', before: /^ 때문/, word: '크다' },
  { token: /^크기(?:는|가|를|도|로|의)?$/, word: '크기', sense: sense('n', '大小', 'size') },
  { token: /^중에서(?:는|도)?$/, after: /[가-힣] $/, word: '중', sense: sense('n', '……当中', 'among') },
  { token: '중', after: '다음', before: /^ /, sense: sense('n', '……当中', 'among') }, // 다음 중 맞는 것
  { token: '중', before: /^ (?:제일|가장|하나|한|누구)/, word: '중', sense: sense('n', '……当中', 'among') },
  {
    token: '약하고',
    after: /(?:^|\s)(?:이|그|저|무슨|감기) $/,
    word: '약',
    sense: sense('n', '药', 'medicine'),
  },
  { token: '벌을', word: '벌', before: /^ (?:받|주|줘|줬|서)/, sense: sense('n', '惩罚', 'punishment') },
  { token: '신을', before: /^ (?:벗|신)/, word: '신', sense: sense('n', '鞋', 'shoes') },
  { token: '신을', before: /^ 믿/, word: '신', sense: sense('n', '神', 'god') },
  { token: '자를', before: /^ (?:주|줘|빌|대[고어])/, word: '자', sense: sense('n', '尺子', 'ruler') },
  {
    token: '과',
    after: /(?:어느|무슨|우리|같은) $/,
    sense: sense('n', '系（大学）', 'department (of a university)'),
  },
  { token: '보고', before: /^”是报告/, sense: sense('n', '报告', 'report') },
  { token: '쪽', before: /^”是书的页/, sense: sense('count', '页', 'page') },
  { token: '세', after: /\d$/, sense: sense('count', '岁', 'years old') },
  { token: '시에서는', word: '시', sense: sense('n', '市', 'city') },
  {
    token: counter('집'),
    after: /(?:^|[\s“])[이그저] $/,
    before: /^ (?:\S+ ){0,2}(?:맛|친절하|단골)/,
    word: '집',
    sense: sense('n', '餐馆；店', 'restaurant; shop'),
  }, // 이 집 국수가 맛있어요.
  {
    token: noun('쪽'),
    after: /(?:^|\s)(?:한|두|세|네|몇) $/,
    before: /^ (?:\S+ )?(?:읽|복사|넘[기겼])/,
    word: '쪽',
    sense: sense('count', '页', 'page'),
  }, // 한 쪽도 안 읽었어요.
  {
    token: noun('쪽'),
    after: /[는은한운큰른싼쁜] $/,
    before: /^ (?:\S+ )?(?:좋|낫|나[아을은]|고르|골|택|선택)/,
    word: '쪽',
    sense: sense('n', '（两者中的）那个', 'the one (of two)'),
  }, // 저는 조용한 쪽이 좋아요.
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
