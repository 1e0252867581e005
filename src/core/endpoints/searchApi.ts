/*
 * Searches words and opens their details along two routes: calls under `/api/learn/search/` carry
 * the token, and public ones under `/api/search/` do without it. The shared `post` serves the
 * first route and can hand an abort signal to the client, which the public calls do not offer.
 * `wordQuery` gives both POST searches for words the same body, while `form` writes query strings
 * for public GETs.
 */
import { apiClient } from '../api/apiClient';
import type {
  DailyPick,
  MeaningReply,
  ResolveMeaningRequest,
  SearchType,
  SearchWordPage,
  TrendingTerms,
  UnifiedSearchResult,
  WordDetail,
} from '../records/search';
import { getPublic, postPublic } from './publicRequest';

/** The writing and the region that a learner of Cantonese chose; other editions send neither. */
interface SearchVariant {
  script?: string;
  dialect?: string;
}

export interface WordQuery extends SearchVariant {
  q: string;
  language?: string;
  page?: number;
  pageSize?: number;
}

interface UnifiedQuery extends SearchVariant {
  q: string;
  language: string;
  types?: SearchType[];
  limit?: number;
  page?: number;
}

/** A query that a newer one replaces cancels its request. */
interface Cancellable {
  signal?: AbortSignal;
}

/**
 * The `false` fills the place of `skipToken`: the token is sent, and the options still land in the
 * fourth position.
 */
const post = <T>(path: string, body: object, options?: Cancellable) =>
  apiClient.post<T>(`/api/learn/search/${path}`, body, false, options);

/**
 * Copies the known members one by one, so nothing else that a caller's object carries is sent.
 */
const wordQuery = ({ q, language, page, pageSize, script, dialect }: WordQuery) => ({
  q,
  language,
  page,
  pageSize,
  script,
  dialect,
});

const variantQuery = (variant?: SearchVariant) =>
  variant ? `?script=${variant.script}&dialect=${variant.dialect}` : '';

/** A form-encoded query of the members that are given. */
const form = (members: object) =>
  new URLSearchParams(
    Object.entries(members).flatMap(([name, value]) => (value === undefined ? [] : [[name, String(value)]])),
  ).toString();

export const searchApi = {
  resolveMeaning: (request: ResolveMeaningRequest) => post<MeaningReply>('resolve-meaning', request),
  recordLookupMiss: (miss: object) => post<unknown>('lookup-miss', miss),

  // Paging has no defaults here: a missing page or page size is left for the server to settle.
  searchWords: (query: WordQuery, options?: Cancellable) =>
    post<SearchWordPage>('words', wordQuery(query), options),
  searchUnified: (
    { q, language, types, limit, page, script, dialect }: UnifiedQuery,
    options?: Cancellable,
  ) => post<UnifiedSearchResult>('unified', { q, language, types, limit, page, script, dialect }, options),
  // A hit may be recorded for a term alone, since `wordId` is optional.
  recordHit: (
    { term, language, wordId }: { term: string; language: string; wordId?: string },
    options?: Cancellable,
  ) => post<unknown>('hit', { term, language, wordId }, options),
  trending: ({ language, limit }: { language: string; limit: number }, options?: Cancellable) =>
    post<TrendingTerms>('trending', { language, limit }, options),
  dailyPick: ({ language, script, dialect }: SearchVariant & { language: string }, options?: Cancellable) =>
    post<DailyPick>('daily-pick', { language, script, dialect }, options),

  searchPublicWords: (query: WordQuery) => postPublic<SearchWordPage>('/api/search/words', wordQuery(query)),
  // Unlike the POST form above, this fills in page 1 and a size of 5. A space is written as a plus
  // sign, and a missing language is left out: `guten Tag` gives `q=guten+Tag&page=1&pageSize=5`.
  searchPublicWordsGet: ({ q, language, page = 1, pageSize = 5, script, dialect }: WordQuery) =>
    getPublic<SearchWordPage>(`/api/search/words?${form({ q, language, page, pageSize, script, dialect })}`),

  // Encoding keeps the id in one path segment: `a/b` becomes `a%2Fb`.
  getWordDetail: (wordId: string, variant?: SearchVariant) =>
    apiClient.get<WordDetail>(`/api/learn/search/word/${encodeURIComponent(wordId)}${variantQuery(variant)}`),
  getPublicWordDetail: (word: string, variant?: SearchVariant) =>
    getPublic<WordDetail>(`/api/search/word/${encodeURIComponent(word)}${variantQuery(variant)}`),
  getPublicRandomWordDetail(language?: string, variant?: SearchVariant) {
    // A missing variant gives undefined members, which `form` drops; an empty string would still
    // be sent.
    const query = form({ language, script: variant?.script, dialect: variant?.dialect });
    // An empty query stays an empty string, so no lone question mark ends up on the path.
    return getPublic<WordDetail>(`/api/search/random-word${query && `?${query}`}`);
  },
};
