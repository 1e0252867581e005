import { useUiLocale } from '../../../i18n/uiLocale';
import { GradientPill } from '../../../ui/GradientPill';
import { GhostPill } from '../../../ui/glass/StudyGlassControls';
import { SlidersHorizontal } from '../../../ui/icons';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { StudyNotice } from './StudyNotice';

interface Props {
  bookName: string | undefined;
  onBackToBook(): void;
  onOpenSettings(): void;
}

/** The missed words are what is studied, and none of them fits what the learner has set. */
export function NoWrongAnswersCard({ bookName, onBackToBook, onOpenSettings }: Props) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  return (
    <StudyNotice title={t('study.wrongBook')} body={t('study.wrongNoWords')}>
      {bookName && (
        <GradientPill
          label={t('study.wrongBackToBook', { name: bookName })}
          gradientColors={[colors.accent, colors.accentInk]}
          onPress={onBackToBook}
        />
      )}
      <GhostPill
        label={t('study.wrongSettings')}
        fg={colors.ink2}
        icon={<SlidersHorizontal size={16} color={colors.ink2} />}
        onPress={onOpenSettings}
      />
    </StudyNotice>
  );
}
