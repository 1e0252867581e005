import { addPiece, type LookupPiece } from './lookupPieces';
import { indexOfTerms, NO_TERMS, type WordIndex, wordAt } from './wordIndex';
import { wordSegmenter } from './wordSegmentation';

const HAN_RUN = /\p{Script=Han}+|\P{Script=Han}+/gu;
const HAN = /\p{Script=Han}/u;

/**
 * The cost of a piece. Known words beat a word that only the platform knows, even if each has one character; that word
 * beats unknown characters. Where two known words overlap, one with a meaning counts more: 着|手套, not 着手|套.
 */
const COST = {
  known: 1,
  unexplained: 1.01,
  boundCharacter: 0.99,
  platformCharacter: 1.1,
  unknown: 3,
  degree: 0.001,
};

/** Of two ways that cost the same, “very” stands alone: 好|感人, not 好感|人. But 好多|事. */
const DEGREE = /^[好最太幾几咁唔][^多]$/;

/** Characters that mean something else in most words than alone: 市值, 交流, 受害. Then the platform’s word counts more. */
const BOUND =
  /[相市公因友朋機机史今心頭头手生天地火風风工明覺觉影尾口面名味聲声聽听開开打落放行走上出入收為为切單单場场轉转交流受升實实亂乱足客令理使讓让後后內内進进強强派排損损款貨货隊队射算封衝冲激救磨戒覆考爆牌罰罚球播廠厂]/;
/** Beside these, the platform takes phrases for words: 我想, 一個, 有人. */
const FREE =
  /[我你佢您人有冇想要去就個个一二三四五六七八九十兩两幾几半百千萬万唔咗喺在嘅的同都好太嚟來来到再又先只隻张張條条次位本間间杯碗和是係系會会能可最很咁啲未完錯错晒埋返緊紧吓過过得住定新起下成]/;
const isBound = (word: string): boolean => word.length === 2 && BOUND.test(word) && !FREE.test(word);

/**
 * What follows where characters are no word, though they may be one elsewhere: 見到你好開心, 做完成日嘢, 搭錯過一次車,
 * 最好食, 成本書.
 */
const NO_WORD_BEFORE: Partial<Record<string, RegExp>> = {
  你好: /^[^呀啊嗎吗嘛呢]/,
  完成: /^日/,
  唔錯: /^過/,
  唔错: /^过/,
  錯過: /^(?:[一兩幾三]次|[車路])/,
  错过: /^(?:[一两几三]次|[车路])/,
  同時: /^間/,
  同时: /^间/,
  最好: /^(?:[食睇飲饮玩聽听](?:[㗎嘅，。！？]|$)|味|笑)/,
  成本: /^[書书小雜杂字]/,
  教會: /^(?:咗|[我你佢人])/,
  教会: /^(?:咗|[我你佢人])/,
  着緊: /^[件條對套咩]/,
  着紧: /^[件条对套咩]/,
  着涼: /^鞋/,
  着凉: /^鞋/,
  多得: /^[^你佢我]/,
  唔理: /^想/,
  冇用: /^心/,
  人生: /^[日病仔]/,
  整定: /^[係系]/,
  完全: /^[馬马程]/,
  放大: /^假/,
  眼紅: /^[晒咗]/,
  眼红: /^[晒咗]/,
  條數: /^[學字碼]/,
  条数: /^[学字码]/,
  好食: /^[油煙烟力懶懒]/,
  放入: /^口/,
  幾好: /^[食睇玩聽飲笑]/,
  几好: /^[食睇玩听饮笑]/,
  好睇: /^[重低死化住開开返]/,
  完整: /^[個个]/,
  仔女: /^朋/,
  女生: /^(?:得|日(?!日)|咗|病|仔)/,
  工人: /^工(?![作資资會会])/,
  會面: /^[對对臨临試试]/,
  会面: /^[對对臨临試试]/,
  仔細: /^[個路]/,
  仔细: /^[个路]/,
  聽講: /^(?:[座笑書故]|大話)/,
  听讲: /^(?:[座笑书故]|大话)/,
  講真: /^[係相話]/,
  讲真: /^[系相话]/,
  放過: /^[去嚟]/,
  放过: /^[去嚟]/,
  大衣: /^[櫃柜]/,
  食藥: /^水/,
  食药: /^水/,
  到時: /^間/,
  到时: /^间/,
  少見: /^[面到]/,
  少见: /^[面到]/,
  一起: /^[身床樓楼]/,
};

/** The same by the last character of a word: 行街|市, 執行|李, 好心|急, 新手|機, 出門|口, 日出|嚟, 再見|到. */
const GOES_ON: Partial<Record<string, RegExp>> = {
  街: /^市/,
  行: /^李/,
  心: /^[急痛軟软淡煩烦酸情機机]/,
  手: /^[機机袋套襪袜錶表]/,
  出: /^[嚟去]/,
  見: /^到/,
  见: /^到/,
  門: /^口(?!岸)/,
  门: /^口(?!岸)/,
};

