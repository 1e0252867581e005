import { useCallback, useState } from 'react';
import { useLearningLanguage } from '../../core/learningLanguage';
import { useUserId } from '../../core/queries/useUserId';
import { storage } from '../../core/storage/storage';
import { readJson, writeJson } from '../../core/storage/storedJson';

const MOST = 8;

function tidy(stored: unknown): string[] {
  if (!Array.isArray(stored)) return [];
  const terms = stored.flatMap((term) => (typeof term === 'string' && term.trim()) || []);
  return [...new Set(terms)].slice(0, MOST);
}

/** What the learner looked up last, the newest first. Each search page reads the list when it opens. */
export function useRecentSearches() {
  const language = useLearningLanguage();
  const key = `word-search-recent-v2-${language}-${useUserId() || 'guest'}`;
  const [list, setList] = useState({ key, terms: tidy(readJson(key)) });
  // Another learner has another list.
  if (list.key !== key) setList({ key, terms: tidy(readJson(key)) });

  const remember = useCallback(
    (text: string) => {
      const term = text.trim();
      if (!term) return;
      // The other search page may have written meanwhile.
      const terms = tidy([term, ...tidy(readJson(key))]);
      writeJson(key, terms);
      setList({ key, terms });
    },
    [key],
  );
  const clearRecent = useCallback(() => {
    storage.removeItem(key);
    setList({ key, terms: [] });
  }, [key]);
  return { recent: list.terms, remember, clearRecent };
}
