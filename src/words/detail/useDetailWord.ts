import { useMemo } from 'react';
import { isNotFound } from '../../core/api/apiClient';
import type { WordDetail } from '../../core/records/search';
import type { ClassroomWord } from '../../core/records/word';
import { useDetailInLanguage } from '../../i18n/useDetailInLanguage';
import { useWord } from '../../learning/forms/useWord';

/** Adds the dictionary's data to the word. Sounds and meanings that the dictionary does not know are kept. */
function merge(word: ClassroomWord, full: ClassroomWord | undefined): ClassroomWord {
  if (!full || full.classes.length === 0 || full.id !== word.id) return word;
  return {
    ...word,
    ...full,
    reading: full.reading || word.reading,
    romanization: full.romanization || word.romanization,
    translation: full.translation || word.translation,
    learningType: word.learningType,
  };
}

export interface DetailWord {
  word: ClassroomWord;
  /** The dictionary's own record, once it is there. */
  detail?: WordDetail;
  isFirstFetch: boolean;
  isLoading: boolean;
  hasFailed: boolean;
  retry: () => void;
}

export function useDetailWord(given: ClassroomWord): DetailWord {
  const inLanguage = useDetailInLanguage();
  const { word: full, detail, isLoading, error, refetch } = useWord(given.id);
  const word = useMemo(() => inLanguage(merge(given, full)), [given, full, inLanguage]);
  const isBare = word.classes.length === 0;
  return {
    word,
    detail,
    isFirstFetch: isLoading,
    isLoading: isBare && isLoading,
    // Words that a learner has written are in no dictionary, so “not found” is no failure.
    hasFailed: isBare && error !== null && !isNotFound(error),
    retry: refetch,
  };
}
