import { unwrap } from '../../core/api/apiClient';
import { useCurrentUiLocale } from '../../core/currentUiLocale';
import { searchApi } from '../../core/endpoints/searchApi';
import { normalizeLearningLanguage, type UiLocale } from '../../core/language';
import type { MeaningReply, ResolveMeaningRequest } from '../../core/records/search';
import { usableMeaning } from './usableMeaning';

/** How long a screen waits before it shows the word as having no meaning. */
export const MEANING_RESOLVE_TIMEOUT_MS = 8000;

export interface MeaningResolution {
  /** Null when the server has none that fits the interface language. */
  meaning: string | null;
  source: string | null;
  detail?: string | null;
  reading?: string | null;
  partOfSpeech?: string | null;
  inflection?: string | null;
}

/** The server may answer null when it knows no meaning. */
type Resolver = (request: ResolveMeaningRequest) => Promise<MeaningReply | null>;

const askServer: Resolver = async (request) => unwrap(await searchApi.resolveMeaning(request));

/** One request a term; its answer serves every screen until the client ends. */
const asked = new Map<string, Promise<MeaningResolution>>();

/** @public */
export const clearMeaningResolutionCache = (): void => asked.clear();

/** Requests with the same key ask the same question. */
export const meaningKey = (locale: UiLocale, language: string, term: string): string =>
  [locale, normalizeLearningLanguage(language), term.trim().toLowerCase()].join(':');

const text = (value: string | null | undefined) => value?.trim() || null;

/** Never rejects: a failed request counts as no meaning, and the next screen asks again. */
export function resolveMeaningOnce(
  request: ResolveMeaningRequest,
  resolver: Resolver = askServer,
  uiLocale: UiLocale = useCurrentUiLocale.getState().locale,
): Promise<MeaningResolution> {
  const key = meaningKey(uiLocale, request.language, request.lookupTerm);
  const known = asked.get(key);
  if (known !== undefined) return known;

  const answer = resolver(request).then(
    (reply) => ({
      meaning: usableMeaning(reply?.meaning, uiLocale),
      source: text(reply?.source),
      detail: text(reply?.detail),
      reading: text(reply?.reading),
      partOfSpeech: text(reply?.partOfSpeech),
      inflection: text(reply?.inflection),
    }),
    () => {
      if (asked.get(key) === answer) asked.delete(key);
      return { meaning: null, source: null };
    },
  );
  asked.set(key, answer);
  return answer;
}
