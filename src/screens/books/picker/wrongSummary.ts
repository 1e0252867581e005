import type { WordPracticeSource } from '../../../core/records/study';
import type { Translate } from '../../../i18n/uiLocale';

/**
 * One line that says which of the wrong answers are practised. `round` is the selection of a single round, if there is
 * one.
 */
export function wrongSummary(
  source: WordPracticeSource | undefined,
  round: WordPracticeSource | undefined,
  t: Translate,
): string {
  if (!source) return t('study.wrongBookHint');
  return [
    round?.temporary && t('profile.wrongCurrentRange'),
    round?.minErrors && t('profile.highFreqShort'),
    round?.search,
    t(`study.wrongMastery.${source.mastery}`),
    source.lastRating !== 'all' && t(`study.wrongRating.${source.lastRating}`),
    source.dueOnly && t('study.wrongDueOnly'),
    t('study.wrongWordCount', { count: source.roundSize }),
  ]
    .filter(Boolean)
    .join(' · ');
}
