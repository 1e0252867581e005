import { useEffect, useState } from 'react';
import type { LanguageCode } from '../../../core/language';
import type { ScenarioGloss } from '../../../courses/scenario/records';
import { loadKnowledge } from '../../../dictionary/knowledge/knowledgeAtHand';
import { useUiLocale } from '../../../i18n/uiLocale';
import { runAfterInteractions } from '../../../platform/afterInteractions';
import { closingGlosses } from './closingGlosses';
import type { LessonWords } from './lessonWords';

const NONE: readonly ScenarioGloss[] = [];

/** Made ready while the learner reads the result, so that the sheet opens at once. */
export function useClosingGlosses(
  sentence: string | undefined,
  language: LanguageCode,
  words: LessonWords,
): readonly ScenarioGloss[] {
  const { locale } = useUiLocale();
  const [glosses, setGlosses] = useState(NONE);
  useEffect(() => {
    if (!sentence) return;
    let isWanted = true;
    const cancel = runAfterInteractions(() => {
      void loadKnowledge().then(() => {
        if (isWanted) setGlosses(closingGlosses(sentence, language, words, locale));
      });
    });
    return () => {
      isWanted = false;
      cancel();
    };
  }, [sentence, language, words, locale]);
  return glosses;
}
