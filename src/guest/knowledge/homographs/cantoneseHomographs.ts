/*
 * Rules that settle which sense a Cantonese word has from the characters right around it. An after
 * pattern ends in $ and is tested on the text in front of the token, and a before pattern starts
 * with ^ and is tested on the text behind it. Rules for one token, such as the two for 得, are told
 * apart by these neighbours.
 */
import { type Homograph, sense } from './homograph';

/**
 * No spaces stand between words here, so the patterns touch the token directly. Traditional and
 * simplified characters both fit, but word names one form: 话 leads to 話. 講得好 fits the second 得
 * rule, with 講 in front and 好 behind. 唔好睇電視 is “don’t watch”, while 唔好睇呀 is turned down by the
 * lookahead.
 */
export const CANTONESE_HOMOGRAPHS: Homograph[] = [
  {
    token: /^[請请]$/,
    after: /(?:^|[，。、！？： ])$/,
    before: /^(?!你|佢|我|食|飲|饮)\p{L}/u,
    word: '請',
    sense: sense('v', '请（礼貌）', 'please'),
  },
  {
    token: '包',
    after: /[買买一兩两三四五幾几呢嗰]$/,
    word: '包',
    sense: sense('count', '包；袋', 'packet; bag'),
  },
  {
    token: '成',
    after: /[一二兩两三四五六七八九]$/,
    word: '成',
    sense: sense('count', '成（十分之几）', 'tenth; ten per cent'),
  },
  { token: /^[話话]$/, after: /嘅$/, word: '話', sense: sense('part', '（……嘅話）……的话', 'if') },
  {
    token: '得',
    after: /[樓楼，色]$/,
    before: /^(?:我|你|佢|條|条|一)/,
    word: '得',
    sense: sense('v', '只有', 'there is only'),
  },
  {
    token: '得',
    after: /[講讲食行瞓做寫写唱跑玩睇聽听煮學学著着開开過过飲饮瘦]$/,
    before: /^(?:好|幾|几|太|快|慢|唔(?![得到]))/,
    word: '得',
    sense: sense('part', '得（怎么样）', 'tells how it is done'),
  },
  {
    token: /^[邊边]$/,
    after: /[左右呢嗰前後后東东南西北]手?$/,
    word: '邊',
    sense: sense('n', '边', 'side'),
  },
  {
    token: '下',
    after: /[睇試试等諗谂傾倾問问食玩行幫帮休息聽听]$/,
    before: /^(?![一個个晝昼面])/,
    word: '下',
    sense: sense('count', '一下', 'for a moment'),
  },
  {
    token: '先',
    after: /[點点分鐘钟日年月半]$/,
    before: /^[開开到返食有收起瞓]/,
    word: '先',
    sense: sense('adv', '才', 'only then'),
  },
  {
    token: /^[對对]$/,
    before: /^(?:你|我|佢|人|呢|嗰|自己|身體|身体|\S{1,4}(?:敏感|有興趣|有兴趣))/,
    word: '對',
    sense: sense('prep', '对；对于', 'to; towards'),
  },
  {
    token: /^[涼凉]$/,
    after: /(?:[轉转好幾几]|天氣|天气)$/,
    word: '涼',
    sense: sense('adj', '凉', 'cool'),
  },
  { token: '唔好', after: /得$/, word: '唔好', sense: sense('adj', '不好', 'not well') },
  {
    token: '唔好睇',
    before: /^(?![㗎架嘅喎啦喇呀啊])\p{L}/u,
    word: '唔好睇',
    sense: sense('phrase', '不要看', 'don’t watch'),
  },
  {
    token: '住',
    after: /[着著揸拎睇等帶带戴坐企望跟攬揽]$/,
    word: '住',
    sense: sense('part', '着（正在这样）', 'tells that it goes on'),
  },
];
