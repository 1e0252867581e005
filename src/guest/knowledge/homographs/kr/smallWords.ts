/*
 * Picks the meaning of short words that are spelled alike: pronouns, exclamations, particles, and
 * endings quoted inside Chinese or English explanations, which is why many patterns contain words
 * of those languages. An entry with no conditions comes after the conditional ones for its token:
 * 내 before 주 is 내다, and otherwise 나. Set phrases are described from both sides, so in 할 수 있어요 one
 * entry reads 수 by the 있 after it and another reads 있어요 by the 수 before it. 어쩔 수 없어요 fits the
 * general “cannot” pattern as well, so its own entry stands above that one.
 */
import { type Homograph, sense } from '../homograph';
import { NO_WORD, QUOTED } from './namedEndings';

/** At the beginning of a sentence, or of something that is said. */
const START = /(?:^|[.!?…“‘"] ?)$/;

/**
 * Fixes the word class, so that callers give only the two glosses. Chinese comes first and English
 * second; both are plain strings, so swapping them still compiles and shows each gloss in the
 * wrong language. The constants below call it while the module loads, so it has to be defined
 * above them: an arrow function held in a `const` cannot be used before its line has run. Some
 * entries further down call `sense` with 'part' themselves, which comes to the same thing.
 */
const part = (zh: string, en: string) => sense('part', zh, en);
/** Lists are numbered by the first syllables of the alphabet: (가), (나). */
const ITEM = { after: /\($/, before: /^\)/ };
/** What a rule names: “이/가”, “+ 하고”. */
const NAMED = /[+/“] ?$/;
/** 시 by itself means the syllable of respect, unless a number or a matter of time stands beside it. */
const HOUR = '[0-9几一二三四五六七八九十两]点|数词|numbers|o’clock|\\btime|넷|반|부터|열하나|택|ㅣ| … ';
/**
 * A piece of pattern kept as a string, hence the doubled backslash; the first 시 entry puts it
 * right after `^`. It rejects text that ends in a number, with or without one space behind it.
 * Only the last syllable is compared, so 섯 covers 다섯 and 여섯, 곱 covers 일곱, and 후 and 전 cover 오후 and
 * 오전. For “오후 ” or “3 ” the lookahead fails and 시 is not read as the respectful syllable; “add -”
 * passes. A lookahead consumes nothing, so the rest of the pattern still searches the whole text,
 * and the `s` flag lets it run across line breaks.
 */
const NO_NUMBER = '(?!.*(?:[한두세네섯곱덟홉열몇일이삼사오육칠팔구십후전]|\\d) ?$)';
/**
 * Shared by two 시 entries that cannot both match, because the first needs at least one character
 * before 시 and the second needs none. The first wants a Latin letter, a Chinese character, a
 * colon, a closing bracket or a hyphen somewhere before it, so a sentence wholly in Hangul, such
 * as 지금 몇 시예요, does not qualify. The second wants a space and then a lower-case letter or a
 * Chinese character: “시 is added to a stem” fits, while “시 is used with numbers” is turned away by
 * the word “numbers” in HOUR.
 */
const respect = part('（放在词干后，表示尊敬）', 'shows respect, after a stem');

/**
 * Serves both 시기 entries, which find the ending from opposite sides. One looks back for 用 or
 * “happy:” and needs exactly one space between it and 시기. The other looks ahead for a space and 바라
 * or 바랍, so in a wish that ends in 시기 바랍니다 the text after the token, “ 바랍니다”, is enough by itself.
 * With neither neighbour, neither entry applies, which leaves the noun 시기, “period”, out of this
 * reading.
 */
const WISH = part('（敬语词尾）请……；祝……', 'please …; may … (polite ending)');
/**
 * Separates “somebody” from the question “who”, and its two users do so differently. For 누가 the
 * sentence must reach a full stop or exclamation mark before any question mark: “ 벨을 눌렀어요.”
 * matches, “ 왔어요?” does not, and text with no closing mark does not either. For 누구 the punctuation
 * is ignored and the verb decides, because asking whether anybody is there is itself a question:
 * in 안에 누구 계세요? the text “ 계세” is enough.
 */
const SOMEBODY = sense('pron', '有人；谁', 'somebody; who');

/** Pronouns, exclamations and what goes with other words. */
export const SMALL_WORDS: Homograph[] = [
  { ...ITEM, token: '가', sense: sense('n', '甲（第一项）', 'item one') },
  { ...ITEM, token: '나', sense: sense('n', '乙（第二项）', 'item two') },
  { ...ITEM, token: '다', sense: sense('n', '丙（第三项）', 'item three') },
  { token: '가', after: /[가-힣] $/, word: '가다' },
  { token: '가', before: /^(?:-| [보본볼봐봤주줘줬]|[!.])/, word: '가다' },
  { token: '가', sense: part('（主语助词）', 'marks the subject') },
  { token: '이', before: /^[/、”]/, sense: part('（主语助词，收音后）', 'marks the subject') },

  { token: '나', after: NAMED, before: /^[”/]/, sense: part('或；多达', 'or; as many as') },
  { token: '만', after: NAMED, before: NO_WORD, sense: part('只', 'only') },
  {
    token: '시',
    after: new RegExp(`^(?!.*(?:${HOUR}))${NO_NUMBER}.*[a-z\\u4e00-\\u9fff：:)-]`, 'is'),
    before: new RegExp(`^(?!.*(?:${HOUR}))`, 's'),
    sense: respect,
  },
  {
    token: '시',
    after: /^$/,
    before: new RegExp(`^ (?!.*(?:${HOUR}))[a-z\\u4e00-\\u9fff]`, 's'),
    sense: respect,
  },
  {
    token: '세요',
    after: /(?:^|[^가-힣\s]) ?$/,
    sense: part('请……；（敬语词尾）', 'please …; (polite ending)'),
  },
  { token: '시죠', after: QUOTED, sense: part('（敬语词尾）……吧', 'shall we …? (polite ending)') },
  { token: '시기', after: /(?:用|happy:) $/, sense: WISH },
  { token: '시기', before: /^ 바[라랍]/, sense: WISH },
  { token: '자고', after: QUOTED, before: NO_WORD, sense: part('（转告提议）……吧', 'that we should …') },
  { token: '와', after: /오세요[、,] ?$/, word: '오다' },

  { token: '와', after: NAMED, before: NO_WORD, sense: part('和', 'and') },

  {
    token: '네',
    before: /^”?(?:或|和|、|也|，| or | and )[“ ]*아니/,
    sense: sense('int', '是；对；好的', 'yes; all right'),
  },
  {
    token: '네',
    after: /(?<!变成|becomes )“$/,
    before: /^”(?!是四|（四| is four)/,
    sense: sense('int', '是；对；好的', 'yes; all right'),
  },
  { token: '니까', after: /니다 (?:或|or) $/, sense: part('（正式问句的词尾）', 'formal question ending') },
  { token: '보다', before: /^”(?:是比|说比较)/, sense: part('比', 'than') },
  { token: '만에', before: /^”是隔/, word: '만', sense: sense('n', '隔了（多久）', 'after (some time)') },
  { token: '와', before: /^（没有收音/, sense: part('和', 'and') },
  { token: '네', before: /^\?/, sense: sense('int', '啊？什么？', 'what?; pardon?') },
  { token: '네', before: /^\s*(?:[,.!…，]|$)/, sense: sense('int', '是；对；好的', 'yes; all right') },
  {
    token: '네',
    before: /^ (?:생각|말|마음|몫|덕분|방|옷|이름|친구|잘못|거|것|얼굴|집|엄마|전화)/,
    word: '너',
    sense: sense('det', '你的', 'your'),
  },
  { token: '네가', word: '너' },
  {
    token: /^모두(?:가|의|를|에게|한테)$/,
    word: '모두',
    sense: sense('pron', '大家；所有人', 'everybody'),
  }, // 모두가 웃었어요.
  { token: '누가', before: /^[^?]*[.!]/, word: '누구', sense: SOMEBODY }, // 누가 벨을 눌렀어요.
  { token: '누구', before: /^ (?:계[세시]|있[어으]|없[어으])/, sense: SOMEBODY }, // 안에 누구 계세요?
  // “아, 야, 어” are letters.
  { token: '아', after: START, before: /^(?:[?!…]|, (?!.,))/, sense: sense('int', '啊', 'oh') },
  { token: '어', after: START, before: /^(?:[?!…]|, (?!.,))/, sense: sense('int', '咦；呃', 'huh?; er') },
  { token: '자', after: START, before: /^[,!]/, sense: sense('int', '来；好了', 'well then') },
  { token: '세상에', after: START, before: /^[,!]/, sense: sense('int', '天哪', 'oh my') },
  {
    token: /^그래요?$/,
    after: '왜',
    word: '그렇다',
    sense: sense('v', '怎么（了）；这样', 'to be the matter; to do so'),
  }, // 왜 그래요?
  { token: /^그래요?$/, before: /^\?/, word: '그렇다', sense: sense('int', '是吗', 'really?') },
  {
    token: /^아(?:니에요|닙니다)$/,
    after: START,
    before: /^[,.]/,
    word: '아니다',
    sense: sense('int', '不，不是；没什么（客气话）', 'no; not at all'),
  }, // 아니에요, 괜찮아요.
  {
    token: /^아직이(?:에요|야|다|지만|었\S*)$/,
    word: '아직',
    sense: sense('adv', '还没（到、好）', 'not yet'),
  }, // 제 차례는 아직이에요.
  {
    token: '뭘',
    before: /^ (?:이런|그런) 걸(?: |$)/,
    sense: sense('int', '（客气话）何必', 'you shouldn’t have'),
  }, // 뭘 이런 걸 다 사 오셨어요?
  {
    token: '어디서',
    before: /^ 많이 [본봤]|^(?!.*(?:\?|지 |냐)) (?:\S+ )?(?:냄새|소리)/,
    word: '어디',
    sense: sense('pron', '（不知）哪里；某处', 'somewhere'),
  }, // 어디서 빵 냄새가 나요.
  { token: '잠깐만', before: /^[!,.]/, sense: sense('int', '等一下', 'wait a moment') },
  {
    token: '꼭',
    before: /^ (?:잡|쥐|쥔|껴|끌어|안[아았고은]|붙[잡드]|감[고은았는]|닫)/,
    sense: sense('adv', '紧紧地', 'tightly'),
  }, // 손을 꼭 잡으세요.
  {
    token: '한번',
    after: /(?:^|[^시\s]) ?$/,
    before: /^ \S+ (?:보|봐|봤|볼|주|줘)/,
    sense: sense('adv', '（试）一下', '(to try) once'),
  }, // 한번 먹어 보세요.
  { token: '그래', after: START, before: /^[,.!]/, sense: sense('int', '好；嗯', 'all right') },
  { token: '자네', before: /^ [가-힣]/, sense: sense('pron', '你（长辈对晚辈）', 'you (to a younger man)') },
  { token: '여기요', before: /^\./, word: '여기', sense: sense('int', '给您', 'here you are') },
  { token: '어서', before: /^”是“?快/, sense: sense('adv', '快', 'quickly') },
  { token: '어서', before: /^ [가-힣]/, sense: sense('adv', '快', 'quickly') },
  {
    token: '어느',
    before: /^ 날(?=[ ,]|부터)/,
    sense: sense('det', '某（一天）', 'one (day)'),
  }, // 어느 날 친구가 찾아왔어요.
  { token: '단', before: /^,/, sense: sense('conj', '但是；不过', 'but; only') },
  { token: '단', before: /^ 말/, sense: part('说……的', 'that (what is said)') },
  { token: '단', before: /^ (?:한|하루)/, sense: sense('adv', '只；仅仅', 'only') },
  {
    token: '온',
    before: /^ (?:가족|세상|몸|나라|동네|식구|집안|국민)/,
    sense: sense('det', '全；整个', 'whole'),
  },
  {
    token: '안',
    after:
      /(?<!(?:은행|방|집|차|건물|교실|상자|버스|택시|지하철|회사|학교|가게|냉장고|주머니|서랍|입|물)) $|^$/,
    before: /^ [가-힣]/,
    sense: sense('adv', '不；没', 'not'),
  }, // 안 먹었어요.
  { token: '나도', word: '나' },
  { token: /^그(?:는|가|를|의|도|와|에게)$/, word: '그', sense: sense('pron', '他', 'he') },
  {
    token: '전',
    before: /^ (?:就是 저는|is 저는|在这里不是|does not mean|학생이에요)/,
    word: '저',
    sense: sense('pron', '我（谦称）', 'I (humble)'),
  },
  {
    token: /^전에(?:는|도)?$/,
    after: /(?:^|[.!?…“‘"\n] ?|영화 |거 |(?:[에서은는이를을]|(?<!휴)가|(?<!기)도) )$/,
    word: '전',
    sense: sense('n', '以前', 'before; in the past'),
  }, // 전에는 시골에 살았어요.
  { token: '전', before: /^ (?:세계|국민|직원)/, sense: sense('det', '全', 'whole') },
  { token: '전', after: START, before: /^ (?!세계|국민|직원|남자|여자)[가-힣]/, word: '저' },
  { token: '나는', before: /^ (?:[이그] )?(?:소리|냄새)/, word: '나다' },
  { token: '나는', word: '나' },
  {
    token: '내',
    before: /^ (?:주|줘|드)/,
    word: '내다',
    sense: sense('v', '拿出；付（钱）', 'to give; to pay'),
  },
  { token: '내', word: '나', sense: sense('det', '我的', 'my') },
  { token: '제', word: '저', sense: sense('det', '我的（谦称）', 'my (humble)') },
  {
    token: '잘',
    before: /^ (?:안 |못|모르|모릅|몰|\S+지 (?:않|못))/,
    sense: sense('adv', '（否定句里）不太；不怎么', '(in a negative sentence) not very well; not much'),
  }, // 잘 안 들려요.
  {
    token: '잘',
    before: /^ (?:웃|우는|울[어었고]|잊|까먹|넘어[지져졌]|삐[치쳐쳤]|속[는아]|놀라)/,
    sense: sense('adv', '爱；常常', 'often; easily'),
  }, // 동생은 잘 웃어요.
  { token: '자기', before: /^ (?:전|싫|쉽|어렵|힘들)/, word: '자다' },
  { token: /^자기(?:가|를|는|도|의|한테|만|에게)?$/, word: '자기', sense: sense('pron', '自己', 'oneself') },
  { token: /^이(?:를|에|는)$/, word: '이', sense: sense('pron', '这；此', 'this') },
  {
    token: '줄',
    before: /^ (?:알|몰|모[르른를]|아[는세])/,
    sense: sense('n', '……这件事；（会做的）方法', 'that (one knows or thinks); how to'),
  },
  {
    token: '편이',
    before: /^ (?:더 )?(?:낫|나[아은을았])/,
    word: '편',
    sense: sense('n', '还是……（更好）', 'doing so (is better)'),
  }, // 걸어가는 편이 나아요.
  {
    token: '수밖에',
    word: '수밖에',
    sense: sense('n', '（-ㄹ 수밖에 없다）只能；只好', '(-ㄹ 수밖에 없다) no choice but to'),
  }, // 걸어갈 수밖에 없어요.
  {
    token: /^수[가는도]?$/,
    after: /(?<!의|학생|사람|인원) $/,
    before: /^ (?:있|없|계)/,
    word: '수',
    sense: sense('n', '（-ㄹ 수 있다）能……；办法', '(-ㄹ 수 있다) can; a way'),
  }, // 한국어를 할 수 있어요.
  {
    token: '것',
    after: /[가-힣ㄴㄹ](?<!(?:^|[\s“])(?:[내네제새이그저]|우리|누구|같은)|의) $/,
    before: /^ 같/,
    sense: part('（것 같다）好像；可能', '(것 같다) it seems'),
  }, // 늦을 것 같아요.
  {
    token: /^것(?:은|이|도|을|만|보다)$/,
    after: /(?:^|[\s“])(?:제|내|네|우리|누구) $/,
    word: '것',
    sense: sense('n', '的（东西）', 'thing; one'),
  }, // 제 것은 고기를 빼고 주세요.
  { token: '거나', after: /[가-힣] $/, word: '거', sense: sense('n', '……的东西（之类）', 'something …') }, // 맛있는 거나 먹을까요?
  {
    token: '전',
    after: /저는 → $/,
    before: /^[：:]/,
    word: '저',
    sense: sense('pron', '我（谦称）', 'I (humble)'),
  },
  {
    token: /^말고요?$/,
    after: /(?:[^지\s“]|(?:편|바|반|휴|돼|아버|강아)지) $/,
    word: '말고',
    sense: part('（名词后）不要……，而要……', 'not …, but … (after a noun)'),
  }, // 커피 말고 차 주세요.
  {
    token: '바람에',
    after: /(?<!부)는 $/,
    word: '바람',
    sense: sense('n', '因为（没想到的事）', 'because (of something unexpected)'),
  },
  {
    token: /^적(?:은|이|도)$/,
    after: /[은난한본간온탄된던운] $/,
    before: /^ (?:\S+ )?(?:있|없)/,
    word: '적',
    sense: sense('n', '（做过的）经历', 'experience'),
  },
  // 늘고 있다, “is growing”. But 사고 있었어요, “there was an accident”.
  {
    token: /^(?:있|계[시세셨])\S*$/,
    after: /(?<!(?<![을를도] )(?:사|광|창|재|장|참|최|경)|(?:사람|친구|엄마|나|저|너)하)고 $/,
    sense: part('（-고 있다）正在；……着', '(-고 있다) to be doing'),
  },
  {
    token: /^있(?:고|으면|는|을|어요?|었\S*|기)$/,
    after: '혼자',
    word: '있다',
    sense: sense('v', '（一个人）待着', 'to be (by oneself)'),
  }, // 오늘은 혼자 있고 싶어요.
  {
    token: /^있\S*$/,
    after: /[가-힣ㄹ] 수(?:는|도|가|만)? $/,
    word: '있다',
    sense: sense('part', '（-ㄹ 수 있다）能；可能', '(-ㄹ 수 있다) can; may'),
  }, // 기타를 칠 수 있어요.
  {
    token: /^없\S*$/,
    after: /(?:^|\s)(?:어쩔|할) 수 $/,
    word: '없다',
    sense: sense('part', '没办法；不能', 'cannot (be helped)'),
  }, // 어쩔 수 없어요.
  {
    token: /^없\S*$/,
    after: /수밖에 $/,
    word: '없다',
    sense: sense('part', '（-ㄹ 수밖에 없다）只能；只好', '(-ㄹ 수밖에 없다) to have no choice but to'),
  }, // 걸어갈 수밖에 없어요.
  {
    token: /^없\S*$/,
    after: /[가-힣ㄹ] 수(?:는|도|가)? $/,
    word: '없다',
    sense: sense('part', '（-ㄹ 수 없다）不能', '(-ㄹ 수 없다) cannot'),
  }, // 오늘은 갈 수 없어요.
  {
    token: /^없\S*$/,
    after: /(?:^|(?<!단|짠|쓴|신|매운|아무|무슨) )맛[이도은] (?:하나도 |별로 |너무 )?$/,
    word: '없다',
    sense: sense('adj', '（맛이 없다）不好吃', '(맛이 없다) to taste bad'),
  }, // 식으면 맛이 없어요.
  {
    token: /^뒤(?:에|에는|에도|에야)?$/,
    after:
      /(?:[한몇두세네\d] ?시간|개월|주일|하루|이틀|[사나]흘|며칠|(?:^|\s)(?:년|달|주|분|일|초)|끝난|[가-힣]한|된|(?:^|\s)[간온본쓴]|[먹읽받씻벗입찾앉닫넣]은) $/,
    word: '뒤',
    sense: sense('n', '……之后', 'after; later'),
  }, // 한 달 뒤에 만나요.
  { token: /^뒤로는?$/, after: /(?:^|[^가-힣])그 $/, sense: sense('n', '以后', 'after that') },
  { token: '거냐고', word: '거' },
  {
    token: '다음',
    before: /^ (?:내용|글|그림|표|질문|문장|대화|보기|설명|물음|중(?= ))/,
    sense: sense('n', '下面的；下一个', 'following; next'),
  }, // 다음 내용을 읽으세요.
];
