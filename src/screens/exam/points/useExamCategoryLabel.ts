import type { MessageKey } from '../../../i18n/messages';
import { useUiLocale } from '../../../i18n/uiLocale';

/** In the order in which they are listed. */
export const KNOWLEDGE_CATEGORY_LABELS: Record<string, MessageKey> = {
  grammar: 'exam.ps.cat.grammar',
  vocabulary: 'exam.ps.cat.vocabulary',
  pronunciation: 'exam.ps.cat.pronunciation',
  reading: 'exam.ps.cat.reading',
  listening: 'exam.ps.cat.listening',
  writing: 'exam.write',
  test_skill: 'exam.ps.cat.test_skill',
};

/** The name of a kind of exam points; one that nobody knows stays as it is. */
export function useExamCategoryLabel(): (category: string) => string {
  const { t } = useUiLocale();
  return (category) =>
    KNOWLEDGE_CATEGORY_LABELS[category] ? t(KNOWLEDGE_CATEGORY_LABELS[category]) : category;
}
