import { useMemo } from 'react';
import { useLearningLanguage } from '../../core/learningLanguage';
import type { ClassroomWord } from '../../core/records/word';
import { useUiLocale } from '../../i18n/uiLocale';
import { firstUsableMeaning } from '../meaning/usableMeaning';
import { useResolvedMeaning } from '../meaning/useResolvedMeaning';
import { useWord } from './useWord';
import { useWordAIContent } from './useWordAIContent';

/** Adds a meaning to a word that has none. */
function withMeaning(word: ClassroomWord, translation: string): ClassroomWord {
  const [first, ...others] = word.classes;
  if (!first) {
    const sense = { translation, examples: [], grammarPatterns: [], confusionPoints: [] };
    return { ...word, translation, classes: [sense] };
  }
  const isBlank = !first.translation.trim() && !first.translationLong?.trim();
  return { ...word, translation, classes: [isBlank ? { ...first, translation } : first, ...others] };
}

/** A word of the dictionary by its id, with a meaning that the learner can read. */
export function useClassroomWordDetail(wordId = '', fallbackMeaning = '') {
  const { locale, t } = useUiLocale();
  const edition = useLearningLanguage();
  const { word, detail, isLoading, isError, error, refetch } = useWord(wordId);
  // The detail below needs this too; asked for now, it causes no second wait.
  useWordAIContent(wordId);

  const first = word?.classes[0];
  const example = first?.examples[0];
  const resolved = useResolvedMeaning({
    query: word?.word ?? '',
    language: detail?.languageCode || edition,
    candidates: [
      first?.translation,
      first?.translationLong,
      first?.explanation,
      word?.translation,
      word?.translationLong,
      fallbackMeaning,
    ],
    contextSentence: example?.jp,
    contextTranslation: example?.cn,
  });
  const isResolving = resolved.state === 'resolving' && !fallbackMeaning.trim();
  const meaning = isResolving ? t('study.meaningResolving') : (resolved.meaning ?? fallbackMeaning).trim();
  const shown = useMemo(() => {
    if (!word || !meaning) return word;
    const own = [first?.translationLong, first?.translation, word.translation, word.translationLong];
    return firstUsableMeaning(own, locale) === null ? withMeaning(word, meaning) : word;
  }, [word, first, meaning, locale]);

  return {
    word: shown,
    loading: !word && isLoading,
    failed: !word && isError,
    error,
    refetch,
  };
}
