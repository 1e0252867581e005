import { useCallback } from 'react';
import { useCurrentUiLocale } from '../core/currentUiLocale';
import { getLearningLanguage } from '../core/learningLanguage';
import { localizeKoreanDetail } from './contentTrees';
import { useCourseContent } from './courseTexts';

/** Turns word records into the interface language. It is another function once more texts are known. */
export function useDetailInLanguage(): <Detail>(record: Detail) => Detail {
  const { locale } = useCurrentUiLocale();
  const contents = useCourseContent(({ loaded }) => (locale === 'zh-CN' ? 0 : loaded.length));
  // biome-ignore lint/correctness/useExhaustiveDependencies: more texts turn more of a record
  return useCallback(
    (record) => localizeKoreanDetail(record, locale, getLearningLanguage()),
    [locale, contents],
  );
}
