import { useEffect, useMemo, useState } from 'react';
import type { InlineLookup, LessonGloss } from '../../../core/records/word';
import { loadKnowledge, useLoadedKnowledge } from '../../../dictionary/knowledge/knowledgeAtHand';
import { useUiLocale } from '../../../i18n/uiLocale';
import { analysedLanguage } from '../../../lang/scripts';
import { analyzeTappedWord } from './dictionaryForm';
import { lookUpOnline } from './lookUpOnline';
import {
  answersOf,
  type LookupPresentation,
  type LookupSelection,
  preparedPresentation,
  presentationFrom,
} from './lookupPresentation';

const NONE: readonly never[] = [];

/** The languages whose words are looked up in starter, grammar and exam texts. */
export const supportsContextualLookup = (language: string): boolean => analysedLanguage(language) !== null;

/** What the card of the pressed word shows; null while no word is pressed. */
export function useLookupPresentation(
  selection: LookupSelection | null,
  language: string,
  lookups: readonly InlineLookup[] = NONE,
  glosses: readonly LessonGloss[] = NONE,
): LookupPresentation | null {
  const { locale } = useUiLocale();
  const loaded = useLoadedKnowledge();
  // Each press is looked up anew, also the same press in another interface language.
  // biome-ignore lint/correctness/useExhaustiveDependencies: more words know better what was pressed.
  const question = useMemo(
    () =>
      selection && {
        selection,
        locale,
        analysis: analyzeTappedWord(selection.token, language, selection.contextSentence, selection.place),
      },
    [selection, locale, language, loaded],
  );
  const [isBookRead, setBookRead] = useState(loaded.isWhole);
  const prepared = useMemo(
    () =>
      question &&
      preparedPresentation(
        question.selection,
        question.analysis,
        language,
        { lookups, glosses: answersOf(glosses) },
        locale,
      ),
    [question, language, lookups, glosses, locale],
  );
  const [answer, setAnswer] = useState<{ question: typeof question; presentation: LookupPresentation }>();
  const isOpen = question !== null && !prepared?.meaning;

  useEffect(() => {
    if (!isOpen || isBookRead) return;
    // If the book cannot be loaded, the dictionary still answers.
    void loadKnowledge().then(() => setBookRead(true));
  }, [isOpen, isBookRead]);

  useEffect(() => {
    if (!isOpen || !isBookRead) return;
    const run = new AbortController();
    const { selection, analysis, locale } = question;
    void lookUpOnline(selection, analysis, language, locale, run.signal).then((presentation) => {
      if (!run.signal.aborted) setAnswer({ question, presentation });
    });
    return () => run.abort();
  }, [isOpen, isBookRead, question, language]);

  if (!question) return null;
  if (prepared?.meaning) return prepared;
  if (answer?.question === question) return answer.presentation;
  const { preferredTerm, originalToken } = question.analysis;
  return presentationFrom(question.selection, preferredTerm || originalToken, null, { status: 'resolving' });
}
