import { useQuery } from '@tanstack/react-query';
import { builtInEntries, isAtHand, loadBuiltInBook, loadBuiltInWords } from '../../../dictionary/builtInBook';
import { isKoreanGuestBook } from '../../../guest/starterBook';
import { chooseGuestWords } from '../../../learning/plan/previewWords';

const todaysIds = (): string[] => chooseGuestWords().map(({ id }) => id);

/** Loads the built-in words that a guest can browse: the whole book, or today's words where there is none. */
export const loadGuestBook = (): Promise<void> =>
  isKoreanGuestBook() ? loadBuiltInBook() : loadBuiltInWords(todaysIds());

const isLoaded = (): boolean =>
  isKoreanGuestBook() ? builtInEntries().length > 0 : todaysIds().every(isAtHand);

export const useGuestBook = () =>
  useQuery({
    queryKey: ['guest-book'],
    queryFn: () => loadGuestBook().then(() => true),
    initialData: () => isLoaded() || undefined,
    staleTime: Number.POSITIVE_INFINITY,
    gcTime: 0,
  });
