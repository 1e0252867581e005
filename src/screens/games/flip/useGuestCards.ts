import { useMemo } from 'react';
import { isKoreanGuestBook, koreanStarterWords } from '../../../guest/starterBook';
import { starterGuestProgress } from '../../../guest/starterProgress';
import { useUiLocale } from '../../../i18n/uiLocale';
import { guestPreviewWords } from '../../../learning/plan/previewWords';
import { useGuestBook } from '../frame/guestBook';
import { arrangeFlipWords } from './arrangeFlipWords';
import type { FlipCards } from './flipCards';
import type { FlipPreferences } from './flipPreferences';
import { bookFlipWord, previewFlipWord } from './flipWord';

const guestCards = () =>
  isKoreanGuestBook() ? koreanStarterWords().map(bookFlipWord) : guestPreviewWords().map(previewFlipWord);

/** The words that are built into the client, arranged on the device. */
export function useGuestCards({ filter, order, seed }: FlipPreferences): FlipCards {
  const { locale } = useUiLocale();
  const { data: isLoaded = false, isLoading, error, refetch } = useGuestBook();
  // biome-ignore lint/correctness/useExhaustiveDependencies: the words are written anew in another interface language
  const words = useMemo(() => {
    const progress = new Map(Object.entries(starterGuestProgress()));
    return isLoaded ? arrangeFlipWords(guestCards(), filter, order, seed, progress) : [];
  }, [isLoaded, filter, order, seed, locale]);
  return {
    list: `${filter}:${order}:${seed}`,
    words,
    total: words.length,
    isLoading,
    error,
    retry: () => void refetch(),
  };
}
