import { StyleSheet, View } from 'react-native';
import type { ExamTarget } from '../../../courses/examTargets';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademyText } from '../../../ui/AcademyText';
import { ChevronRight } from '../../../ui/icons';
import { academyCard } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { TARGET_ICONS } from './targetIcons';

interface Props {
  target: ExamTarget;
  daysLeft: number | null;
  hasChoice: boolean;
  onPress(): void;
}

/** What the learner prepares for, and the way to change it. Cantonese has one track, without a date. */
export function ExamTargetSwitcherCard({ target, daysLeft, hasChoice, onPress }: Props) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const { title, familyTitle: family, languageCode, icon } = target;
  const isFixed = languageCode === 'yue';
  const Mark = TARGET_ICONS[icon];
  const action = t(isFixed ? 'exam.pane.special' : hasChoice ? 'academy.switch' : 'exam.pane.setAction');
  const state = isFixed ? t('exam.originalSpecial') : t('exam.pane.previewSwitch', { action });

  function subtitle(): string {
    if (languageCode === 'en') return t('exam.pane.enHint');
    if (isFixed) return t('exam.pane.yueHint');
    return daysLeft === null ? target.description : t('exam.pane.familyDays', { family, days: daysLeft });
  }
  return (
    <Tap
      label={t('exam.pane.currentTargetA11y', { title, state })}
      disabled={isFixed}
      onPress={onPress}
      style={[academyCard(colors), styles.card]}
    >
      <View style={[styles.mark, { backgroundColor: colors.amberSoft }]}>
        <Mark size={20} strokeWidth={2.1} color={colors.amberInk} />
      </View>
      <View style={styles.texts}>
        <AcademyText style={[styles.small, { color: colors.ink3 }]}>{t('exam.currentTarget')}</AcademyText>
        <AcademyText numberOfLines={2} style={[styles.title, { color: colors.ink }]}>
          {title}
        </AcademyText>
        <AcademyText style={[styles.small, { color: colors.ink3 }]}>{subtitle()}</AcademyText>
      </View>
      <View style={[styles.action, { backgroundColor: colors.amberSoft }]}>
        <AcademyText style={[styles.actionText, { color: colors.amberInk }]}>{action}</AcademyText>
        {!isFixed && <ChevronRight size={13} strokeWidth={2.6} color={colors.amberInk} />}
      </View>
    </Tap>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 13 },
  mark: { width: 42, height: 42, borderRadius: 13, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1, minWidth: 0, gap: 1 },
  small: { fontSize: 11.5, lineHeight: 16 },
  title: { fontSize: 17, lineHeight: 24, fontWeight: '800' },
  action: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    height: 32,
    paddingHorizontal: 12,
    borderRadius: 16,
  },
  actionText: { fontSize: 12.5, fontWeight: '700' },
});
