/*
 * Chooses the meaning of a few Thai words from the characters directly before (`after`, ending in
 * `$`) or behind them (`before`, starting with `^`), and names the dictionary word along with the
 * sense.
 */
import { type Homograph, sense } from './homograph';

/**
 * Either side is enough: ผมสั้น fits by what follows, สระผม by what comes first.
 */
const HAIR = sense('n', '头发', 'hair');

/**
 * In the last entry ที่ stands for more than itself: in จองที่นั่ง it has จอง before it and นั่ง
 * behind it, so `word` names the whole ที่นั่ง.
 */
export const THAI_HOMOGRAPHS: Homograph[] = [
  {
    token: 'สาย',
    after: /(?:รถ|รถเมล์|รถไฟ|กี่)$/,
    word: 'สาย',
    sense: sense('count', '（公交、地铁）路；线', 'line (of a bus or train)'),
  },
  { token: 'ผม', before: /^(?:ยาว|สั้น|หงอก|หยิก|ร่วง)/, word: 'ผม', sense: HAIR },
  { token: 'ผม', after: /(?:สระ|ตัด|หวี|เป่า|ย้อม|เส้น|ทรง)$/, word: 'ผม', sense: HAIR },
  {
    token: 'คุณ',
    before: /^(?:พ่อ|แม่|หมอ|ครู|ลุง|ป้า|ยาย|ปู่|ย่า|น้า|ตา(?!ม))/,
    word: 'คุณ',
    sense: sense('part', '（尊称）', '(polite, before a title)'),
  },
  {
    token: 'เพราะ',
    after: /(?:เพลง|เสียง|ร้อง)\S{0,8}$/,
    before: /^(?:มาก|ดี|จัง|ที่สุด|ไหม|\s|$)/,
    word: 'เพราะ',
    sense: sense('adj', '好听', 'pleasant to hear'),
  },
  {
    token: 'ด้วย',
    before: /^(?:บัตร|เงิน|มือ|ตะเกียบ|ช้อน|รถ|ภาษา|เครื่อง)/,
    word: 'ด้วย',
    sense: sense('prep', '用', 'with; by'),
  },
  {
    token: 'คืน',
    before: /^(?:เงิน|ของ|หนังสือ|ร่ม|รถ|ตั๋ว|บัตร|กุญแจ)/,
    word: 'คืน',
    sense: sense('v', '还；退还', 'to give back'),
  },
  {
    token: 'ที่',
    after: /(?:มี|จอง|หา|เลือก|เปลี่ยน|ขอ)$/,
    before: /^นั่ง/,
    word: 'ที่นั่ง',
    sense: sense('n', '座位', 'seat'),
  },
];
