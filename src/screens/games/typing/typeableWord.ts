import type { LanguageCode } from '../../../core/language';
import type { PracticeWord } from '../../../core/records/practice';
import type { TypedWord } from './typingAnswers';

/** Their readings are phonetic script, which nobody types. */
const PHONETIC_READINGS: LanguageCode[] = ['fr', 'de', 'vi'];

const ON_KEYBOARDS = /^[\x20-\x7e]+$/;

/** Tones and stress are an aid to reading: nobody has to type them. */
const withoutMarks = (text: string) => text.normalize('NFD').replace(/\p{M}/gu, '');

/** The word with those of its readings that can be typed. */
export function typeableWord(word: PracticeWord, language: LanguageCode): TypedWord {
  const { kanaReading, reading, romajiReading = '' } = word;
  if (PHONETIC_READINGS.includes(language)) return { word: word.word };
  const plain = withoutMarks(romajiReading);
  const romanized = ON_KEYBOARDS.test(plain) ? { romajiReading, romanization: plain } : {};
  return { word: word.word, kanaReading, reading, ...romanized };
}
