import { useCallback, useState } from 'react';
import { useLearningLanguage } from '../../../core/learningLanguage';
import type { QuickBrowseItem } from '../../../core/records/study';
import { type BrowseFilter, quickBrowsePageCount } from './browseRules';
import { useBrowsePage } from './useBrowsePage';
import { useBrowseSource } from './useBrowseSource';
import { useMastery } from './useMastery';

const LONGEST_SEARCH = 100;
const NONE: ReadonlySet<string> = new Set();
const NO_ITEMS: QuickBrowseItem[] = [];

/** Everything that the page knows, and what the learner can do on it. */
export function useQuickBrowse() {
  const isThai = useLearningLanguage() === 'th';
  const source = useBrowseSource();
  const [text, setText] = useState('');
  /** The text at the learner's last pause. */
  const [rested, setRested] = useState('');
  const [popover, setPopover] = useState<'search' | 'filter'>();
  const [filter, setFilter] = useState<BrowseFilter>(isThai ? 'all' : 'active');
  const [detail, setDetail] = useState<QuickBrowseItem>();

  // While the search field is closed, the text counts at once.
  const query = (isThai || popover === 'search' ? rested : text).trim();
  const isTyping = text.trim() !== query;

  const { userId, bookId, bookType, isMissedWords, practice } = source;
  const words = JSON.stringify([
    query,
    filter,
    userId,
    bookId,
    bookType,
    isMissedWords,
    practice.data?.updatedAt,
  ]);
  const [place, setPlace] = useState({ words, page: 1, revealed: NONE });
  // Another selection of words begins on its first page.
  if (place.words !== words) setPlace({ words, page: 1, revealed: NONE });
  const { page, revealed } = place;
  const turnTo = (next: number) => setPlace({ words, page: next, revealed: NONE });

  const { answer, queryKey } = useBrowsePage(source, { query, filter, page });
  const pageCount = quickBrowsePageCount(answer.data?.total ?? 0);
  if (answer.data && !answer.isPlaceholderData && page > pageCount) turnTo(pageCount);
  const { toggle: toggleMastery, changingId } = useMastery({ source, queryKey, filter, page, turnTo });

  // Always the same function, so that only the tapped row is drawn again.
  const reveal = useCallback(
    ({ id }: QuickBrowseItem) =>
      setPlace((now) => {
        const next = new Set(isThai ? NONE : now.revealed);
        if (now.revealed.has(id)) next.delete(id);
        else next.add(id);
        return { ...now, revealed: next };
      }),
    [isThai],
  );

  const failed = [practice, source.book, answer].filter(({ isError }) => isError);

  const isReading = !source.isGuest && (answer.isFetching || source.isWaiting);
  return {
    ...source,
    isThai,
    text,
    changeText: (next: string) => setText(next.slice(0, LONGEST_SEARCH)),
    rest: setRested,
    isTyping,
    popover,
    openPopover: setPopover,
    closePopover() {
      setRested(text);
      setPopover(undefined);
    },
    filter,
    chooseFilter(next: BrowseFilter) {
      setFilter(next);
      setPopover(undefined);
    },
    /** Changes with the words and with the page, so that each page begins at its top. */
    list: `${page} ${words}`,
    // After a failure the words may have changed, so the page shows the failure instead.
    items: isTyping || failed.length > 0 ? NO_ITEMS : (answer.data?.items ?? NO_ITEMS),
    /** Undefined until the first answer. */
    total: answer.data?.total,
    page,
    pageCount,
    turnTo,
    isReading,
    isLoadingPage: answer.isLoading,
    error: failed[0]?.error,
    retry: () => failed.forEach((reading) => void reading.refetch()),
    revealed,
    reveal,
    detail,
    showDetail: setDetail,
    toggleMastery,
    changingId,
    isLocked: changingId !== undefined || isReading || isTyping,
  };
}

export type QuickBrowse = ReturnType<typeof useQuickBrowse>;
