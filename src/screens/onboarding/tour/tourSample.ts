/*
 * Holds the words that the tour shows for each edition and hands out those of the active one.
 * Meanings are stored in Chinese and English and become a single string only in tourSample, for
 * the locale that is asked for. The edition is looked up at each call, so nothing is fixed when
 * the module loads.
 */
import { type AppVariant, getAppConfig } from '../../../core/edition';
import type { UiLocale } from '../../../core/language';
import type { Bilingual } from '../../../data/wordFile';
import { bilingualText } from '../../../i18n/bilingualText';

export interface TourSample {
  word: string;
  /** Empty when the script itself tells the sound. */
  reading: string;
  meaning: string;
  /**
   * May be the same as `meaning`, as in the French entry.
   */
  meaningFull: string;
  pullWord: string;
  /**
   * Can be empty even where `reading` is not: the German entry has one for hallo but none for
   * Liebe.
   */
  pullReading: string;
  pullMeaning: string;
}

/**
 * Gives the entries their field names. The letters are split at single spaces, so 'D ä ö ü ß'
 * becomes five letters, while a double space would add an empty one.
 */
const sample = (
  [word, reading]: [string, string],
  meaning: Bilingual,
  full: Bilingual,
  [pullWord, pullReading]: [string, string],
  pullMeaning: Bilingual,
  floating: string,
) => ({ word, reading, meaning, full, pullWord, pullReading, pullMeaning, floating: floating.split(' ') });

/**
 * Shared by several editions, so a change here shows in all of them.
 */
const HELLO: Bilingual = { zh: '你好', en: 'hello' };
const LOVE: Bilingual = { zh: '爱', en: 'love' };

/**
 * The key type makes an edition without an entry a compile error. Each entry has five letters, one
 * for each place in DriftingLetters.
 */
const SAMPLES: Record<AppVariant, ReturnType<typeof sample>> = {
  korean: sample(
    ['안녕', 'an-nyeong'],
    HELLO,
    { zh: '你好；再见', en: 'hello; goodbye' },
    ['사랑', 'sa-rang'],
    { zh: '爱；爱情', en: 'love' },
    '한 ㄱ 글 ㅏ 말',
  ),
  japanese: sample(
    ['ねこ', 'neko'],
    { zh: '猫', en: 'cat' },
    { zh: '猫；小猫', en: 'cat' },
    ['あい', 'ai'],
    LOVE,
    'あ カ 字 の 言',
  ),
  english: sample(
    ['hello', '/həˈloʊ/'],
    HELLO,
    { zh: '你好；喂', en: 'hello; hi' },
    ['love', '/lʌv/'],
    { zh: '爱；爱情', en: 'love' },
    'A b W e R',
  ),
  thai: sample(
    ['สวัสดี', 'sà-wàt-dii'],
    HELLO,
    { zh: '你好；再见', en: 'hello; goodbye' },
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
    { zh: '你好；嗨', en: 'hello; hi' },
    ['amor', '/aˈmor/'],
    { zh: '爱；爱情', en: 'love' },
    'Ñ a ¿ é R',
  ),
  cantonese: sample(
    ['你好', 'nei5 hou2'],
    HELLO,
    { zh: '你好；问候', en: 'hello; how are you' },
    ['鍾意', 'zung1 ji3'],
    { zh: '喜欢', en: 'to like' },
    '粵 嘅 咩 唔 係',
  ),
};

/** The words that the running edition shows its ways with. */
export function tourSample(locale: UiLocale): TourSample {
  // Takes out the bilingual fields and the letters, so that `words` keeps only the plain strings.
  // The meanings are then added again as text in the reader's locale.
  const { meaning, full, pullMeaning, floating: _, ...words } = SAMPLES[getAppConfig().variant];
  return {
    ...words,
    meaning: bilingualText(meaning, locale),
    meaningFull: bilingualText(full, locale),
    pullMeaning: bilingualText(pullMeaning, locale),
  };
}

/** Single letters of the language to learn. */
export const driftingLetters = (): readonly string[] => SAMPLES[getAppConfig().variant].floating;
