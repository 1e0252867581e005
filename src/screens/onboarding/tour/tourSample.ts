import { type AppVariant, getAppConfig } from '../../../core/edition';

export interface TourSample {
  word: string;
  /** Empty when the script itself tells the sound. */
  reading: string;
  meaning: string;
  meaningFull: string;
  pullWord: string;
  pullReading: string;
  pullMeaning: string;
  /** Single glyphs of the script, which drift behind the greeting. */
  floating: readonly string[];
}

/** In Chinese and in English. */
type Meaning = [zh: string, en: string];

const sample = (
  [word, reading]: [string, string],
  meaning: Meaning,
  full: Meaning,
  [pullWord, pullReading]: [string, string],
  pullMeaning: Meaning,
  floating: string,
) => ({ word, reading, meaning, full, pullWord, pullReading, pullMeaning, floating: floating.split(' ') });

const HELLO: Meaning = ['你好', 'hello'];
const LOVE: Meaning = ['爱', 'love'];

const SAMPLES: Record<AppVariant, ReturnType<typeof sample>> = {
  korean: sample(
    ['안녕', 'an-nyeong'],
    HELLO,
    ['你好；再见', 'hello; goodbye'],
    ['사랑', 'sa-rang'],
    ['爱；爱情', 'love'],
    '한 ㄱ 글 ㅏ 말',
  ),
  japanese: sample(
    ['ねこ', 'neko'],
    ['猫', 'cat'],
    ['猫；小猫', 'cat'],
    ['あい', 'ai'],
    LOVE,
    'あ カ 字 の 言',
  ),
  english: sample(
    ['hello', '/həˈloʊ/'],
    HELLO,
    ['你好；喂', 'hello; hi'],
    ['love', '/lʌv/'],
    ['爱；爱情', 'love'],
    'A b W e R',
  ),
  thai: sample(
    ['สวัสดี', 'sà-wàt-dii'],
    HELLO,
    ['你好；再见', 'hello; goodbye'],
    ['รัก', 'rák'],
    LOVE,
    'ก ข ส า ร',
  ),
  french: sample(['bonjour', '/bɔ̃.ʒuʁ/'], HELLO, HELLO, ['amour', ''], LOVE, 'F é ç œ à'),
  german: sample(['hallo', '/haˈloː/'], HELLO, HELLO, ['Liebe', ''], LOVE, 'D ä ö ü ß'),
  russian: sample(['привет', '/prʲɪˈvʲet/'], HELLO, HELLO, ['любовь', ''], LOVE, 'Я ё ж ы ю'),
  vietnamese: sample(['xin chào', ''], HELLO, HELLO, ['tình yêu', ''], LOVE, 'V ă ơ ư đ'),
  spanish: sample(
    ['hola', '/ˈola/'],
    HELLO,
    ['你好；嗨', 'hello; hi'],
    ['amor', '/aˈmor/'],
    ['爱；爱情', 'love'],
    'Ñ a ¿ é R',
  ),
  cantonese: sample(
    ['你好', 'nei5 hou2'],
    HELLO,
    ['你好；问候', 'hello; how are you'],
    ['鍾意', 'zung1 ji3'],
    ['喜欢', 'to like'],
    '粵 嘅 咩 唔 係',
  ),
};

/** The words that the running edition shows its ways with. */
export function tourSample(english: boolean): TourSample {
  const { full, ...words } = SAMPLES[getAppConfig().variant];
  const at = english ? 1 : 0;
  return {
    ...words,
    meaning: words.meaning[at],
    meaningFull: full[at],
    pullMeaning: words.pullMeaning[at],
  };
}
