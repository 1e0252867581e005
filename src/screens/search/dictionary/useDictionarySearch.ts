import { useMemo } from 'react';
import { useLearningLanguage } from '../../../core/learningLanguage';
import { useDictionaryScopePages, useUnifiedSearch } from '../../../core/queries/useSearch';
import type { SearchType, UnifiedSearchResult } from '../../../core/records/search';
import { containsHangul, koreanMorphemes } from '../../../lang/korean/koreanMorphemes';
import { analyzeLookupToken } from '../../../lang/lookupAnalysis';
import { academyRows } from '../academy/academyRows';
import { rankWords } from './rankWords';
import { useLessonHits } from './useLessonHits';

export const DICTIONARY_SCOPES = ['all', 'words', 'examples', 'academy'] as const;
export type DictionaryScope = (typeof DICTIONARY_SCOPES)[number];

const EVERYTHING: SearchType[] = ['word', 'example', 'grammar', 'exam'];
const WORDS: SearchType[] = ['word'];
const EXAMPLES: SearchType[] = ['example'];
const ACADEMY: SearchType[] = ['grammar', 'exam'];
const LIMIT = 20;

/** Nobody reads more hits than this. */
export const capped = (count: number): number | string => (count > 200 ? '200+' : count);

/** An inflected Korean word without its endings; empty when there is no other form to try. */
function koreanBaseForm(text: string, isKorean: boolean): string {
  const term = text.trim();
  if (!isKorean || !containsHangul(term)) return '';
  const { preferredTerm } = analyzeLookupToken(term, 'kr');
  return preferredTerm === term ? '' : preferredTerm;
}

/** Searches the text, and in Korean its base form when the text itself is no word. */
function useMainSearch(text: string, isKorean: boolean) {
  const typed = useUnifiedSearch(text, EVERYTHING, LIMIT);
  const hasNoWords = typed.data ? !typed.data.words?.length : typed.isError;
  const baseForm = useMemo(() => koreanBaseForm(text, isKorean), [text, isKorean]);
  const tried = useUnifiedSearch(hasNoWords ? baseForm : '', EVERYTHING, LIMIT);
  const isBetter = hasNoWords && baseForm !== '' && (tried.isLoading || !!tried.data?.words?.length);
  return isBetter ? { ...tried, term: baseForm } : { ...typed, term: text };
}

/** The hits of all pages that were loaded, else those of the first search. */
function hitsOf<Kind extends 'words' | 'examples' | 'grammar' | 'exams'>(
  kind: Kind,
  pages: UnifiedSearchResult[] | undefined,
  first: UnifiedSearchResult | undefined,
): NonNullable<UnifiedSearchResult[Kind]> {
  type Hits = NonNullable<UnifiedSearchResult[Kind]>;
  const lists = (pages ?? (first ? [first] : [])).map((page) => page[kind] ?? []);
  return lists.flat() as unknown as Hits;
}

/** What the dictionary knows about a text that the learner has finished typing. */
export function useDictionarySearch(text: string, scope: DictionaryScope) {
  const language = useLearningLanguage();
  const isKorean = language === 'kr';
  const { data, error, isLoading, refetch, term } = useMainSearch(text, isKorean);
  const { lessons, isLoaded } = useLessonHits(text, language);
  const pages = {
    words: useDictionaryScopePages(text, WORDS, scope === 'words'),
    examples: useDictionaryScopePages(text, EXAMPLES, scope === 'examples'),
    academy: useDictionaryScopePages(text, ACADEMY, scope === 'academy'),
  };
  const wordPages = scope === 'words' ? pages.words.data?.pages : undefined;
  const examplePages = scope === 'examples' ? pages.examples.data?.pages : undefined;
  const academyPages = scope === 'academy' ? pages.academy.data?.pages : undefined;

  const words = useMemo(() => rankWords(hitsOf('words', wordPages, data), term), [wordPages, data, term]);
  const examples = useMemo(() => hitsOf('examples', examplePages, data), [examplePages, data]);
  const academy = useMemo(() => {
    const grammar = hitsOf('grammar', academyPages, data);
    const exams = hitsOf('exams', academyPages, data);
    return {
      rows: academyRows(grammar, exams, lessons),
      total:
        (data?.counts?.grammar ?? grammar.length) + (data?.counts?.exams ?? exams.length) + lessons.length,
    };
  }, [academyPages, data, lessons]);

  const best = isKorean && scope === 'all' ? words[0] : undefined;
  const bestMatch = useMemo(
    () =>
      best && {
        word: best,
        example: examples.find(({ wordId }) => wordId === best.id),
        morphemes: containsHangul(text) ? koreanMorphemes(text.trim(), best.word) : [],
      },
    [best, examples, text],
  );

  const found = scope === 'academy' ? academy.total : words.length + examples.length + academy.total;
  return {
    text,
    isLoading: isLoading || (found === 0 && !isLoaded),
    /** Loaded hits stay when a repeated request fails. */
    error: data ? null : error,
    isPartial: data?.partial === true,
    retry: () => void refetch(),
    hasLessons: lessons.length > 0,
    words,
    examples,
    academy: academy.rows,
    bestMatch,
    /** What the server counts, undefined where it does not. */
    wordTotal: data?.counts?.words,
    counts: {
      words: data?.counts?.words ?? words.length,
      examples: data?.counts?.examples ?? examples.length,
      academy: academy.total,
    },
    pages,
  };
}

export type DictionarySearch = ReturnType<typeof useDictionarySearch>;
