import { type Homograph, sense } from '../homograph';

/** Words that a lesson names in a Chinese note: “停车也叫 park”. */
export const NAMED_WORDS: Homograph[] = [
  { token: 'lift', after: /英国人?说“$/, sense: sense('n', '电梯', 'elevator') },
  { token: 'can', after: /罐也叫“$/, sense: sense('n', '罐子', 'a metal box for food') },
  { token: 'china', after: /小写的“$/, sense: sense('n', '瓷器', 'fine white cups and plates') },
  { token: 'march', after: /小写的“$/, sense: sense('v', '行军', 'to walk like soldiers') },
  { token: 'bank', after: /河岸也叫“$/, sense: sense('n', '河岸', 'the side of a river') },
  { token: 'park', after: /停车也叫“$/, sense: sense('v', '停车', 'to leave a car') },
  { token: 'will', after: /遗嘱也叫“$/, sense: sense('n', '遗嘱', 'it says who gets what after a death') },
  {
    token: 'turn',
    after: /轮到谁也叫“$/,
    sense: sense('n', '轮到（谁）', 'the time when one may do something'),
  },
  { token: 'check', after: /“✓”也叫“$/, sense: sense('n', '勾号（✓）', 'the sign ✓') },
  { token: 'on', after: /试穿衣服要加“$/, sense: sense('adv', '（try on）穿上', '(try on) on the body') },
  { token: 'take', after: /拍照”?用 ?“?$/, sense: sense('v', '拍（照）', 'to make (a photo)') },
  { token: 'take', after: /药[^。]*用 ?“?$/, sense: sense('v', '吃（药）', 'to swallow (medicine)') },
  {
    token: 'have',
    after: /(?:^|[^a-z])用 $/,
    before: /^ 说吃饭/,
    sense: sense('v', '吃；喝', 'to eat or drink'),
  },
  {
    token: 'have',
    after: /吃饭[^。]*用 $/,
    sense: sense('v', '吃；喝；过（得）', 'to eat or drink; to spend (time)'),
  },
  {
    token: 'for',
    after: /付的是钱，$/,
    sense: sense('prep', '（pay for）付……的钱', '(pay for) tells what you get for your money'),
  },
  { token: 'fast', after: /空腹（$/, sense: sense('n', '禁食；斋戒', 'a time without food') },
  { token: 'glasses', after: /“sun”加“$/, sense: sense('n', '眼镜', 'they help you see') },
  { token: 'see', after: /“I $/, before: /^”/, sense: sense('v', '明白', 'to understand') },
  { token: 'cook', after: /(?:厨师”|做饭的人)是 ?“?$/, sense: sense('n', '厨师', 'who makes the food') },
  {
    token: 'on',
    after: 'depend 后面总是',
    sense: sense('prep', '（depend on）看……；靠……', '(depend on) tells what decides or what one needs'),
  },
];
