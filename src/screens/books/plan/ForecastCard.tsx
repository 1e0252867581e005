import { StyleSheet, View } from 'react-native';
import { type Translate, useUiLocale } from '../../../i18n/uiLocale';
import { useSheetColors } from '../../../ui/sheet/sheetPalette';
import { Text } from '../../../ui/Text';
import { planDate } from './planDates';
import { minutesForGoal, type PlanFigures } from './planFigures';

function whenFinished({ remaining, daysLeft, completionDate }: PlanFigures, t: Translate): string {
  const date = planDate(completionDate);
  if (remaining === 0) return t('study.kr.plan.finished');
  if (!daysLeft || !date) return t('study.remainingWords', { count: remaining });
  return t('study.kr.plan.eta', { days: daysLeft, year: date.getFullYear(), month: date.getMonth() + 1 });
}

/** When the book will be finished if the learner goes on like this. */
export function ForecastCard({ figures, goal }: { figures: PlanFigures; goal: number }) {
  const { t } = useUiLocale();
  const { sageFill, sageInk } = useSheetColors();
  const ink = { color: sageInk };
  return (
    <View style={[styles.card, { backgroundColor: sageFill }]}>
      <Text style={[styles.small, ink]}>{t('study.kr.plan.pace')}</Text>
      <Text style={[styles.eta, ink]}>{whenFinished(figures, t)}</Text>
      <Text style={[styles.small, ink]}>
        {t('study.kr.plan.remainingLine', {
          count: figures.remaining.toLocaleString(),
          minutes: minutesForGoal(goal),
        })}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 18, padding: 16, gap: 4 },
  small: { fontSize: 12, lineHeight: 18 },
  eta: { fontSize: 17, lineHeight: 25, fontWeight: '700' },
});
