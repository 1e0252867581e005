export type ThaiConsonantClass = 'mid' | 'high' | 'low';

export interface ThaiConsonant {
  char: string;
  /** The word by which the letter is named. */
  nameWord: string;
  /** That word in Chinese. */
  gloss: string;
  consonantClass: ThaiConsonantClass;
  /** Its sound at the start of a syllable. */
  initial: string;
  /** Its sound at the end, or null where it never stands there. */
  final: string | null;
  obsolete: boolean;
}

/** The letter, its name and what that means, its class, and its sounds at the start and at the end. */
const ALPHABET = `
ก ไก่ 鸡 mid g k
ข ไข่ 蛋 high k k
ฃ ขวด 瓶子 high k k
ค ควาย 水牛 low k k
ฅ คน 人 low k k
ฆ ระฆัง 钟 low k k
ง งู 蛇 low ng ng
จ จาน 盘子 mid j t
ฉ ฉิ่ง 小钹 high ch -
ช ช้าง 大象 low ch t
ซ โซ่ 锁链 low s t
ฌ เฌอ 树 low ch -
ญ หญิง 女人 low y n
ฎ ชฎา 头冠 mid d t
ฏ ปฏัก 刺棒 mid dt t
ฐ ฐาน 底座 high t t
ฑ มณโฑ 曼陀（人名） low t t
ฒ ผู้เฒ่า 老人 low t t
ณ เณร 沙弥 low n n
ด เด็ก 孩子 mid d t
ต เต่า 乌龟 mid dt t
ถ ถุง 袋子 high t t
ท ทหาร 士兵 low t t
ธ ธง 旗 low t t
น หนู 老鼠 low n n
บ ใบไม้ 树叶 mid b p
ป ปลา 鱼 mid bp p
ผ ผึ้ง 蜜蜂 high p -
ฝ ฝา 盖子 high f -
พ พาน 高脚盘 low p p
ฟ ฟัน 牙齿 low f p
ภ สำเภา 帆船 low p p
ม ม้า 马 low m m
ย ยักษ์ 巨人 low y y
ร เรือ 船 low r n
ล ลิง 猴子 low l n
ว แหวน 戒指 low w w
ศ ศาลา 凉亭 high s t
ษ ฤๅษี 隐士 high s t
ส เสือ 老虎 high s t
ห หีบ 箱子 high h -
ฬ จุฬา 星形风筝 low l n
อ อ่าง 盆 mid ʔ -
ฮ นกฮูก 猫头鹰 low h -`;

const OBSOLETE = 'ฃฅ';

function readLetter(line: string): ThaiConsonant {
  const [char = '', nameWord = '', gloss = '', consonantClass, initial = '', final = '-'] = line.split(' ');
  return {
    char,
    nameWord,
    gloss,
    consonantClass: consonantClass as ThaiConsonantClass,
    initial,
    final: final === '-' ? null : final,
    obsolete: OBSOLETE.includes(char),
  };
}

/** The 44 consonants in the order of the alphabet. */
export const THAI_CONSONANTS: ReadonlyMap<string, ThaiConsonant> = new Map(
  ALPHABET.trim()
    .split('\n')
    .map(readLetter)
    .map((letter) => [letter.char, letter]),
);

export const THAI_CLASS_COUNTS = { mid: 9, high: 11, low: 24 } as const;

export const thaiScalars = (text: string): string[] => [...text];

export function firstThaiConsonant(text: string): ThaiConsonant | null {
  for (const char of text) {
    const letter = THAI_CONSONANTS.get(char);
    if (letter) return letter;
  }
  return null;
}

export const isAspirated = ({ initial }: ThaiConsonant): boolean => ['k', 'ch', 't', 'p'].includes(initial);
