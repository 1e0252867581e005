import { type Homograph, sense } from '../homograph';
import { NO_WORD, QUOTED } from './namedEndings';

/** 먹어, 가 and 도와: a verb that another one follows. 영어, 올해 and 아내 are nouns. */
const VERB =
  /(?:아|(?<![국영본단언])어|여|(?<![올난새피])해|봐|려|켜|져|겨|(?<![나하콜])라|(?<!부)러|써|꺼|춰|줘|둬|꿔|뤄|눠|펴|쳐|껴|셔|벼|빼|워|(?<![아시안])내|(?:^|[\s“])(?:가|와|사|서|재|싸|타|자)|[들나올내]어?가|(?:걸어|따라|돌아|데려|찾아|뛰어|건너|올라|내려)[가와]|[나도]와|만나) $/;

/** Forms of 보다, but not of 보이다, 보내다 or 보통. */
const SEE = /^(?:보(?![이여인일였입내낸낼냈통관])|본|볼|봅|봐|봤)\S*$/;

const TRY = sense('v', '（动词后）试试；……过', 'to try; to have done (after a verb)');
const FIND = sense('v', '（做着做着、做了以后）发现', 'to find (while or after doing)');
const SEEMS = sense('v', '好像（猜测）', 'it seems');
/** Verbs that end in a state: 서 있다, to stand. */
const STATE =
  /(?:(?:^|[\s“])(?:서|떠|와|가|깨)|-아\/어|누워|[남앉살닮녹]아|[들비붙늙젖깊숨넣입묻]어|[여혀져겨]|[걸열달몰쏠]려|[들나]와|들어가|올라가|내려가|(?<!누)나가) $/;
/** What looks somehow: 피곤해 보여요, 그렇게 보여요, 사진처럼 보여요. */
const LOOKS = new RegExp(`${VERB.source}|(?:[뻐빠퍼파달]|(?:^|\\s)(?:커|짜)|처럼|[렇하크작]게) $`);

/** All syllables that end in ㄹ: 할, 칠. */
const IN_L = Array.from({ length: 399 }, (_, at) => String.fromCharCode(0xac00 + 28 * at + 8)).join('');
const KEEP = sense('v', '（动词后）……好；……着', 'to do and leave it so (after a verb)');

