/*
 * Chooses the meaning of a Vietnamese word from its neighbors. Syllables are written apart, so a
 * regular expression carries the space itself: `after` reads the text up to the token and ends in
 * a space and `$`, `before` starts with `^` and a space. A condition may also be a plain string
 * that lists bare words between bars, without spaces or anchors. Where both sides are given they
 * work as a pair, as with nên or hay, whose meaning one neighbor often cannot settle. ENDS is the
 * imported condition shared by the particles that urge or ask. `word` is set where the token alone
 * would name the wrong entry, such as không phải for phải.
 */
import { ENDS, type Homograph, sense } from './homograph';

/**
 * Three entries for nên share this sense, to keep it apart from “should”. The first wants a state
 * such as mệt or đói right before it. The second wants a clause opened by vì, do or bởi: in “Vì
 * tắc đường nên” that clause is “tắc đường”, and `[^,.]` keeps it from reaching back over an
 * earlier comma or full stop. A quá, rồi, lắm or comma just before nên is also enough. The third
 * wants at least two words before and a listed word behind, as in “Trời lạnh nên tôi”. “Tôi nên”
 * has only one word before, so that entry passes it by.
 */
const SO = sense('conj', '所以', 'so');
/**
 * chỉ is also “only”, so pointing needs a clue on one side: để directly before it, or trên, cho,
 * đường or giúp behind it, as in chỉ đường. One of them is enough, since each entry sets a single
 * condition. “chỉ có” has neither.
 */
const POINT = sense('v', '指；指给', 'to point out');

/**
 * Many patterns close with `(?![\p{L}\p{M}])`, because `\b` knows only ASCII letters and a tone
 * may be stored as a separate mark behind its letter; both classes need the `u` flag. Lookbehinds
 * and lookaheads keep out the other meaning. In “tuần trước” it is last week, but “hai tuần trước”
 * is stopped by the number, since that counts weeks back. For đâu, “không ngon đâu.” stresses the
 * “not”, while “không đi đâu.” is stopped by đi, after which đâu tells a place. For không, a
 * number word on both sides means zero, as in “một không hai”.
 */
