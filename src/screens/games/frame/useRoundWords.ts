import { type UseQueryResult, useQuery } from '@tanstack/react-query';
import { useMemo, useState } from 'react';
import { useLearner } from '../../../core/learner';
import type { GameWordList, PracticeWord } from '../../../core/records/practice';
import { STUDY_DEFAULTS } from '../../../core/studyDefaults';
import { useUiLocale } from '../../../i18n/uiLocale';
import { guestPracticeWords, loadGuestWords } from '../../../learning/plan/previewWords';
import type { PracticeSession } from '../../../learning/practice/practiceSession';
import { useWordsSettings } from '../../../learning/settings/useWordsSettings';
import type { GameScaffoldProps } from './GameScaffold';

/** The options for asking the server for a list, once the settings are loaded; none when words were handed over. */
export function useListOptions(round: PracticeSession | null) {
  const { data: settings, isLoading } = useWordsSettings();
  return {
    count: settings?.dailyNewWords ?? STUDY_DEFAULTS.dailyNewWords,
    order: settings?.wordOrder ?? 'random',
    enabled: !round && !isLoading,
  };
}

const useGuestWords = (enabled: boolean) =>
  useQuery({
    queryKey: ['guest-practice-words'],
    async queryFn(): Promise<GameWordList> {
      await loadGuestWords();
      return { words: guestPracticeWords() };
    },
    enabled,
    gcTime: 0,
  });

export interface RoundWords {
  /** Each word once; empty until they have arrived. */
  words: PracticeWord[];
  /** The book that they came from, if one is known. */
  courseId: string;
  /** Shown by the frame instead of the game. */
  frame: Pick<GameScaffoldProps, 'loading' | 'errorText' | 'onRetry' | 'empty'>;
  /** Asks the server for another choice of words, where it chooses them. */
  renew(): void;
}

const given = (round: PracticeSession): GameWordList => ({
  words: round.words,
  courseInfo: { id: round.bookId ?? '' },
});

/**
 * The words of a round: handed over, a guest's own, or the server's list. Once loaded they stay, even if the server
 * answers again later, because a board must not change under the finger.
 */
export function useRoundWords(
  round: PracticeSession | null,
  served: UseQueryResult<GameWordList>,
): RoundWords {
  const { t } = useUiLocale();
  const isGuest = useLearner(({ status }) => status === 'guest');
  const own = useGuestWords(isGuest && !round);
  const list = isGuest ? own : served;
  const [held, setHeld] = useState(round && given(round));
  // An answer without a list counts as an empty one.
  if (!held && list.isSuccess && !list.isFetching) setHeld(list.data ?? { words: [] });

  const words = useMemo(() => {
    const named = (held?.words ?? []).map((word) => ({
      ...word,
      translation: word.translation || word.translationLong || t('study.noGloss'),
    }));
    return [...new Map(named.map((word) => [word.id, word])).values()];
  }, [held, t]);
  return {
    words,
    courseId: held?.courseInfo?.id ?? '',
    frame: {
      loading: !held && (list.isPending || list.isFetching),
      errorText: held || !list.error ? undefined : list.error.message || t('common.loadFailed'),
      onRetry: () => void list.refetch(),
      empty: held !== null && words.length === 0,
    },
    renew() {
      if (round || isGuest) return;
      void list.refetch();
      setHeld(null);
    },
  };
}