/** Verbs that say something else after another verb. */
export const AFTER_VERBS: Homograph[] = [
  {
    token: /^(?:있|계[시세셨])\S*$/,
    after: STATE,
    word: '있다',
    sense: sense('v', '（-아/어 있다）……着', '(-아/어 있다) to be in that state'),
  }, // 문이 열려 있어요.
  {
    token: /^보(?:이(?!차)|여|였|인|일(?!러)|입)\S*$/,
    after: LOOKS,
    before: /^(?! (?:주|줘|줬|준|줄|드|달))/,
    word: '보이다',
    sense: sense('v', '看起来', 'to look; to seem'),
  }, // 피곤해 보여요.
  {
    token: /^(?:알(?:다|아\S*|면)|아(?:는|세요|시\S*)|압니\S*)$/,
    after: new RegExp(`[ㄹ${IN_L}] 줄도? $`),
    word: '알다',
    sense: sense('v', '会（做）；知道', 'to know how to; to know'),
  }, // 운전할 줄 알아요.
  {
    token: /^(?:알(?:다|아\S*|았\S*|고|겠\S*)?|아(?:는|세요))$/,
    after: /(?:[은는인ㄴ]|[가-힣]) 줄 $/,
    word: '알다',
    sense: sense('v', '以为；知道', 'to think (wrongly); to know'),
  }, // 비가 오는 줄 알았어요.
  {
    token: /^(?:모[르를른릅]|몰[라랐])\S*$/,
    after: new RegExp(`[ㄹ${IN_L}]지도 $`),
    word: '모르다',
    sense: sense('v', '（-ㄹ지도 모르다）说不定；可能', '(-ㄹ지도 모르다) may; perhaps'),
  }, // 비가 올지도 몰라요.
  {
    token: /^봐(?:서)?$/,
    after: /까 $/,
    word: '보다',
    sense: sense('v', '（-ㄹ까 봐）怕……', 'for fear that'),
  }, // 늦을까 봐 뛰었어요.
  {
    token: /^(?:봐요?|봅니다)$/,
    after: /(?:[가-힣](?<!누)나|[은는던한운픈쁜큰인싼른긴먼]가) $/,
    word: '보다',
    sense: SEEMS,
  }, // 비가 오나 봐요.
  {
    token: SEE,
    after: /[다라]고 $/,
    word: '보다',
    sense: sense('v', '认为；看', 'to think; to consider'),
  }, // 좋다고 봐요.
  {
    token: /^보(?:니까?|면)$/,
    after: /[고다] $/,
    word: '보다',
    sense: FIND,
  }, // 알고 보니 친구였어요.
  { token: /^보니까?$/, after: VERB, before: /^(?! 어[때떠떻])/, word: '보다', sense: FIND }, // 가 보니까 문을 닫았어요.
  { token: '보기', before: /^ (?:좋|흉|싫)/, word: '보다' }, // 서로 잘 맞아 보기 좋아요.
  {
    token: /^(?:볼게요?|보겠습니다)$/,
    after: /(?:먼저|이제|이만|그만|슬슬) 가 $/,
    word: '보다',
    sense: sense('v', '（가 보다）（先）走；告辞', '(가 보다) to be leaving'),
  }, // 먼저 가 볼게요.
  { token: SEE, after: VERB, word: '보다', sense: TRY }, // 먹어 봤어요.
  {
    token: /^(?:주시기|주십시오|주시겠\S*|주실래\S*|줄래요?)$/,
    after: new RegExp(`${VERB.source}(?<!보여 )`),
    word: '주다',
    sense: sense('v', '（动词后）请……', 'please … (after a verb)'),
  }, // 여기 앉아 주시겠어요?
  {
    token:
      /^(?:주(?:[고기는던려면지자어었다]|시|셔|셨|신|실|십)\S*|준(?!비)\S*|줄(?:게|래|까)?\S*|줍니\S*|줬\S*|줘(?:요|서|도|야)?)$/,
    after: new RegExp(`${VERB.source}(?<!보여 )`),
    word: '주다',
    sense: sense('v', '（动词后）帮……；给……做', 'to do for somebody (after a verb)'),
  }, // 책을 읽어 줬어요.
  {
    token: '주셔서',
    after: QUOTED,
    before: NO_WORD,
    word: '주다',
    sense: sense('v', '（动词后）帮……；给……做', 'to do for somebody (after a verb)'),
  },
  {
    token: /^싶\S*$/,
    after: new RegExp(`(?:${VERB.source.slice(0, -2)} |[을를] (?:\\S+ )?)보고 $`),
    word: '싶다',
    sense: sense('adj', '想（做）', 'to want to'),
  }, // 영화를 보고 싶어요.
  {
    token: /^싶\S*$/,
    after: /(?:[가-힣](?<!누)나|까|[는은던한운픈쁜큰인]가) $/,
    word: '싶다',
    sense: sense('adj', '（-나、-까 后）觉得也许', 'to think that perhaps (after -나, -까)'),
  }, // 제가 틀렸나 싶어요.
  { token: /^(?:두\S+|둔|둘[게까]\S*|[둡둬뒀]\S*)$/, after: VERB, word: '두다', sense: KEEP }, // 창문을 열어 뒀어요.
  {
    token: /^(?:가(?:요|고|네요?|는|니까)|[갑갔간갈]\S*)$/,
    after: /(?:끝나|돼|되어|익어|식어|시들어|죽어|비어|떨어져|나아|늙어) $/,
    word: '가다',
    sense: sense('v', '（动词后）渐渐……；快……了', 'to be getting there (after a verb)'),
  }, // 숙제가 다 끝나 가요.
  { token: /^놓\S*$/, after: VERB, word: '놓다', sense: KEEP }, // 미리 사 놓을게요.
  {
    token: /^(?:내[고는어면]?|낸|낼|냈\S*)$/,
    after: /(?:생각해|알아|찾아|해|베어|잘라|떼어) $/,
    word: '내다',
    sense: sense('v', '（动词后）……出来；……掉', 'to manage to; … off (after a verb)'),
  }, // 답을 생각해 내는 힘
];
