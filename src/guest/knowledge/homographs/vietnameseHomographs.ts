/*
 * Chooses the meaning of a Vietnamese word from the text right before it (`after`) and right
 * behind it (`before`), and gives the dictionary word with the sense. The conditions are regular
 * expressions that contain the spaces between syllables, or the imported ENDS for particles that
 * close a sentence. Where an entry has both conditions, they narrow each other: đi urges somebody
 * only with a listed verb up to three words back and ENDS behind it, while shoes or socks behind
 * it mean wearing.
 */
import { ENDS, type Homograph, sense } from './homograph';

/**
 * Shared by the two entries for nên. “mệt quá nên” fits the first by quá alone; the second looks
 * for two words before nên and a likely start of a new clause behind it, such as tôi or phải.
 */
const SO = sense('conj', '所以', 'so');

/**
 * Shared by the two entries for chỉ, each with one condition: để right before it, or one of four
 * words behind it. The closing check on that list keeps a listed word from fitting as the mere
 * beginning of a longer syllable.
 */
const POINT = sense('v', '指；指给', 'to point out');

/**
 * được has two entries that part by what follows. A number and a unit of time make it a length: in
 * “được hai mươi phút” hai is the number, mươi fills the one optional word and phút is the unit. A
 * verb such as khen or tặng makes it something good done to one. The `\S $` on hay, mới and vừa
 * asks for a word before them, so these entries do not fit at the very start of a text, where the
 * words often have another meaning.
 */
export const VIETNAMESE_HOMOGRAPHS: Homograph[] = [
  {
    token: 'đi',
    before: /^ (?:giày|dép|tất|ủng)(?![\p{L}\p{M}])/u,
    word: 'đi',
    sense: sense('v', '穿（鞋、袜）', 'to wear (on the feet)'),
  },
  {
    token: 'về',
    after: /(?:^|\s)(?:hỏi|nói|biết|kể|viết|nghĩ) $/i,
    before: /^ (?!nhà|nước|quê)\S/,
    word: 'về',
    sense: sense('prep', '关于', 'about'),
  },
  { token: 'chỉ', after: /để $/, word: 'chỉ', sense: POINT },
  { token: 'chỉ', before: /^ (?:trên|cho|đường|giúp)(?![\p{L}\p{M}])/u, word: 'chỉ', sense: POINT },
  {
    token: 'thứ',
    after: /(?:^|\s)(?:một|những|nhiều|mọi|các) $/i,
    word: 'thứ',
    sense: sense('n', '东西；种', 'thing; kind'),
  },
  {
    token: 'chạy',
    after: /(?:tàu|xe|xe buýt)(?: này| sắp| sẽ)? $/i,
    word: 'chạy',
    sense: sense('v', '（车、船）开', 'to run (of a train or bus)'),
  },
  { token: 'ba', before: /^ (?:tôi|mẹ|ơi)/, word: 'ba', sense: sense('n', '爸爸', 'father') },
  { token: 'đá', before: /^ bóng/, word: 'đá', sense: sense('v', '踢', 'to kick') },
  { token: 'họ', before: /^ (?:của|và tên)\b/, word: 'họ', sense: sense('n', '姓', 'family name') },
  {
    token: 'không',
    before: ENDS,
    word: 'không',
    sense: sense('part', '……吗（放句尾）', '(makes a question)'),
  },
  {
    token: 'có',
    before: /^.+không\s*(?:\?|$)/,
    word: 'có',
    sense: sense('v', '有；（与 không 合用）……吗', 'to have; (with không) makes a question'),
  },
  {
    token: 'nên',
    after: /(?:^|\s)(?:vì|do|bởi) [^,.]+,? $|(?: quá| rồi| lắm|,) $/i,
    word: 'nên',
    sense: SO,
  },
  {
    token: 'nên',
    after: /\S \S+ $/,
    before:
      /^ (?:tôi|em|anh|chị|mình|bạn|chúng|họ|nó|cô|ông|bà|con|mẹ|bố|các|không|phải|muốn|đã|sẽ|rất|bị|hôm|mọi|ai)(?![\p{L}\p{M}])/u,
    word: 'nên',
    sense: SO,
  },
  {
    token: 'được',
    before:
      /^ (?:\d+|một|hai|ba|bốn|năm|sáu|bảy|tám|chín|mười|mấy|nửa) (?:\S+ )?(?:năm|tháng|tuần|ngày|tiếng|giờ|phút)/,
    word: 'được',
    sense: sense('v', '已经（多久）', 'for (some time)'),
  },
  {
    token: 'hay',
    before: /^\s*(?:[.!…]|$)|^ (?:quá|lắm|nhất|nhỉ|thế|đấy)(?![\p{L}\p{M}])/u,
    after: /\S $/,
    word: 'hay',
    sense: sense('adj', '好听；好看；精彩', 'good (of a song, a film, an idea)'),
  },
  {
    token: 'đi',
    after:
      /(?:^|\s)(?:ăn|uống|ngủ|nói|xem|làm|rửa|vào|nghỉ|mua|thử|hỏi|gọi|nghe|ngồi|đọc|viết|chọn|lấy)(?: \S+){0,3} $/i,
    before: ENDS,
    word: 'đi',
    sense: sense('part', '吧（催促）', '(urges someone to do it)'),
  },
  {
    token: 'với',
    after: /(?:^|\s)(?:giúp|cứu|chờ|đợi|cho) .*$/i,
    before: ENDS,
    word: 'với',
    sense: sense('part', '一下吧（请求）', '(asks for a favour)'),
  },
  {
    token: 'đâu',
    after: /(?:^|\s)(?:không|chưa|chẳng) (?!.*(?:đi|ở|từ|đến|về|tới) $)/i,
    before: /^\s*(?:[.!]|$)/,
    word: 'đâu',
    sense: sense('part', '（加强否定）', '(stresses “not”)'),
  },
  {
    token: 'sau',
    before: /^ (?:nhà|cửa|lưng|cây|ghế)(?![\p{L}\p{M}])/u,
    word: 'sau',
    sense: sense('prep', '在……后面', 'behind'),
  },
  {
    token: 'trước',
    before: /^ (?:nhà|cửa|ga|cổng|trường|khách sạn)(?![\p{L}\p{M}])/u,
    word: 'trước',
    sense: sense('prep', '在……前面', 'in front of'),
  },
  {
    token: 'rồi',
    before:
      /^ (?:dừng|về|đi|ăn|ngủ|rẽ|quay|lên|xuống|cho|thêm|đến|ra|vào|gọi|mua|uống|nấu|bỏ|tôi|mình)(?![\p{L}\p{M}])/u,
    word: 'rồi',
    sense: sense('conj', '然后', 'and then'),
  },
  {
    token: 'được',
    before: /^ (?:thăng|khen|tặng|mời|yêu|thưởng|chọn|giúp)(?![\p{L}\p{M}])/u,
    word: 'được',
    sense: sense('v', '被；得到（好事）', '(something good) is done to one'),
  },
  {
    token: 'mới',
    after: /\S $/,
    before: /^ (?:đúng|được)(?![\p{L}\p{M}])/u,
    word: 'mới',
    sense: sense('adv', '才', 'only then'),
  },
  {
    token: 'vừa',
    after: /\S $/,
    before: /^\s*(?:[.,!?…]|$)|^ (?:lắm|quá|rồi|với|chân|người|không|ạ)(?![\p{L}\p{M}])/u,
    word: 'vừa',
    sense: sense('adj', '合适；正好', 'the right size; just right'),
  },
];
