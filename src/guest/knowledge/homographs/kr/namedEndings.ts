/*
 * Decides when a syllable in a lesson's explanation is an ending or a particle rather than the
 * word it looks like. The rules read the Chinese or English wording, the punctuation and the
 * Korean next to the token. kr.ts places the list after the word parts and before numbers, nouns
 * and verbs, and the first rule that fits counts, so a pattern made too wide here takes tokens
 * away from those lists. A rule with neither word nor sense, like the one for “나” before 只对朋友,
 * still ends the search. afterVerbs.ts borrows QUOTED and NO_WORD for 주셔서, so a change to them
 * reaches that rule as well.
 */
import { type Homograph, sense } from '../homograph';

/** An explanation names the ending by itself, between its own text. */
export const QUOTED = /(?:^|[^가-힣\s]) ?$/;
/**
 * Looks ahead without consuming anything: neither a Hangul syllable nor one space and a Hangul
 * syllable may follow. A closing quotation mark, Chinese text or the end of the sentence fits. Two
 * spaces before the Hangul would fit, too, since one is allowed for.
 */
export const NO_WORD = /^(?! [가-힣]|[가-힣])/;

/**
 * Fixes the class to that of particles and endings. Meanings that need another class, such as the
 * verb in BECOMES or the numeral in TEN_THOUSAND, call sense directly.
 */
const part = (zh: string, en: string) => sense('part', zh, en);
/**
 * “-다 보니” fits both the hyphen rule and the one for 다 before 보니; the latter stands first, so it
 * means “while one keeps doing”. After words like “drop” or 去掉, one space and an opening quotation
 * mark may come before 다, and capitals do not matter.
 */
const DICTIONARY_FORM = part('（词典形的词尾）', 'ending of the dictionary form');
/**
 * The rules with this sense are wide, so two narrower ones must stay above them: “-게” before ”是长辈
 * is the ending used to a younger adult, and “게” before ”是것이 is a form of 것. Both would otherwise
 * be taken as manner.
 */
const MANNER = part('（词尾）……地；好让……；变得', 'tells how, what for, or what it comes to');
/**
 * Fits 나 after a closing bracket, as in “(이)나”, between two “…”, or after wording that tells what
 * it is joined to.
 */
const OR = part('或；竟有……（之多）', 'or; as many as');
/**
 * Where an explanation says what 나 is joined to, the words before 接 decide: after “收音，接 ” it is
 * OR, after “다，接 ” it is this sense. A hyphen, as in “-나”, leads here as well.
 */
const SEEMS = part('（后接 보다）好像', 'it seems (with 보다)');
/**
 * The widest rule for 이, and below the others in this list. It needs some character before the
 * token that is neither Hangul nor an opening bracket, and it gives way when “teeth”, 牙, 这 or the
 * like begins within the next 12 characters.
 */
const SUBJECT = part('（主语助词，收音后）', 'marks the subject');
/**
 * 보다 is also a verb after other verbs, so the rules for it depend on their order. “나 ” before it
 * fits both “it seems” and “to try”, and “it seems” wins by standing first. 가 counts as “it seems”
 * only after ㄴ, 은, 는, 던 or 한: 큰 것인가 보다 is not covered by that pattern, while 가는가 보다 is.
 */
const THAN = part('比', 'than');
/**
 * Covers 이 and 기 and looks up 이 for both. It has to stay above SUBJECT: “-이 / 히” fits that rule as
 * well and would turn into a subject marker.
 */
const PASSIVE = part('（被动、使动的词尾）', 'makes a verb passive or causative');
/**
 * A verb, although it is listed among the endings. 져요 and 졌어요 both fit the one pattern, in which 어
 * is optional, and are looked up as 지다.
 */
const BECOMES = sense('v', '（形容词后）变得……', 'to become (after an adjective)');
/**
 * 는 and 은 share the entry 는. The noun that follows is the strongest sign, as in “는 바람에”. In that
 * list 한 must end its word: “는 한 ” fits, but “는 한국” does not, or a particle before the name of the
 * country would count as this ending.
 */
