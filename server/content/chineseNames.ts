import { textIn } from './localized';

/** Chinese words for the same thing. The meanings of an edition use only one of them. */
const SAME = [
  ['出租车', '计程车', '的士'],
  ['公交车', '公共汽车', '公车', '巴士'],
  ['地铁', '捷运'],
  ['自行车', '脚踏车', '单车'],
  ['摩托车', '机车'],
  ['飞机场', '机场'],
  ['酒店', '宾馆', '旅馆', '饭店'],
  ['餐厅', '餐馆', '饭馆', '饭店'],
  ['超市', '超级市场'],
  ['厕所', '洗手间', '卫生间'],
  ['浴室', '洗澡间'],
  ['幼儿园', '幼稚园'],
  ['早饭', '早餐'],
  ['午饭', '午餐'],
  ['晚饭', '晚餐'],
  ['便当', '盒饭'],
  ['方便面', '泡面'],
  ['土豆', '马铃薯'],
  ['西红柿', '番茄'],
  ['橙子', '柳橙'],
  ['冰淇淋', '冰激凌', '雪糕'],
  ['奶酪', '芝士', '起司'],
  ['黄油', '牛油'],
  ['勺子', '汤匙'],
  ['冰箱', '雪柜'],
  ['空调', '冷气'],
  ['电脑', '计算机'],
  ['手机', '移动电话'],
  ['网络', '网路', '互联网'],
  ['圆珠笔', '原子笔'],
  ['行李箱', '旅行箱'],
  ['地址', '住址'],
  ['妈妈', '母亲'],
  ['爸爸', '父亲'],
  ['爷爷', '祖父'],
  ['奶奶', '祖母'],
  ['外公', '姥爷'],
  ['外婆', '姥姥'],
  ['妻子', '太太', '老婆'],
  ['丈夫', '先生', '老公'],
  ['医生', '大夫', '医师'],
  ['早上', '早晨'],
  ['汉语', '中文'],
  ['星期天', '星期日', '礼拜天', '礼拜日', '周日'],
  ...[...'一二三四五六'].map((day) => [`星期${day}`, `礼拜${day}`, `周${day}`]),
].map((names) => names.flatMap((name) => [name, textIn({ zh: name, en: '' }, 'zh-TW')]));

/** The same text with each other name in it: "公車站" also as "公交车站". */
export const otherwiseInChinese = (text: string): string[] =>
  SAME.flatMap((names) => {
    const said = names.find((name) => text.includes(name));
    return said ? names.filter((name) => name !== said).map((name) => text.replace(said, name)) : [];
  });
