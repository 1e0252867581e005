/*
 * Chooses the meaning of a Thai word from the characters that touch it. Thai puts no spaces
 * between words, so the patterns join straight onto the token, and a space in them stands for a
 * pause or is itself part of the clue. `after` reads backwards from the token and ends in `$`;
 * `before` reads forwards and starts with `^`. Some patterns hold Chinese words and quotation
 * marks, because a Thai word may also stand quoted inside a Chinese explanation. Senses needed by
 * more than one entry are named first, and TONE is the shared list that marks both “tone” and
 * “tone mark”.
 */
import { type Homograph, sense } from './homograph';

/**
 * Serves both entries for ผม, which is also the pronoun “I”. A describing word behind it (ผมยาว)
 * or a word for washing, cutting or combing in front of it (ตัดผม) is enough by itself to mean
 * hair. ผมชอบ fits neither pattern, so these entries leave the pronoun alone.
 */
const HAIR = sense('n', '头发', 'hair');
/**
 * Both halves of ที่อยู่ lead here when the word has been cut into ที่ and อยู่. Each of the two
 * entries is anchored at both ends: for ที่ the text before must be empty and the text after
 * exactly อยู่, and for อยู่ it is the other way round. In a longer text ที่ followed by อยู่
 * often means “who is at”, so loosening an anchor would turn that into an address. Both set `word`
 * to ที่อยู่, so either half names the whole word.
 */
const ADDRESS = sense('n', '地址', 'address');
/**
 * ได้ means getting something when อยาก stands right before it (อยากได้) or when ของ or งาน
 * follows (ได้งาน). The second entry sets nothing for the text before, so ไม่ได้งาน fits it too.
 */
const GET = sense('v', '得到', 'to get');

/**
 * For ที่ the side on which the number stands decides. In สองที่ครับ the number comes first and a
 * polite word follows, so two portions are meant. The entry also accepts a space or the end of the
 * text after ที่, but nothing else: สองที่นั่ง does not fit, because นั่ง follows. The numbers are
 * words from one to five, not digits. The other entry finds ที่ quoted in a Chinese sentence about
 * portions.
 */
const PORTION = sense('count', '（一）份', 'portion');
/**
 * Here the number comes behind: ที่สาม is “third”, while สามที่ at the end of a text is three
 * portions. The beginning เท่าไ covers both spellings, เท่าไร and เท่าไหร่, and the entry for
 * those words gives them “which (number)” after ที่, so the two halves of the question agree. The
 * other entry finds ที่ quoted in front of the Chinese words for adding a number.
 */
const ORDER = sense('part', '第（几）', '(makes “third” of “three”)');

/** The names of the tones and of their marks. */
const TONE = /^(?:สามัญ|เอก|โท|ตรี|จัตวา)/;

/**
 * A listed word fits as soon as the text begins or ends with it, so longer words must be shut out
 * by hand: ตา(?!ม) lets คุณตา be a title but not คุณตาม. The lookbehind for มา does the same for a
 * person or a pause: in รอมานาน the text before is รอ, so it means “until now”, but เขามาสามวัน is
 * stopped by เขา. Gaps such as \S{0,12} count vowel and tone signs as characters too: ไฟ in
 * เปิดไฟด้วยครับ uses two of the twelve. น before a full stop is left out, since น. is how clock
 * times are written.
 */