/** What goes before where they are no word: 佢對你好, 煮到八成熟, 聽得到, 我同一個朋友. */
const NO_WORD_AFTER: Partial<Record<string, RegExp>> = {
  你好: /[對对]$/,
  成熟: /[一二三四五六七八九]$/,
  得到: /[做睇聽听食去行搵揾見见諗谂估講讲搞買买飲饮寫写攞收感學学用掂]$/,
  同一: /[我你佢哋]$/,
  對手: /[我你佢]$/,
  日後: /[一二兩三四五六七八九十幾半]$/,
  日后: /[一二两三四五六七八九十几半]$/,
  一時: /[十廿]$/,
  一时: /[十廿]$/,
  得返: /[整修做攞搵揾追救補补換换食拎記记]$/,
  对手: /[我你佢]$/,
  相同: /[張张啲幅]$/,
  算啦: /[先再]$/,
};

/** 用完好甩頭髮, 食完先走: how it is once it is done. */
const AFTER_DONE = /^完(?:好|先)$/;

/** 執好間房先好玩電腦: then he may play. */
const MAY = /^好[食玩睇飲饮聽听]$/;
const NO_PARTICLE = /^[^㗎嘅呀啦喇啊嘛吖過过]/;

/** 二十八點 has no “eight o’clock”, 四十五分鐘 no quarter of an hour, and 第二十頁 is not the second. */
const NUMBER = /^[二兩两三四五六七八九十]./;
const ORDINAL = /^第[一二兩两三四五六七八九]$/;
const AFTER_NUMBER = /[一二兩两三四五六七八九十百千萬万]$/;

function isTorn(word: string, run: string, at: number): boolean {
  if (word.length === 1) return false;
  const [before, after] = [run.slice(0, at), run.slice(at + word.length)];
  return (
    (NUMBER.test(word) && AFTER_NUMBER.test(before)) ||
    (ORDINAL.test(word) && /^[十百千]/.test(after)) ||
    (AFTER_DONE.test(word) && !after.startsWith('無')) ||
    (MAY.test(word) && before.endsWith('先') && NO_PARTICLE.test(after)) ||
    (NO_WORD_BEFORE[word] ?? GOES_ON[word.slice(-1)])?.test(after) ||
    (NO_WORD_AFTER[word]?.test(before) ?? false)
  );
}

/** The platform's words by where they begin. It cuts Cantonese like Mandarin. */
function platformWords(run: string): ReadonlyMap<number, string> {
  const segments = wordSegmenter('yue')?.segment(run) ?? [];
  return new Map([...segments].map(({ index, segment }) => [index, segment]));
}

/** The cheapest way through a run of characters, found from its end. */
function cutRun(run: string, terms: WordIndex, unexplained: WordIndex): string[] {
  const platform = platformWords(run);
  const rest: { cost: number; word: string }[] = [];
  rest[run.length] = { cost: 0, word: '' };
  for (let at = run.length - 1; at >= 0; at -= 1) {
    let best = { cost: Number.POSITIVE_INFINITY, word: '' };
    const offer = (word: string, price: number) => {
      const cost = price + (rest[at + word.length]?.cost ?? Number.POSITIVE_INFINITY);
      if (cost < best.cost) best = { cost, word };
    };
    // Every known word that starts here, the longest first.
    const offerAll = (words: WordIndex, price: number) =>
      wordAt(words, run, at, (word) => {
        if (!isTorn(word, run, at)) offer(word, price + (DEGREE.test(word) ? COST.degree : 0));
        return false;
      });
    offerAll(terms, COST.known);
    offerAll(unexplained, COST.unexplained);
    const segment = platform.get(at);
    if (segment && segment.length > 1 && !isTorn(segment, run, at))
      offer(segment, segment.length * (isBound(segment) ? COST.boundCharacter : COST.platformCharacter));
    offer(String.fromCodePoint(run.codePointAt(at) ?? 0), COST.unknown);
    rest[at] = best;
  }
  const words: string[] = [];
  for (let at = 0; at < run.length; at += words.at(-1)?.length ?? 1)
    words.push(rest[at]?.word || run.slice(at));
  return words;
}

/** Cantonese has no spaces, and half of its words have one character. `unexplained` are known words without a meaning. */
export function cutCantonese(
  text: string,
  knownTerms: readonly string[],
  unexplained: readonly string[] = NO_TERMS,
): LookupPiece[] {
  const terms = indexOfTerms(knownTerms);
  const others = indexOfTerms(unexplained);
  const pieces: LookupPiece[] = [];
  for (const [run] of text.matchAll(HAN_RUN)) {
    if (!HAN.test(run)) addPiece(pieces, 'text', run);
    else for (const word of cutRun(run, terms, others)) addPiece(pieces, 'token', word);
  }
  return pieces;
}

/** Mandarin has the same characters: a text is Cantonese if most of its words are known to be. */
export function isCantonese(text: string, knownWords: readonly string[]): boolean {
  const { words } = indexOfTerms(knownWords);
  const pieces = cutCantonese(text, knownWords);
  return pieces.filter(({ value }) => words.has(value)).length * 2 > pieces.length;
}
