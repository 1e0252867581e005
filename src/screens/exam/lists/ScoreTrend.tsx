import { StyleSheet, View } from 'react-native';
import Svg, { Polyline } from 'react-native-svg';
import type { ExamAttemptSummary } from '../../../core/records/exam';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademyText } from '../../../ui/AcademyText';
import { glassCard } from '../../../ui/styleHelpers';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { reachable } from '../rules/scoring';

const HEIGHT = 28;

/** Per cent, from the oldest to the newest. */
function trendPoints(scores: number[]): string {
  const last = Math.max(1, scores.length - 1);
  return scores
    .map((score, i) => {
      const y = HEIGHT - (Math.min(100, Math.max(0, score)) / 100) * HEIGHT;
      return `${((i / last) * 100).toFixed(1)},${y.toFixed(1)}`;
    })
    .join(' ');
}

/** How the scores of the page went, as shares of what could be reached: exams and drills have different maxima. */
export function ScoreTrend({ attempts }: { attempts: ExamAttemptSummary[] }) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const scores = attempts.map((attempt) => (attempt.score / reachable(attempt)) * 100);
  const percent = (score = 0) => `${Math.round(score)}%`;
  return (
    <View style={[glassCard(colors), styles.card]}>
      <View style={styles.head}>
        <AcademyText style={[styles.title, { color: colors.ink }]}>{t('exam.scoreTrend')}</AcademyText>
        <AcademyText style={[styles.small, { color: colors.ink3 }]}>
          {t('exam.pageAttempts', { n: attempts.length })}
        </AcademyText>
      </View>
      <AcademyText style={[styles.small, { color: colors.ink2 }]}>
        {t('exam.recentBest', { latest: percent(scores[0]), best: percent(Math.max(...scores)) })}
      </AcademyText>
      <Svg aria-hidden width="100%" height={48} viewBox="0 -1 100 30" preserveAspectRatio="none">
        <Polyline
          points={trendPoints([...scores].reverse())}
          fill="none"
          stroke={colors.accent}
          strokeWidth={1.8}
          strokeLinejoin="round"
          strokeLinecap="round"
          vectorEffect="non-scaling-stroke"
        />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: 14, gap: 7 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { fontSize: 14, lineHeight: 20, fontWeight: '800' },
  small: { fontSize: 12, lineHeight: 17 },
});
