import type { UiLocale } from '../../../core/language';
import type { CustomBookWord } from '../../../core/records/customBook';
import type { PracticeWord } from '../../../core/records/practice';
import type { ClassroomWord, PlanWord } from '../../../core/records/word';
import { meaningsOf } from '../../../learning/forms/meaningsOf';
import { soundBeside } from '../../../learning/forms/readingBeside';

/** What one card shows. */
export interface FlipWord {
  wordId: string;
  /** The dictionary's word, whose detail the card can show. */
  detailWordId?: string;
  /** The interface language in which its texts are written already. */
  contentLocale?: UiLocale;
  /** Written by the learner, and shown just so. */
  isUserContent?: boolean;
  word: string;
  /** Missing when the word itself shows its reading. */
  reading?: string;
  latin?: string;
  translation: string;
  /** Its part of speech. */
  hinshi?: string;
  explanation?: string;
  audioUrl?: string;
  /** For a word that no dictionary can speak. */
  speechText?: string;
}

/** A word of a book that everybody has. */
export const bookFlipWord = (word: PlanWord): FlipWord => ({
  wordId: word.id,
  detailWordId: word.id,
  contentLocale: word.contentLocale,
  word: word.word,
  ...soundBeside({ ...word, reading: word.kanaReading || word.reading, romajiReading: word.reading }),
  translation: word.translation || meaningsOf(word.classes),
  hinshi: word.wordType,
  explanation: word.memoryTip,
  audioUrl: word.audioUrl || word.audio,
});

/** A word that a guest studies today, where there is no whole book. */
export const previewFlipWord = (word: ClassroomWord): FlipWord => ({
  wordId: word.id,
  detailWordId: word.id,
  contentLocale: word.contentLocale,
  word: word.word,
  ...soundBeside(word),
  translation: word.translation,
  audioUrl: word.audioUrl,
});

/** A missed word. The server has written it in the interface language. */
export const missedFlipWord = (word: PracticeWord, contentLocale: UiLocale): FlipWord => ({
  wordId: word.id,
  detailWordId: word.id,
  contentLocale,
  word: word.word,
  ...soundBeside({ ...word, reading: word.kanaReading || word.reading }),
  translation: word.translation,
});

/** Each line once, however many fields repeat it. */
const distinctLines = (...texts: (string | undefined)[]): string =>
  [...new Set(texts.map((text) => text?.trim()).filter(Boolean))].join('\n');

export const ownFlipWord = (word: CustomBookWord): FlipWord => ({
  wordId: word.id,
  detailWordId: word.systemWordId,
  isUserContent: true,
  word: word.word,
  ...soundBeside({ ...word, romanization: word.pronunciation }),
  translation: distinctLines(word.translation, word.translationLong),
  hinshi: word.partOfSpeech,
  explanation: distinctLines(word.memoryTip, word.userNote, word.exampleSentence, word.exampleTranslation),
  audioUrl: word.audioUrl,
  speechText: word.word,
});
