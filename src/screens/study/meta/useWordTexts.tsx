import type { ReactNode } from 'react';
import { getLearningLanguage } from '../../../core/learningLanguage';
import type { ClassroomWord } from '../../../core/records/word';
import { useUiLocale } from '../../../i18n/uiLocale';
import { latinBeside, readingBeside } from '../../../learning/forms/readingBeside';
import { useWord } from '../../../learning/forms/useWord';
import { selectDetailExamples } from '../../../learning/meaning/usableMeaning';
import { useResolvedMeaning } from '../../../learning/meaning/useResolvedMeaning';
import { JapanesePitchReadingLine } from '../../../words/JapanesePitchReadingLine';
import { japanesePartOfSpeech, japanesePitchOf } from '../../../words/japaneseReading';

interface WordTexts {
  /** The text to show as the meaning, also while it is being looked up. */
  meaning: string;
  reading?: string;
  /** The reading with what else its language shows about the sound. */
  readingNode?: ReactNode;
  partOfSpeech?: string;
}

/** The meaning in the interface language, as soon as it is known. */
export function useWordMeaning(word: ClassroomWord) {
  const language = getLearningLanguage();
  const sense = word.classes[0];
  const [example] = selectDetailExamples(sense?.examples ?? [], language, ({ jp }) => jp);
  return useResolvedMeaning({
    query: word.word,
    language,
    candidates: [
      sense?.translation,
      word.translation,
      sense?.translationLong,
      sense?.explanation,
      word.translationLong,
      word.explanation,
    ],
    contextSentence: example?.jp,
    contextTranslation: example?.cn,
  });
}

/** What a stage tells about a word besides the word itself. */
export function useWordTexts(word: ClassroomWord, showPronunciation = true): WordTexts {
  const { t } = useUiLocale();
  const isJapanese = getLearningLanguage() === 'ja';
  const { detail } = useWord(isJapanese ? word.id : undefined);
  const { meaning, state } = useWordMeaning(word);
  const sound = word.romanization || readingBeside(word);
  const reading = showPronunciation ? sound : undefined;
  const pitch = isJapanese ? japanesePitchOf(detail, word.id) : undefined;
  return {
    meaning: state === 'resolving' ? t('study.meaningResolving') : (meaning ?? t('study.noMeaning')),
    reading,
    readingNode: reading && pitch && (
      <JapanesePitchReadingLine
        reading={word.reading || reading}
        latin={latinBeside(word)}
        pitch={pitch}
        fontSize={15}
      />
    ),
    partOfSpeech: isJapanese ? japanesePartOfSpeech(word, detail, t) : word.wordType,
  };
}