const THAT = part('（动词、形容词的词尾）……的', 'joins what a verb says to a noun: that …');
/**
 * 수 after 을 must be followed by a space, “；” or the end. So “을 수 있다” fits, and “을 수박” does not,
 * where 을 belongs to an object and 수박 is a watermelon.
 */
const THAT_WILL = part('（动词词尾）要……的；会……的', 'joins a verb to a noun: that will …');
/** Nouns that follow an ending, not a particle: “-는 바람에”. */
const AFTER_THAT =
  /^ (?:바람에|대로|즉시|한(?![가-힣])|[것거게건걸줄중척데]|편|셈|김에|동안|길에|대신|일|이상|사람|분|뜻|후에|적)/;
/**
 * The wording behind 만 is what separates “only” from “ten thousand”. 만 before 되면 is caught higher
 * up as “whenever it is”, so it does not come this far.
 */
const ONLY = part('只', 'only');
/**
 * Needs a closing quotation mark and then 就是万 or （万） directly behind 만; a number elsewhere in the
 * sentence does not lead here.
 */
const TEN_THOUSAND = sense('num', '万；一万', 'ten thousand');
/**
 * 서 can also name a document. The quoted form therefore gives way when 文, 书, “document” or “book”
 * begins within six characters: in “서” (document)” three stand between, so this sense is not used.
 * 어서 needs a slash before it, as in “아/어서”.
 */
const BECAUSE = part('因为；……以后', 'because; and then');

