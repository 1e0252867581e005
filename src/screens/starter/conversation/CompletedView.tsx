import { ScrollView, StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { SAGE } from '../../../lessons/kit/academyTints';
import { AcademyText } from '../../../ui/AcademyText';
import { Check } from '../../../ui/icons';
import { tint } from '../../../ui/styleHelpers';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import type { StepProps } from './AdvancedRunner';
import { LessonFigures } from './LessonFigures';

export function CompletedView(props: StepProps) {
  const { lesson, guidance } = props;
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  return (
    <ScrollView contentContainerStyle={styles.column} showsVerticalScrollIndicator={false}>
      <View style={styles.badge}>
        <Check size={38} strokeWidth={2.6} color={SAGE} />
      </View>
      <AcademyText role="heading" style={[styles.title, { color: colors.ink }]}>
        {t('adv.lessonDone', { n: lesson.index })}
      </AcademyText>
      <AcademyText style={[styles.text, { color: colors.ink2 }]}>
        {[lesson.title, guidance?.successCopy].filter(Boolean).join(' · ')}
      </AcademyText>
      <LessonFigures {...props} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  column: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 14, padding: 20 },
  badge: {
    width: 78,
    height: 78,
    borderRadius: 39,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: tint(SAGE, '24'),
  },
  title: { fontSize: 24, lineHeight: 32, fontWeight: '900' },
  text: { fontSize: 15, lineHeight: 23, textAlign: 'center' },
});