export const HOMOGRAPHS: Homograph[] = [
  { token: 'nước', before: /^ \p{Lu}/u, sense: sense('n', '国家', 'country') },
  { token: 'nước', after: 'về|người|các', sense: sense('n', '国家', 'country') },
  { token: 'nên', after: /(?:ốm|mệt|bận|muộn|đắt|xa|mưa|đói) $/, sense: SO },
  { token: 'nên', after: /(?:^|\s)(?:vì|do|bởi) [^,.]+,? $|(?: quá| rồi| lắm|,) $/i, sense: SO },
  {
    token: 'nên',
    after: /\S \S+ $/,
    before:
      'tôi|em|anh|chị|mình|bạn|chúng|họ|nó|cô|ông|bà|con|mẹ|bố|các|không|phải|muốn|đã|sẽ|rất|bị|hôm|mọi|ai',
    sense: SO,
  },
  {
    token: 'để',
    after: /^$/,
    before: /^ (?:em|tôi|mình|anh|chị|con|cháu) /,
    sense: sense('v', '让', 'to let'),
  },
  {
    token: 'để',
    after: 'tôi|anh|chị|bạn|ai|đã',
    before: /^ (?!dành)\S+ .*(?:trên|trong|ở|dưới) /,
    sense: sense('v', '放', 'to put; to leave'),
  },
  {
    token: 'để',
    before: /^ (?:em|tôi|mình|anh|chị) (?:nghĩ|xem|hỏi|làm)/,
    sense: sense('v', '让', 'to let'),
  },
  { token: 'để', before: 'giày|đồ|riêng|xe|hành lý|túi|ở', sense: sense('v', '放', 'to put; to leave') },
  {
    token: 'để',
    before: /^ (?:lần|hôm|khi) (?:sau|khác)/,
    sense: sense('v', '留到', 'to leave for (another time)'),
  },
  { token: 'hay', after: /^$/, before: 'quá|lắm|nhỉ|thế|đấy', sense: sense('adj', '好；精彩', 'great') },
  {
    token: 'hay',
    after: 'tôi|ấy|họ|bố|mẹ',
    before: 'dậy|ngủ|ăn|uống|xem|đọc|nghe|chơi|mua|về|gọi|nấu|nói|làm|cười|ốm',
    sense: sense('adv', '常常', 'often'),
  },
  {
    token: 'hay',
    after: /\S $/,
    before: /^\s*(?:[.!…]|$)|^, là|^ (?:quá|lắm|nhất|nhỉ|thế|đấy|không\?)(?![\p{L}\p{M}])/u,
    sense: sense('adj', '（歌、电影、主意）好；好听；精彩', 'good (of a song, a film, an idea)'),
  },
  {
    token: 'hay',
    after: /(?:^|\s)(?:đi|về|đến) [^,.]*(?<!(?:tôi|em|anh|chị|ấy|mình|bạn|họ|bố|mẹ) )$/i,
    before: 'đi|về|đến|ở nhà',
    sense: sense('conj', '还是；或者', 'or'),
  },
  { token: 'hay', after: /\S $/, before: 'đau|bị|đi|đến|quên', sense: sense('adv', '常常', 'often') },
  {
    token: 'phải',
    after: 'không',
    before: /^ (?:là|của|ngày|hôm|đâu)(?![\p{L}\p{M}])|^\s*(?:[.,?!]|$)/u,
    word: 'không phải',
    sense: sense('part', '（không phải）不是', '(không phải) is not'),
  },
  { token: 'phải', before: /^ không\s*(?:[.?!]|$)/, sense: sense('adj', '对', 'right') },
  {
    token: 'trước',
    after: /(?<!(?:một|hai|ba|bốn|năm|mười|mấy|vài|\d) )(?:tuần|tháng|năm|lần|hôm) $/i,
    sense: sense('adj', '上一个（星期、月、年）', 'last (week, month, year)'),
  },
  {
    token: 'trước',
    before: 'nhà|cửa|ga|cổng|trường|khách sạn',
    sense: sense('prep', '在……前面', 'in front of'),
  },
  { token: 'đi', before: 'giày|dép|tất|ủng', sense: sense('v', '穿（鞋、袜）', 'to wear (on the feet)') },
  {
    token: 'đi',
    after:
      /(?:^|\s)(?:đi|ăn|uống|ngủ|nói|xem|làm|rửa|vào|nghỉ|mua|thử|hỏi|gọi|nghe|ngồi|đọc|viết|chọn|lấy|lên|ra|mặc|cho)(?: \S+){0,3} $/i,
    before: ENDS,
    sense: sense('part', '吧（催促）', '(urges someone to do it)'),
  },
  {
    token: 'đi',
    after: /(?:^|\s)(?:mang|đem|cầm)(?: (?!khi|trước|để|mà|và|rồi|muốn|phải|sẽ|cho)[^\s,]+){0,2} $/i,
    before: /^ (?:nhé|nha|theo|luôn)|^\s*(?:[.,?!…]|$)/,
    sense: sense('part', '（带）上；（带）走', '(to take) along; away'),
  },
  {
    token: 'về',
    after: 'hỏi|nói|biết|kể|viết|nghĩ',
    before: /^ (?!nhà|nước|quê)\S/,
    sense: sense('prep', '关于', 'about'),
  },
  { token: 'chỉ', after: /để $/, sense: POINT },
  { token: 'chỉ', before: 'trên|cho|đường|giúp', sense: POINT },
  { token: 'thứ', after: 'một|những|nhiều|mọi|các', sense: sense('n', '东西；种', 'thing; kind') },
  { token: 'thứ', before: /^ mình/, sense: sense('n', '东西', 'thing') },
  {
    token: 'chạy',
    after: /(?:tàu|xe|xe buýt)(?: này| sắp| sẽ)? $/i,
    sense: sense('v', '（车、船）开', 'to run (of a train or bus)'),
  },
  { token: 'ba', before: /^ (?:tôi|mẹ|ơi)/, sense: sense('n', '爸爸', 'father') },
  { token: 'đá', before: /^ bóng/, sense: sense('v', '踢', 'to kick') },
  {
    token: 'họ',
    before: /^ (?:của|(?:và )?tên(?! là))(?![\p{L}\p{M}])/u,
    sense: sense('n', '姓', 'family name'),
  },
  {
    token: 'không',
    after: /(?:một|hai|ba|bốn|năm|sáu|bảy|tám|chín) $/,
    before: 'một|hai|ba|bốn|năm|sáu|bảy|tám|chín',
    sense: sense('num', '零', 'zero'),
  },
  {
    token: 'không',
    after: /[\p{L}\p{M}\p{N}…+] $/u,
    before: /^(?: ạ)?\s*(?:[.?!…~]|$)/,
    sense: sense('part', '……吗（放句尾）', '(makes a question)'),
  },
  {
    token: 'có',
    before: /^.+không(?: ạ)?\s*(?:\?|$)/,
    sense: sense('v', '有；（与 không 合用）……吗', 'to have; (with không) makes a question'),
  },
  {
    token: 'được',
    before:
      /^ (?:\d+|một|hai|ba|bốn|năm|sáu|bảy|tám|chín|mười|mấy|nửa) (?:\S+ )?(?:năm|tháng|tuần|ngày|tiếng|giờ|phút)/,
    sense: sense('v', '已经（多久）', 'for (some time)'),
  },
  {
    token: 'được',
    before: 'thăng|khen|tặng|mời|yêu|thưởng|chọn|giúp',
    sense: sense('v', '被；得到（好事）', '(something good) is done to one'),
  },
  {
    token: 'với',
    after: /(?:^|\s)(?:giúp|cứu|chờ|đợi|cho) .*$/i,
    before: ENDS,
    sense: sense('part', '一下吧（请求）', '(asks for a favor)'),
  },
  { token: 'với', after: /dị ứng $/, sense: sense('prep', '对', 'to') },
  {
    token: 'đâu',
    after: /(?:^|\s)(?:không|chưa|chẳng) (?!.*(?:đi|ở|từ|đến|về|tới) $)/i,
    before: /^\s*(?:[.!]|$)/,
    sense: sense('part', '（加强否定）', '(stresses “not”)'),
  },
  {
    token: 'sau',
    before:
      /^ (?:bữa|(?:\d+|một|hai|ba|bốn|năm|sáu|bảy|tám|chín|mười|mấy|vài)(?: \S+)? (?:giờ|phút|ngày|tuần|tháng|năm))(?![\p{L}\p{M}])/u,
    sense: sense('prep', '……以后', 'after'),
  },
  { token: 'sau', before: 'nhà|cửa|lưng|cây|ghế', sense: sense('prep', '在……后面', 'behind') },
  {
    token: 'rồi',
    before: 'dừng|về|đi|ăn|ngủ|rẽ|quay|lên|xuống|cho|thêm|đến|ra|vào|gọi|mua|uống|nấu|bỏ|tôi|mình',
    sense: sense('conj', '然后', 'and then'),
  },
  { token: 'mới', after: /\S $/, before: 'đúng|được', sense: sense('adv', '才', 'only then') },
  { token: 'mới', before: /^ (?:\d+|\S+|mười \S+|hai mươi \S+) tuổi/, sense: sense('adv', '才；只', 'only') },
  {
    token: 'vừa',
    after: /\S $/,
    before: /^\s*(?:[.,!?…]|$)|^ (?:lắm|quá|rồi|với|chân|người|không|ạ)(?![\p{L}\p{M}])/u,
    sense: sense('adj', '合适；正好', 'the right size; just right'),
  },
  {
    token: 'em',
    after: /(?<!(?:chào|yêu|các) )$/i,
    before: /^(?! (?:tôi|mình|trai|gái|bé|ơi)(?![\p{L}\p{M}]))/u,
    sense: sense(
      'pron',
      '我（对年长的人说）；你（比你小的人）',
      'I (to somebody older); you (to somebody younger)',
    ),
  },
  {
    token: 'anh',
    before: /^ (?:yêu|nhớ) em/,
    sense: sense('pron', '我（男，对比自己小的人说）', 'I (a man to somebody younger)'),
  },
  {
    token: 'con',
    before: 'đói|khát|muốn|thích|sợ|đau|chào|không|làm|rửa|ngồi',
    sense: sense('pron', '我（孩子对父母说）；你（父母对孩子说）', 'I; you (between parent and child)'),
  },
  {
    token: 'cháu',
    before: /^ (?:chào|mời|cảm ơn)/,
    sense: sense('pron', '我（对祖辈说）', 'I (to somebody of your grandparents’ age)'),
  },
  {
    token: 'mình',
    after: /^(?:(?:từ|lời) .*|(?:thứ|người|nơi|thấy) )$/i,
    sense: sense('pron', '自己', 'oneself'),
  },
  { token: 'mình', before: /^ (?:ăn gì|đi được không)/, sense: sense('pron', '我们；咱们', 'we') },
  {
    token: 'cho',
    before: '(?:thức ăn|nước) vào|(?:một|hai|ba) (?:tép|lát)|(?:ít |thêm )?(?:ớt|muối|đường|đá|giấm)',
    sense: sense('v', '放；加', 'to put in'),
  },
  {
    token: 'cho',
    before: /^ (?:tôi|em|mình|chúng tôi) (?:hỏi|xem|trả|thanh toán|mượn)/,
    sense: sense('v', '让；请让', 'to let'),
  },
  {
    token: 'bằng',
    after: /(?:cao|đẹp|to|nhanh|tốt|ngon|lớn) $/,
    sense: sense('prep', '和……一样', 'as … as'),
  },
  {
    token: 'còn',
    after: /, $/,
    before: /^ [^ ,]+(?: [^ ,]+)?\?/,
    sense: sense('conj', '……呢（反问）', 'and (you)?'),
  },
  { token: /^Hoa$/, after: /\p{L} $/u, word: 'Hoa', sense: sense('n', '阿花（人名）', 'Hoa (a name)') },
  {
    token: 'vào',
    before: 'tháng|thứ|ngày|buổi|mùa|lúc|hai tháng',
    sense: sense('prep', '在（什么时候）', 'in; on (a time)'),
  },
  { token: /^Từ$/, before: 'để|trả lời|nói|người|nối|này', word: 'từ', sense: sense('n', '词', 'word') },
  // In a story. “Cô nói lại được không ạ?” asks the teacher herself.
  {
    token: 'cô|chị',
    after: /(?:^|[.!?”] )$/,
    before: /^ (?:(?:nói|bảo)[^?.:]*:|hỏi [^?.:]* không\.|còn \S+ chúng tôi)/,
    sense: sense('pron', '她', 'she'),
  },
  // “Chị phục vụ ở đây à?” asks her whether she works here.
  {
    token: 'anh|cô|chị',
    before: /^ (?:phục vụ(?! (?:ở|tại|trong|khách))|lễ tân|thu ngân|tài xế|y tá)(?![\p{L}\p{M}])/u,
    sense: sense('n', '（用在职业前）这位', '(before a job) the'),
  },
  { token: /^Giờ$/, before: /^ (?!học|làm|ăn|nghỉ|mở|đóng)\S/, sense: sense('adv', '现在', 'now') },
  {
    token: 'lúc',
    before: /^ (?!\d|(?:mấy|nửa|một|hai|ba|bốn|năm|sáu|bảy|tám|chín|mười)(?![\p{L}\p{M}]))\p{L}/u,
    sense: sense('n', '……的时候', 'when; the time when'),
  },
  {
    token: 'một lát',
    before: 'gừng|chanh|bánh|thịt|cá|táo|cà chua|khoai',
    sense: sense('count', '一片', 'a slice'),
  },
  {
    token: 'nào',
    after: /(?:^|\s)(?:có|còn) [^.?!]*$/i,
    before: /^(?: [^.?!]*)? không(?: ạ)?\s*(?:\?|$)/,
    sense: sense('det', '（有没有）什么；哪个', 'any'),
  },
  { token: 'nào', before: /^ (?:[^.?!]+ )?cũng /, sense: sense('det', '每（nào … cũng）', 'every') },
  { token: 'nào', after: 'ra|lên|đi|thôi', before: ENDS, sense: sense('part', '吧；来（催促）', 'come on') },
  {
    token: 'là',
    after: /\S $/,
    before: /^ (?:được|đến|tới|xong|đủ|vừa)(?: rồi)?(?: ạ)?\s*(?:[.,!]|$)/,
    sense: sense('conj', '就', 'then (it is enough, you are there)'),
  },
  { token: 'uống', before: 'thuốc', sense: sense('v', '吃（药）', 'to take (medicine)') },
  {
    token: 'đi',
    before: 'xe|tàu|taxi|máy bay|thuyền|ô tô',
    sense: sense('v', '坐（车、船）；骑（车）', 'to go by'),
  },
  {
    token: 'tiếng',
    after: /(?<!(?:nói|biết|học) )(?<!\S)(?:một|hai|ba|bốn|năm|sáu|bảy|tám|chín|mười|mấy|nửa|vài) $/i,
    before: /^ (?:nữa|rưỡi|rồi|đồng hồ|trước|sau)|^\s*(?:[.,?!]|$)/,
    sense: sense('n', '小时', 'hour'),
  },
  {
    token: 'lại',
    after: /(?:^|\s)(?:đóng|khóa|gấp)(?: (?:cửa|cửa sổ|cổng|sách|nắp|hộp))? $/i,
    sense: sense('part', '（关）上', '(to close) up'),
  },
  // “Về đây!” calls somebody here.
  {
    token: 'đây',
    after: /(?:^|\s)đi(?: (?:tắm|ngủ|làm|học|chợ|ăn|chơi))? $/i,
    before: ENDS,
    sense: sense('part', '了（说自己马上去做）', 'now (I am off to do it)'),
  },
  {
    token: 'nghe',
    after: /(?:^|[.!?:”] )$/,
    before: /^ (?:rất |có vẻ )?(?:hay|ngon|ổn|được|vui|thú vị|tuyệt)(?![\p{L}\p{M}])/u,
    sense: sense('v', '听起来', 'to sound'),
  },
  { token: 'to', after: 'nói|nhạc|hát', sense: sense('adj', '（声音）大', 'loud') },
  { token: 'nhỏ', after: 'nói|nhạc|hát', sense: sense('adj', '（声音）小', 'quiet') },
  { token: 'lên', after: /^nhanh $/i, sense: sense('part', '（催促）', '(urges someone)') },
  {
    token: 'ra',
    after: /(?:^|\s)mở(?: (?:cửa|cửa sổ|miệng|mắt|sách|hộp|túi))? $/i,
    sense: sense('part', '（打）开', '(to open) up'),
  },
  { token: 'ai', before: 'cũng|đều', sense: sense('pron', '谁（都）；每个人', 'everybody') },
  {
    token: 'ai',
    after: '(?:không|chẳng|chưa)(?: có)?',
    sense: sense('pron', '（没有）人；谁也（不）', 'nobody; (not) anybody'),
  },
  {
    token: 'ai',
    after: /(?:^|\s)(?:không|chẳng|chưa) \S+ $/i,
    before: ENDS,
    sense: sense('pron', '（没有）人；谁也（不）', 'nobody; (not) anybody'),
  },
  // “Phòng có ai?” asks who is there.
  { token: 'ai', after: 'có', before: /^ \S/, sense: sense('pron', '人；有人', 'anybody; somebody') },
];
