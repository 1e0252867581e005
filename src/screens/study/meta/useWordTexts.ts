import { getLearningLanguage } from '../../../core/learningLanguage';
import type { ClassroomWord } from '../../../core/records/word';
import { useUiLocale } from '../../../i18n/uiLocale';
import { useResolvedMeaning } from '../../lookup/useResolvedMeaning';

export interface WordTexts {
  meaning: string;
  /** What the server resolved, or what the word brings along; empty when neither is known. */
  knownMeaning: string;
  reading?: string;
  partOfSpeech?: string;
}

/** What a stage tells about a word besides the word itself. */
export function useWordTexts(word: ClassroomWord, showPronunciation = true): WordTexts {
  const { t } = useUiLocale();
  const sense = word.classes[0];
  const example = sense?.examples[0];
  const { meaning, state } = useResolvedMeaning({
    query: word.word,
    language: getLearningLanguage(),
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
  const sound = word.romanization || (word.reading === word.word ? undefined : word.reading);
  return {
    meaning: state === 'resolving' ? t('study.meaningResolving') : (meaning ?? t('study.noMeaning')),
    knownMeaning: meaning ?? word.translation,
    reading: showPronunciation ? sound : undefined,
    partOfSpeech: word.wordType,
  };
}