/** Endings and particles that look like a word, where a lesson tells of them. */
export const NAMED_ENDINGS: Homograph[] = [
  {
    token: '지',
    after: /-$/,
    before: /^ 그랬/,
    sense: part('（-지 그랬어요）怎么没……呢', '(-지 그랬어요) why didn’t you …'),
  },
  {
    token: '지',
    after: /-$/,
    before: /^(?:\(요\))?”/,
    sense: part('当然……；……吧？', 'of course; …, right?'),
  },
  { token: '도', before: /^ (?:돼|되)/, sense: part('（-아/어도）即使……也', '(-아/어도) even if') },
  { token: '만', before: /^ 되면/, sense: part('（만 되면）一到……就', '(만 되면) whenever it is') },
  { token: '은', before: /^”是至少/, sense: part('（数量后）至少', '(after a number) at least') },
  { token: '다', before: /^ 보(?:면|니)/, sense: part('（一直）……着', 'while one keeps doing') },
  { token: '다', after: /-$/, sense: DICTIONARY_FORM },
  {
    token: '다',
    after: /(?:去掉|词典形的|以|接|加|the|drops?|loses?|off|without|add|take) ?“?$/i,
    before: /^(?! ?[가-힣])/,
    sense: DICTIONARY_FORM,
  },
  { token: '다', before: /^”? (?:去掉|off|gone)/, sense: DICTIONARY_FORM },
  {
    token: /^[네나게]$/,
    after: /-$/,
    before: /^\??”是长辈/,
    sense: part('（长辈对晚辈说话的句尾）', 'ending used to a younger adult'),
  },
  { token: '게', after: /“$/, before: /^”(?:是“?것이| is 것이)/, word: '것' },
  { token: '게', after: /[-…]$/, sense: MANNER },
  { token: '게', after: QUOTED, before: /^ (?:돼|되|됐|하다|했|해|마련)/, sense: MANNER },
  { token: '게', after: QUOTED, before: NO_WORD, sense: MANNER },
  { token: '서', after: /…$/, sense: BECAUSE },
  {
    token: '서',
    after: QUOTED,
    before: /^(?! ?[가-힣])(?!.{0,6}(?:文|书|書|document|book))/,
    sense: BECAUSE,
  },
  { token: '어서', after: /\/$/, sense: BECAUSE },
  { token: '자', after: /-$/, sense: part('……吧（提议）；一……就', 'let’s; as soon as') },
  {
    token: '나',
    before: /^(?:”(?:在这里)?是“管好| here: worry)/,
    sense: part('（先管好自己）……吧', '(mind your own) …'),
  },
  { token: '나', after: /\)$/, sense: OR },
  { token: '나', after: /…$/, before: /^ …/, sense: OR },
  { token: '나', after: QUOTED, before: /^ (?:봐|보다|싶)/, sense: SEEMS },
  { token: '나', after: /-$/, sense: SEEMS },
  { token: '나', after: /“$/, before: /^”(?:只对朋友|加“가)/ },
  {
    token: '나',
    after: /(?:너”和|之间说|너 and) ?“?$/,
    sense: sense('pron', '我（对朋友）', 'I (to friends)'),
  },
  { token: /^[는은]$/, before: AFTER_THAT, word: '는', sense: THAT },
  {
    token: '는',
    after:
      /(?:-|- \+ |네요、|[ㄴ)] ?\/ ?|动词 ?(?:\+|接) |动作接 |现在接 |正在做(?:的)?用 |的事用 |在吃，用 )$/,
    before: /^(?!\))/,
    sense: THAT,
  },
  { token: '은', after: /- \+ $/, word: '는', sense: THAT },
  { token: '은', before: /^：좋은/, word: '는', sense: THAT },

  {
    token: '을',
    before: /^ (?:수(?:[ ；]|$)|[것거]|바에|만[하해]|텐데|리가|따름|때)|^：늦을/,
    sense: THAT_WILL,
  },
  { token: '만', before: /^”(?:就是万|（万）)/, sense: TEN_THOUSAND },
  {
    token: '만',
    before: /^ (?:是“够|一般代|在名|前面|放在|代替|在前|接|있어요|읽으|오세|빵을|집에서)/,
    sense: ONLY,
  },
  { token: '만', after: /(?:接|还是|和) $/, before: /^(?:[？。，]| 了)/, sense: ONLY },
  { token: '나', after: /(?:收音，?接|[가-힣] \+|不用) $/, sense: OR },
  { token: '나', before: /^ 和 이나/, sense: OR },
  { token: '나', after: /(?:다，接|的词接) $/, sense: SEEMS },
  {
    token: '다',
    after: /(?:提问时?把|干脆的) $/,
    sense: part('（正式的句尾）', 'ending of a formal sentence'),
  },
  {
    token: '한',
    after: /(?:^|[사오가있없하않])는 $/,
    before: /^ (?!(?:시간|달|번|개|명|사람|가지)(?![가-힣]))/,
    sense: part('（-는 한）只要', '(-는 한) as long as'),
  },
  { token: '보다', after: /接 $/, sense: THAN },
  { token: '긴', after: /-$/, word: '기는', sense: part('……是……（，可是）', '(it) is …, but') },
  { token: /^자(?:고|는)$/, after: /-$/, word: '자고', sense: part('（转告提议）……吧', 'that we should …') },
  {
    token: /^달라$/,
    after: /[아어] $/,
    word: '주다',
    sense: sense('v', '（请对方）给；帮', 'to give (me); to do for (me)'),
  },
  { token: '와', after: /接 $/, sense: part('和', 'and') },
  {
    token: '밖에',
    after: /(?:^|接 |用 ?“?|“|\+ |…|。)$/,
    before: /^(?:：| 안| →| (?:接|后面|和)| 없다”| 없어요[，,]|”(?:。|后面|是只有|加否定|表示|说|和))/,
    sense: part('只有（后面是否定）', 'only (with a negative)'),
  },
  { token: '나요', after: /-$/, sense: part('（客气地问）……吗', '(asks politely)') },
  { token: '네', after: /-$/, sense: part('（感叹的词尾）……啊', '(ending of surprise)') },
  { token: '든', after: /-$/, sense: part('不管；或者', 'no matter; or') },
  { token: '기를', after: /-$/, word: '기', sense: part('（把动词变成名词）', 'makes a noun of a verb') },
  { token: '는다고요', sense: part('（没听清或吃惊）你说……？', 'did you say that …?') },
  { token: /^[이기]$/, before: /^(?: \/ 히| \((?:피|사)동)/, word: '이', sense: PASSIVE },
  { token: '지다', after: /(?:-|加 |adds? )$/, sense: BECOMES },
  { token: /^[져졌]어?요$/, after: /(?:加“|[用…] |uses? |add |비싸고 )$/, word: '지다', sense: BECOMES },
  { token: '이', after: /일[、,] ?$/, sense: sense('num', '二', 'two') },
  { token: '이', before: /^(?:、| or )그/, sense: sense('det', '这', 'this') },
  { token: '이', after: /\($/, before: /^\)/, sense: part('（收音后加的 이）', 'added after a consonant') },
  {
    token: '이',
    after: /[^가-힣\s(] ?$/,
    before: /^(?! ?[가-힣])(?!.{0,12}(?:“this”|Sino|这|teeth|牙))/,
    sense: SUBJECT,
  },
  {
    token: '하고',
    after: QUOTED,
    before: /^(?! [가-힣]|[가-힣])|^ (?:같|똑같|비슷)/,
    sense: part('和', 'with; and'),
  },
  { token: '보다', before: /^ → [가-힣]+보다/, sense: THAN },
  { token: '보다', after: /(?:加|用|takes|with) ?“?$/, before: NO_WORD, sense: THAN },
  {
    token: '보다',
    before: /^”? ?(?:follows|never comes|跟着|就?接在|放在|前面|后面|一起说比|더”|어제)/,
    sense: THAN,
  },
  { token: '보다', after: /(?:나|[ㄴ은는던한]가) $/, sense: sense('v', '好像（猜测）', 'it seems') },
  {
    token: '보다',
    after: /[가나사서써봐와워춰꿔커켜려여아어해타] $/,
    sense: sense('v', '（动词后）试试', 'to try (after a verb)'),
  },
  { token: '부터', before: /^”(?:在这里)?是先(?!从)/, sense: part('先（做）', 'first') },
  { token: '에', before: /^”(?:在这里)?是每/, sense: part('每', 'per') },
  { token: '에', before: /^ 놀[라란랐]/, sense: part('被；因为', 'by; at') },
  {
    token: '에',
    before: /^ (?:따라|따르|의하|의해)/,
    sense: part('（에 따라）按照；看', '(에 따라) depending on'),
  },
  { token: '에', before: /^ 전화/, sense: part('（打）给', 'to (a number)') },
  {
    token: '에',
    after: /押金和月租时，中间用“$/,
    sense: part('（押金）加（月租）', 'and (a deposit and the rent)'),
  },
  { token: '로', before: /^”是从/, sense: part('从；经过', 'by way of; through') },
  { token: '만이라도', sense: part('哪怕只', 'at least; if only') },
  {
    token: '고',
    after: /-$/,
    before: /^ 있/,
    sense: part('（-고 있다）正在；……着', '(-고 있다) to be doing'),
  },
  { token: '고', after: /-$/, before: /^ 싶/, sense: part('（-고 싶다）想……', '(-고 싶다) to want to') },
  {
    token: '고',
    after: /\($/,
    before: /^\)/,
    sense: part('（词尾，可以省略）', 'part of the ending that may be left out'),
  },
  { token: '보다', after: /(?:考试|exam)[^。.]*“$/i, sense: sense('v', '考（试）', 'to take (an exam)') },
  { token: '들다', before: /^”(?:在这里)?是举/, sense: sense('v', '举；抬起', 'to raise') },
  {
    token: '라고',
    after: /으\)$/,
    sense: part('（转告要求）叫……；好让……', '(reports a request) to …; so that …'),
  },
  { token: '보다는', sense: part('比起……（，还是）', 'rather than') },
  { token: '까지', before: /^”(?:在这里)?(?:是|强调)连/, sense: part('连……也', 'even') },
  { token: '사', before: /^- \+/, word: '사다' },
  { token: '오', before: /^- \+/, word: '오다' },
  { token: '열', before: /^- \+/, word: '열다' },
];
