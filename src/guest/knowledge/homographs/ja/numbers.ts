/*
 * Tells Japanese counters, ordinals and lengths of time from other readings of the same letters,
 * by the text on either side. The list goes ahead of the verbs and small words in ja.ts, so what
 * fits here is settled before them. An ordinal can come cut in three ways, and there are rules for
 * each: 二本目 whole, 本目 after a digit, and 目 after 三回. Where the token is not the dictionary's
 * spelling, word names the entry, as 枚 for まい.
 */
import { type Homograph, sense } from '../homograph';

const FLAT = sense('count', '张', 'counts flat things');
/**
 * 十分 can also mean “enough”, so ten minutes needs a sign on one side: 駅から before it, or 待 after
 * it. で is such a sign, too, unless す, し, は, も, き or あ follows: 十分で行く fits, 十分です does not.
 */
const TEN_MINUTES = sense('n', '（じゅっぷん）十分（钟）', '(じゅっぷん) ten minutes');
/**
 * At least two numerals must stand before 時間: 十二時間 fits, 二時間 does not.
 */
const HOURS = sense('count', '小时', 'hours');

/** 一つ目, 二本目 and 三回目: the counter tells what is counted, and matters little. */
const ORDINALS = [
  'first',
  'second',
  'third',
  'fourth',
  'fifth',
  'sixth',
  'seventh',
  'eighth',
  'ninth',
  'tenth',
].map((en, i): Homograph => {
  // The numerals and the English words run in step: i = 1 gives 二 and “second”, and the token fits
  // 二本目 but not 十二本目, which falls to the rule for longer numbers.
  const number = '一二三四五六七八九十'[i];
  return {
    token: new RegExp(`^${number}.目$`),
    sense: sense('n', `第${number}（个、次、把……）`, `the ${en}`),
  };
});

export const NUMBERS: Homograph[] = [
  ...ORDINALS,
  {
    token: /^[一二三四五六七八九十百]{2,}.目$/,
    sense: sense('n', '第……（个、次）', 'tells the order: first, second'),
  },
  {
    token: /^[回本番人年日枚冊杯個軒階台匹度週]目$/,
    after: /[0-9０-９]$/,
    sense: sense('n', '第……（个、次）', 'tells the order: first, second'),
  },
  {
    token: 'さん',
    after: /^$/,
    before: /^$/,
    sense: sense('num', '三；（称呼）先生，女士', 'three; Mr., Ms.'),
  },
  { token: 'はい', after: /(?:二|三|饮料用“)$/, word: '杯', sense: sense('count', '杯', 'cups; glasses') },
  { token: 'まい', after: /(?:二|扁平的“?|纸用“)$/, word: '枚', sense: FLAT },
  { token: 'まい', before: /^”数/, word: '枚', sense: FLAT },
  { token: 'まい', before: /^(?:，| for sheets)/, word: '枚', sense: FLAT },
  {
    token: '日',
    after: /[0-9０-９]$/,
    sense: sense('count', '日，号；天', 'day of the month; days'),
  },
  {
    token: /^一?本$/,
    after: /(?:電車|バス)を$/,
    word: '本',
    sense: sense('count', '班（车）', 'counts trains and buses'),
  },
  // 一本书 is Chinese.
  {
    token: '本',
    after: /[0-9０-９一二三四五六七八九十何]$/,
    before: /^(?!书)/,
    sense: sense('count', '（细长物）根，支', 'counts long things'),
  },
  { token: '十分', after: /(?:時|歩いて|あと|約|駅から|家から|毎[日朝晩])$/, sense: TEN_MINUTES },
  {
    token: '十分',
    before:
      /^(?:待|遅|歩|走|前|後|間|ほど|[ぐく]らい|しか|おき|ごと|以内|過ぎ|すぎ|進|で(?![すしはもきあ])|も?かか)/,
    sense: TEN_MINUTES,
  },
  { token: /^[一二三四五六七八九十百]{2,}時間$/, word: '時間', sense: HOURS },
  { token: /^[二三四五六七八九十百]+点$/, word: '点', sense: sense('count', '……分', 'points (in a test)') },
  {
    token: '分',
    after: /時[0-9０-９]+$/,
    sense: sense('count', '（几点几）分', 'minutes past the hour'),
  },
  {
    token: '目',
    after: /[0-9０-９一二三四五六七八九十何][つ回本番人年日枚冊杯個軒階台匹度週]$/,
    sense: sense('count', '第……（个、次）', 'tells the order: first, second'),
  },
];
