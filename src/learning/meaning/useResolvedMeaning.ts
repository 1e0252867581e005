import { useEffect, useMemo, useState } from 'react';
import { useCurrentUiLocale } from '../../core/currentUiLocale';
import { normalizeLearningLanguage } from '../../core/language';
import { useUserId } from '../../core/queries/useUserId';
import { MEANING_RESOLVE_TIMEOUT_MS, meaningKey, resolveMeaningOnce } from './resolveMeaning';
import { firstUsableMeaning } from './usableMeaning';

export interface ResolvedMeaning {
  meaning: string | null;
  /** "response" for a meaning that the caller brought along. */
  source: string | null;
  state: 'resolving' | 'ready' | 'missing';
}

interface Question {
  /** The term as shown. */
  query: string;
  language: string;
  /** Meanings at hand, the preferred one first. */
  candidates: (string | null | undefined)[];
  contextSentence?: string;
  contextTranslation?: string;
}

const RESOLVING: ResolvedMeaning = { meaning: null, source: null, state: 'resolving' };
const MISSING: ResolvedMeaning = { meaning: null, source: null, state: 'missing' };

/** A word's meaning for the interface language: one that is at hand, else the server's, else none. */
export function useResolvedMeaning(question: Question): ResolvedMeaning {
  const { locale } = useCurrentUiLocale();
  const signedIn = useUserId() !== '';
  const language = normalizeLearningLanguage(question.language);
  const term = question.query.trim();
  const contextSentence = question.contextSentence?.trim() ?? '';
  const contextTranslation = question.contextTranslation?.trim() ?? '';

  const candidates = question.candidates.join('\u001f');
  const atHand = useMemo((): ResolvedMeaning | null => {
    const meaning = firstUsableMeaning(candidates.split('\u001f'), locale);
    return meaning === null ? null : { meaning, source: 'response', state: 'ready' };
  }, [candidates, locale]);

  const key = meaningKey(locale, language, term);
  const asks = !atHand && term !== '' && language !== '' && signedIn;
  const [answer, setAnswer] = useState({ key: '', resolved: MISSING });

  useEffect(() => {
    if (!asks) return;
    let waiting = true;
    const settle = (resolved: ResolvedMeaning) => {
      if (waiting) setAnswer({ key, resolved });
      waiting = false;
    };
    const timer = setTimeout(() => settle(MISSING), MEANING_RESOLVE_TIMEOUT_MS);
    const request = { sourceToken: term, lookupTerm: term, language, contextSentence, contextTranslation };
    void resolveMeaningOnce(request, undefined, locale).then(({ meaning, source }) => {
      clearTimeout(timer);
      settle({ meaning, source, state: meaning === null ? 'missing' : 'ready' });
    });
    return () => {
      waiting = false;
      clearTimeout(timer);
    };
  }, [asks, key, term, language, locale, contextSentence, contextTranslation]);

  if (atHand) return atHand;
  if (!asks) return MISSING;
  return answer.key === key ? answer.resolved : RESOLVING;
}
