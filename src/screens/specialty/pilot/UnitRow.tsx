import { StyleSheet, View } from 'react-native';
import type { ThaiPilotUnit } from '../../../courses/thaiPilot/pilot';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademyText } from '../../../ui/AcademyText';
import { ChevronRight, CircleCheck } from '../../../ui/icons';
import { Tap } from '../../../ui/Tap';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { Caption } from './PilotParts';

interface Props {
  unit: ThaiPilotUnit;
  completed: boolean;
  onPress(): void;
}

export function UnitRow({ unit: { title, subtitle, questions }, completed, onPress }: Props) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  return (
    <Tap
      label={completed ? t('thaiPilot.completedA11y', { title }) : title}
      onPress={onPress}
      style={styles.row}
    >
      <View style={styles.texts}>
        <AcademyText style={[styles.title, { color: colors.ink }]}>{title}</AcademyText>
        <AcademyText style={[styles.subtitle, { color: colors.ink2 }]}>{subtitle}</AcademyText>
        <Caption>{t('thaiPilot.questionCount', { n: questions.length })}</Caption>
      </View>
      {completed ? (
        <CircleCheck size={20} color={colors.green} />
      ) : (
        <ChevronRight size={18} color={colors.ink3} />
      )}
    </Tap>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 14 },
  texts: { flex: 1, minWidth: 0, gap: 1 },
  title: { fontSize: 15, lineHeight: 22, fontWeight: '800' },
  subtitle: { fontSize: 13, lineHeight: 19 },
});
