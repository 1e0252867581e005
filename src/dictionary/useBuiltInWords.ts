import { useQuery } from '@tanstack/react-query';
import { isAtHand, loadBuiltInWords } from './builtInBook';

/** Fetches the themes of these words, unless they are there already. */
export const useBuiltInWords = (wordIds: readonly string[]) =>
  useQuery({
    queryKey: ['built-in-words', wordIds],
    queryFn: () => loadBuiltInWords(wordIds).then(() => true),
    initialData: () => wordIds.every(isAtHand) || undefined,
    staleTime: Number.POSITIVE_INFINITY,
    gcTime: 0,
  });
