import { useUiLocale } from '../../../i18n/uiLocale';
import { GradientPill } from '../../../ui/GradientPill';
import { GhostPill } from '../../../ui/glass/StudyGlassControls';
import { CalendarDays } from '../../../ui/icons';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { StudyNotice } from './StudyNotice';

/** There is nothing to study before a book is chosen. */
export function NoBookCard({ onOpenBooks, onOpenPlan }: { onOpenBooks(): void; onOpenPlan(): void }) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  return (
    <StudyNotice title={t('study.pickBookFirst')} body={t('study.pickBookBody')}>
      <GradientPill
        label={t('study.openBookList')}
        gradientColors={[colors.accent, colors.accentInk]}
        onPress={onOpenBooks}
      />
      <GhostPill
        label={t('study.viewPlanFirst')}
        fg={colors.ink2}
        icon={<CalendarDays size={16} color={colors.ink2} />}
        onPress={onOpenPlan}
      />
    </StudyNotice>
  );
}