export const HOMOGRAPHS: Homograph[] = [
  {
    token: 'สาย',
    after: /(?:รถ|รถเมล์|รถไฟ|รถไฟฟ้า|กี่)$/,
    sense: sense('count', '（公交、地铁）路；线', 'line (of a bus or train)'),
  },
  {
    token: 'เลย',
    after: /(?<!ไม่)ได้$/,
    sense: sense('adv', '（ได้เลย）尽管；就', '(ได้เลย) go ahead; right away'),
  },
  { token: 'สาย', after: /รับ$/, sense: sense('n', '电话（打进来的）', 'phone call') },
  { token: 'ผม', before: /^(?:ยาว|สั้น|หงอก|หยิก|ร่วง)/, sense: HAIR },
  { token: 'ผม', after: /(?:สระ|ตัด|หวี|เป่า|ย้อม|เส้น|ทรง)$/, sense: HAIR },
  {
    token: 'คุณ',
    before: /^(?:พ่อ|แม่|หมอ|ครู|ลุง|ป้า|ยาย|ปู่|ย่า|น้า|ตา(?!ม))/,
    sense: sense('part', '（尊称）', '(polite, before a title)'),
  },
  {
    token: 'คุณ',
    before: /^(?:นิด|ลี่|หลี่|มาลี|ต้น|สมชาย|เอก|นุ่น| 加名字)/,
    sense: sense('part', '（尊称）先生；女士', '(polite) Mr.; Ms.'),
  },
  {
    token: 'แขน',
    after: /เสื้อ\S{0,8}$/,
    before: /^(?:ยาว|สั้น|กุด)/,
    sense: sense('n', '袖子', 'sleeve'),
  },
  { token: 'แขน', before: /^เสื้อ/, sense: sense('n', '袖子', 'sleeve') },
  { token: 'เท่าไร|เท่าไหร่', after: /ที่$/, sense: sense('num', '（第）几', 'which (number)') },
  {
    token: 'เพราะ',
    after: /(?:เพลง|เสียง|ร้อง)\S{0,8}$/,
    before: /^(?:มาก|ดี|จัง|ที่สุด|ไหม|\s|$)/,
    sense: sense('adj', '好听', 'pleasant to hear'),
  },
  {
    token: 'ด้วย',
    before: /^(?:บัตร|เงิน|มือ|ตะเกียบ|ช้อน|ปากกา|รถ|ภาษา|เครื่อง)/,
    sense: sense('prep', '用', 'with; by'),
  },
  {
    token: 'ด้วย',
    after:
      /(?:ช่วย|กรุณา|รบกวน|ขอโทษ|ระวัง|(?:ขอ|เปิด|ปิด|คิด|เก็บ|เช็ก|เช็ค|บอก|โทร|จอด|ส่ง)(?!วัน|ทุก|ถึง)[^\s]{0,12})$/,
    before: /^(?:นะ|ครับ|ค่ะ|คะ|\s|[！”"]|$)/,
    sense: sense('part', '（请求）请；麻烦', '(in a request) please'),
  },
  {
    token: 'คืน',
    before: /^(?:เงิน|ของ|หนังสือ|ร่ม|รถ|ตั๋ว|บัตร|กุญแจ)/,
    sense: sense('v', '还；退还', 'to give back'),
  },
  {
    token: 'ที่นั่ง',
    after: /(?:คน|เด็ก|ผู้ชาย|ผู้หญิง|เพื่อน|แมว|หมา)$/,
    sense: sense('phrase', '坐着的', 'who is sitting'),
  },
  {
    token: 'ที่',
    before: /^(?:เท่าไ|หนึ่ง|สอง|สาม|สี่|ห้า|หก|เจ็ด|แปด|เก้า|สิบ)/,
    sense: ORDER,
  },
  { token: 'ที่', before: /^”加数字/, sense: ORDER },
  { token: 'ที่', after: /份数用“$/, sense: PORTION },
  {
    token: 'ที่',
    after: /(?:ขอบคุณ|ขอบใจ|ขอโทษ|ยินดี|ดีใจ|เสียใจ)(?:มาก)?$/,
    sense: sense('conj', '（后面说为什么）', 'for; that (gives the reason)'),
  },
  {
    token: 'ที่',
    after: /(?:หนึ่ง|สอง|สาม|สี่|ห้า)$/,
    before: /^(?:ครับ|ค่ะ|\s|$)/,
    sense: PORTION,
  },
  { token: 'ที่', before: /^(?:ที่|อื่น|ขายของ)/, sense: sense('n', '地方', 'place') },
  { token: 'ที่', after: /^$/, before: /^อยู่$/, word: 'ที่อยู่', sense: ADDRESS },
  { token: 'อยู่', after: /^ที่$/, before: /^$/, word: 'ที่อยู่', sense: ADDRESS },
  // Water neither forgets nor goes shopping.
  { token: 'น้ำ', before: /^(?:ลืม|จะไป|จะซื้อ)/, sense: sense('n', '阿水（人名）', 'Nam (a name)') },
  { token: 'น้ำ', after: /(?:จาก |กาแฟกับ)$/, before: /^$/, sense: sense('n', '阿水（人名）', 'Nam (a name)') },
  { token: 'ฝน', after: /(?:ให้|บ้าน|บอก|จาก )$/, sense: sense('n', '阿雨（人名）', 'Fon (a name)') },
  // After a pause it tells what comes next; “already” stands behind its verb.
  { token: 'แล้ว', after: /(?:^|\s)$/, before: /^[^\s]/, sense: sense('conj', '然后；那么', 'then') },
  {
    token: 'แล้ว',
    before: /^(?:เจอกัน|เลี้ยว|ลูกค้า|คิดเงิน|นัด|กลืน|เข้าใจ|นอน|ไปทำงาน|กลับ|ข้าม|คุณ)/,
    sense: sense('conj', '然后；那么', 'then'),
  },
  {
    token: 'ขอ',
    before: /^(?:ดู|ถาม|คิด|ลอง|นั่ง|ยืม|เปลี่ยน|จอง|แยก|พูด|เข้า)/,
    sense: sense('v', '请让我', 'may I'),
  },
  { token: 'ขอ', before: /^ให้/, sense: sense('v', '请求；祝', 'to ask; to wish') },
  { token: 'ได้', after: /อยาก$/, sense: GET },
  { token: 'ได้', before: /^(?:ของ|งาน)/, sense: GET },
  { token: 'คิด', before: /^เงิน/, sense: sense('v', '算（钱）', 'to add up (a bill)') },
  { token: 'เป็น', after: /(?:เปลี่ยน\S{0,12}|ออกเสียง)$/, sense: sense('v', '成；变成', 'into; to become') },
  { token: 'เป็น', before: /^(?:ไข้|หวัด|โรค)/, sense: sense('v', '得（病）', 'to have (an illness)') },
  { token: 'กัน', before: /^(?:เปื้อน|”是挡)/, sense: sense('v', '挡；防', 'to keep off') },
  { token: 'กับ', after: /รู้สึกดี$/, sense: sense('prep', '对', 'about; towards') },
  // Whoever came came three days ago; whatever else one does has lasted for three days.
  {
    token: 'มา',
    after: /(?<!^|\s|ฉัน|ผม|เรา|เขา|คุณ|เธอ|แม่|พ่อ|พี่|น้อง|เพื่อน|จะ|เพิ่ง|เคย)$/,
    before:
      /^(?:นาน|ตลอด|(?:หลาย|กี่|ครึ่ง|หนึ่ง|สอง|สาม|สี่|ห้า|หก|เจ็ด|แปด|เก้า|สิบ|ยี่สิบ|\d)\S{0,8}(?:ปี|เดือน|วัน|อาทิตย์|ชั่วโมง))/,
    sense: sense('part', '（多久）以来；一直', '(for so long) until now'),
  },
  { token: 'มา', after: /โทร$/, sense: sense('part', '（打）来', '(to call) here, me') },
  {
    token: 'มานะ',
    after: /โทร$/,
    sense: sense('phrase', '（打）来哦（มา 来 + นะ）', '(call) me (มา), with a soft นะ'),
  },
  {
    token: 'ให้',
    before: /^(?:พอ|ครบ|เสร็จ|ทัน|สุก|สะอาด)/,
    sense: sense('part', '（做）到；（做）得', '(do it) until it is'),
  },
  {
    token: 'ให้',
    after: /\s$/,
    before: /^(?:ดู|ลอง|ถาม|โทร|กด|เดิน)/,
    sense: sense('part', '请（这样做）；让', '(tells what to do)'),
  },
  { token: 'อาหาร', after: /(?:หลัง|ก่อน|มื้อ)$/, sense: sense('n', '饭', 'meal') },
  { token: 'จาก', before: /^กัน/, sense: sense('v', '分别；离开', 'to part') },
  { token: 'ถึง', after: /(?:ถาม|พูด)$/, sense: sense('prep', '（问、说）到；关于', 'about') },
  {
    token: 'หลัง',
    after: /บ้าน(?:หนึ่ง|สอง|สาม|สี่|ห้า|กี่)?$/,
    before: /^(?:นี้|นั้น|ใหญ่|เล็ก|ใหม่|หนึ่ง|\s|$)/,
    sense: sense('count', '（房子）座；栋', '(counts houses)'),
  },
  { token: 'หลัง', after: /(?:ปวด|เจ็บ)$/, sense: sense('n', '背；腰', 'back') },
  { token: 'เสีย', before: /^(?:เงิน|เวลา)/, sense: sense('v', '花；浪费', 'to spend; to waste') },
  { token: 'ตี', before: /^(?:กลอง|กัน|เด็ก|หมา)/, sense: sense('v', '打', 'to hit') },
  { token: 'เย็น', after: /(?:โมง|ข้าว|อาหาร|มื้อ)$/, sense: sense('n', '傍晚；晚上', 'evening') },
  {
    token: 'นั่ง',
    before: /^(?:รถ|แท็กซี่|เรือ|เครื่องบิน)/,
    sense: sense('v', '坐（车、船）', 'to take (a bus, a boat)'),
  },
  { token: 'คน', after: /搅[^“]*用“$/, sense: sense('v', '搅', 'to stir') },
  { token: 'คน', before: /^(?:กาแฟ|ซุป|น้ำตาล|ให้เข้ากัน)/, sense: sense('v', '搅', 'to stir') },
  { token: 'ออก', before: /^ไข่/, sense: sense('v', '下（蛋）', 'to lay (eggs)') },
  { token: 'ออก', after: /ไก่$/, sense: sense('v', '下（蛋）', 'to lay (eggs)') },
  { token: 'ใหม่', after: /(?:คิดเงิน|พูด|ทำ|เริ่ม|ลอง|นับ|เขียน)$/, sense: sense('adv', '重新；再', 'again') },
  { token: 'เสียง', before: TONE, sense: sense('n', '声调', 'tone') },
  { token: 'เสียง', after: /^ห้า$/, sense: sense('n', '声调', 'tone') },
  { token: 'ไม้', before: TONE, sense: sense('n', '声调符号', 'tone mark') },
  {
    token: 'เอก',
    after: /(?:เสียง|ไม้)$/,
    sense: sense('n', '低调；第一个声调符号', 'low tone; first tone mark'),
  },
  { token: 'น', before: /^(?!\.)/, sense: sense('n', '（字母）', '(a letter)') },
  { token: 'งาน', before: /^(?:วันเกิด|แต่งงาน|เลี้ยง)/, sense: sense('n', '聚会；活动', 'party; event') },
  { token: 'อย่าง', before: /^สุภาพ/, sense: sense('part', '……地', '-ly') },
  { token: 'สระ', before: /^ผม/, sense: sense('v', '洗（头发）', 'to wash (the hair)') },
  { token: 'สระ', before: /^(?:สั้น|ยาว)/, sense: sense('n', '元音', 'vowel') },
  { token: 'ตัว', after: /มี$/, before: /^อยู่/, sense: sense('n', '身体', 'body') },
  // After a number or a film it counts.
  {
    token: 'เรื่อง',
    after: /(?:^|[\s“]|มี|เป็น|คุย|พูด|เล่า|รู้|คิด|ลืม)$/,
    sense: sense('n', '事情；故事', 'matter; story'),
  },
  {
    token: 'ดี',
    after: /(?:อร่อย|สวย|น่ารัก|เยอะ|สะอาด|เบา|เย็น|เงียบ|สนุก|กว้าง)$/,
    before: /^(?:นะ|ครับ|ค่ะ|\s|$)/,
    sense: sense('part', '挺……的', 'quite'),
  },
  {
    token: 'มาก',
    after: /(?:เดิน|กิน|ดื่ม|พูด|ทำงาน|ใช้เงิน)$/,
    sense: sense('adv', '多', 'a lot'),
  },
  { token: 'วันที่', before: /^เรา/, sense: sense('n', '……的那天', 'the day when') },
];
