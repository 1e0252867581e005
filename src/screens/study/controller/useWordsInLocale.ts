import { useMemo } from 'react';
import type { UiLocale } from '../../../core/language';
import type { DailyPlanWord } from '../../../core/records/study';
import type { ClassroomWord } from '../../../core/records/word';
import { useCurrentUiLocale } from '../../../core/uiLocale';
import { guestWordDetail } from '../../../learning/forms/guestWords';
import { useFullPlanWords } from '../../../learning/plan/usePlan';

const isIn = (locale: UiLocale, { contentLocale = 'zh-CN' }: ClassroomWord) => contentLocale === locale;

/** Puts the words that are found in the language in the place of those in another one. */
function exchange(
  words: ClassroomWord[],
  locale: UiLocale,
  find: (id: string) => ClassroomWord | undefined,
): ClassroomWord[] {
  if (words.every((word) => isIn(locale, word))) return words;
  return words.map((word) => {
    const other = isIn(locale, word) ? undefined : find(word.id);
    return other && isIn(locale, other) ? { ...other, learningType: word.learningType } : word;
  });
}

const toPlanned = ({ id, word, learningType }: ClassroomWord): DailyPlanWord => ({
  wordId: id,
  word,
  status: learningType === 'new' ? 'new' : 'learning',
});

/**
 * The run keeps the words that it began with. After a change of the interface language, today's list and the built-in
 * book have most of them in the new one; the server is asked for the others.
 */
export function useWordsInLocale(words: ClassroomWord[], today: ClassroomWord[]): ClassroomWord[] {
  const { locale } = useCurrentUiLocale();
  const known = useMemo(
    () => exchange(words, locale, (id) => today.find((word) => word.id === id) ?? guestWordDetail(id)),
    [words, today, locale],
  );
  // A word without senses comes from a list of the learner's, not from a book.
  const missing = useMemo(
    () => known.filter((word) => !isIn(locale, word) && word.classes.length > 0).map(toPlanned),
    [known, locale],
  );
  const { data } = useFullPlanWords(missing);
  return useMemo(() => {
    const fetched = new Map(data?.map((word) => [word.id, word]));
    return exchange(known, locale, (id) => fetched.get(id));
  }, [known, data, locale]);
}
