import type { MessageKey } from '../../../i18n/messages';
import { useUiLocale } from '../../../i18n/uiLocale';

/** In the order in which they are listed. */
export const CATEGORIES: Record<string, MessageKey> = {
  grammar: 'exam.ps.cat.grammar',
  vocabulary: 'exam.ps.cat.vocabulary',
  pronunciation: 'exam.ps.cat.pronunciation',
  reading: 'exam.ps.cat.reading',
  listening: 'exam.ps.cat.listening',
  writing: 'exam.write',
  test_skill: 'exam.ps.cat.test_skill',
};

/** The name of a kind of exam points; one that nobody knows stays as it is. */
export function useCategoryLabel(): (category: string) => string {
  const { t } = useUiLocale();
  return (category) => (CATEGORIES[category] ? t(CATEGORIES[category]) : category);
}
