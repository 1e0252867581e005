import { chineseAsWritten } from '../../src/i18n/traditional/chineseContent';

/** Characters that only Japan writes so, each with the one of a Chinese keyboard. */
const PAIRS =
  '気气円圆乗乘毎每駅驿晩晚転转楽乐帰归遅迟歩步図图焼烧様样読读売卖広广窓窗黒黑顔颜変变薬药伝传悪恶歯齿髪发産产働动覚觉壊坏桜樱証证発发姉姐塩盐単单隣邻歳岁' +
  '対对軽轻蔵藏効效鉄铁値值説说関关増增観观緑绿鶏鸡営营験验絵绘続续絶绝継继頼赖専专黙默喫吃覧览拝拜応应経经険险豊丰穏稳価价査查譲让隠隐検检雑杂訳译勧劝満满総总' +
  '涙泪騒骚渉涉実实両两舎舍臓脏痩瘦団团帯带収收渋涩麺面';
const chinese = new Map((PAIRS.match(/../gu) ?? []).map(([kanji = '', typed = '']) => [kanji, typed]));

/** A Japanese word as it comes out of a Chinese keyboard: 友達 as 友达. Both keyboards of Chinese give the same. */
export const kanjiInChinese = (word: string): string =>
  chineseAsWritten(word, 'zh-TW').replace(/\p{Script=Han}/gu, (kanji) => chinese.get(kanji) ?? kanji);
