import { useMemo } from 'react';
import { useCantoneseContentPreference } from '../../../core/cantonesePreference';
import { useCurrentUiLocale } from '../../../core/currentUiLocale';
import { useLearningLanguage } from '../../../core/learningLanguage';
import type { DailyPlanWord } from '../../../core/records/study';
import type { ClassroomWord } from '../../../core/records/word';
import { builtInStudyWord } from '../../../learning/forms/builtInStudyWord';
import { useFullPlanWords } from '../../../learning/plan/usePlan';

const USUAL_FORM = 'hant:hk';

/** The wanted form of the words: the language of their explanations, and the form of Cantonese. */
function useWanted(): string {
  const { locale } = useCurrentUiLocale();
  const { script, dialect } = useCantoneseContentPreference();
  return `${locale} ${useLearningLanguage() === 'yue' ? `${script}:${dialect}` : USUAL_FORM}`;
}

const isWritten = (wanted: string, { contentLocale = 'zh-CN', cantoneseForm = USUAL_FORM }: ClassroomWord) =>
  wanted === `${contentLocale} ${cantoneseForm}`;

/** Replaces words by those that were found in the wanted form. */
function exchange(
  words: ClassroomWord[],
  wanted: string,
  find: (word: ClassroomWord) => (ClassroomWord | undefined)[],
): ClassroomWord[] {
  if (words.every((word) => isWritten(wanted, word))) return words;
  return words.map((word) => {
    if (isWritten(wanted, word)) return word;
    const other = find(word).find((found) => found && isWritten(wanted, found));
    return other ? { ...other, learningType: word.learningType } : word;
  });
}

const toPlanned = ({ id, word, learningType }: ClassroomWord): DailyPlanWord => ({
  wordId: id,
  word,
  status: learningType === 'new' ? 'new' : 'learning',
});

/**
 * The run keeps the words that it began with. After a change of the interface language or of the form of Cantonese,
 * today's list and the built-in book have most of them as they are wanted; the server is asked for the others.
 */
export function useWordsAsWritten(words: ClassroomWord[], today: ClassroomWord[]): ClassroomWord[] {
  const wanted = useWanted();
  const known = useMemo(
    () => exchange(words, wanted, (word) => [today.find(({ id }) => id === word.id), builtInStudyWord(word)]),
    [words, today, wanted],
  );
  // Words without senses come from the learner's own lists, not from a book.
  const missing = useMemo(
    () => known.filter((word) => !isWritten(wanted, word) && word.classes.length > 0).map(toPlanned),
    [known, wanted],
  );
  const { data } = useFullPlanWords(missing);
  return useMemo(() => {
    const fetched = new Map(data?.map((word) => [word.id, word]));
    return exchange(known, wanted, ({ id }) => [fetched.get(id)]);
  }, [known, data, wanted]);
}
