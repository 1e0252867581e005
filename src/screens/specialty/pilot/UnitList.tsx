import { StyleSheet, View } from 'react-native';
import type { ThaiPilotUnit } from '../../../courses/thaiPilot/pilot';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademyText } from '../../../ui/AcademyText';
import { ChevronRight, CircleCheck } from '../../../ui/icons';
import { academyCard } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { hairline } from '../../../ui/theme/scales';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { Caption } from './PilotParts';

interface Props {
  units: readonly ThaiPilotUnit[];
  completed: ReadonlySet<string>;
  onOpen(unitId: string): void;
}

export function UnitList({ units, completed, onOpen }: Props) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  return (
    <View style={academyCard(colors)}>
      {units.map(({ id, title, subtitle, questions }, i) => {
        const isDone = completed.has(id);
        return (
          <Tap
            key={id}
            label={isDone ? t('thaiPilot.completedA11y', { title }) : title}
            onPress={() => onOpen(id)}
            style={[styles.row, i > 0 && { borderTopWidth: hairline, borderTopColor: colors.academyLine }]}
          >
            <View style={styles.texts}>
              <AcademyText style={[styles.title, { color: colors.ink }]}>{title}</AcademyText>
              <AcademyText style={[styles.subtitle, { color: colors.ink2 }]}>{subtitle}</AcademyText>
              <Caption>{t('thaiPilot.questionCount', { n: questions.length })}</Caption>
            </View>
            {isDone ? (
              <CircleCheck size={20} color={colors.green} />
            ) : (
              <ChevronRight size={18} color={colors.ink3} />
            )}
          </Tap>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 14 },
  texts: { flex: 1, minWidth: 0, gap: 1 },
  title: { fontSize: 15, lineHeight: 22, fontWeight: '800' },
  subtitle: { fontSize: 13, lineHeight: 19 },
});
