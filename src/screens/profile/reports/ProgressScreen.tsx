import { useState } from 'react';
import { RefreshControl, StyleSheet, View } from 'react-native';
import { useUserId } from '../../../core/queries/useUserId';
import type { LearningReportSummary } from '../../../core/records/progress';
import { useUiLocale } from '../../../i18n/uiLocale';
import { EmptyState } from '../../../ui/EmptyState';
import { ProfileSubpageHeader } from '../../../ui/ProfileSubpageHeader';
import { Screen } from '../../../ui/Screen';
import { tint } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { hairline } from '../../../ui/theme/scales';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { GrowthCard } from '../kit/GrowthCard';
import { ProfileMetricChip } from '../kit/ProfileChips';
import { ProfileSectionTitle } from '../kit/ProfileSectionTitle';
import { ProfileErrorCard, ProfileLoadingCard } from '../kit/ProfileStateCards';
import { ModuleRow } from './ModuleRow';
import { tellsOfStudy } from './mergeReport';
import { PROGRESS_PERIODS } from './PeriodSegments';
import { type ReportPeriod, useReportSummary } from './useReportSummary';

/** One period in a few figures, and how well each way of studying went. */
export function ProgressScreen() {
  const { t } = useUiLocale();
  const isLearner = useUserId() !== '';
  const [period, setPeriod] = useState<ReportPeriod>('month');
  const { data: summary, isLoading, isError, error, refetch } = useReportSummary(period);
  const readAgain = () => {
    if (isLearner) void refetch();
  };
  return (
    <Screen
      header={<ProfileSubpageHeader title={t('profile.progress.title')} />}
      contentStyle={{ paddingHorizontal: 16 }}
      refreshControl={<RefreshControl refreshing={false} onRefresh={readAgain} />}
    >
      <View style={styles.column}>
        <PeriodChoiceRow value={period} onChange={setPeriod} />
        {isLoading ? (
          <ProfileLoadingCard message={t('profile.progress.loading')} />
        ) : isError && !summary ? (
          <ProfileErrorCard message={error.message} onRetry={readAgain} />
        ) : summary && showsActivity(summary) ? (
          <PeriodFigures summary={summary} />
        ) : (
          <EmptyState title={t('profile.progress.empty')} body={t('profile.progress.emptyMsg')} />
        )}
      </View>
    </Screen>
  );
}

const showsActivity = (summary: Partial<LearningReportSummary>): boolean =>
  tellsOfStudy(summary) ||
  (summary.dailyStats ?? []).some(({ masteredCount }) => masteredCount > 0) ||
  Object.values(summary.moduleStats ?? {}).some(({ totalCompleted }) => totalCompleted > 0);

function PeriodFigures({ summary }: { summary: Partial<LearningReportSummary> }) {
  const { t } = useUiLocale();
  const { totalWords, totalNeedsReview, averageAccuracy, moduleStats = {} } = summary;
  const modules = Object.entries(moduleStats).sort(([, a], [, b]) => b.totalCompleted - a.totalCompleted);
  const count = (value?: number) => value?.toLocaleString() ?? '—';
  return (
    <>
      <View style={styles.chips}>
        <ProfileMetricChip value={count(totalWords)} label={t('profile.progress.wordTimes')} />
        <ProfileMetricChip value={count(totalNeedsReview)} label={t('profile.progress.due')} />
        <ProfileMetricChip
          value={averageAccuracy === undefined ? '—' : `${Math.round(averageAccuracy)}%`}
          label={t('profile.progress.quiz')}
        />
      </View>
      <View style={styles.section}>
        <ProfileSectionTitle title={t('profile.progress.modules')} />
        {modules.length === 0 ? (
          <EmptyState title={t('profile.progress.noModules')} body={t('profile.progress.noModulesMsg')} />
        ) : (
          <GrowthCard hero={false} padded={false}>
            {modules.map(([name, stat], place) => (
              <ModuleRow key={name} name={name} stat={stat} isFirst={place === 0} />
            ))}
          </GrowthCard>
        )}
      </View>
    </>
  );
}

interface ChoiceProps {
  value: ReportPeriod;
  onChange(period: ReportPeriod): void;
}

function PeriodChoiceRow({ value, onChange }: ChoiceProps) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  return (
    <GrowthCard hero={false}>
      <Text style={[styles.caption, { color: colors.ink3 }]}>{t('profile.progress.period')}</Text>
      <View style={styles.pills}>
        {PROGRESS_PERIODS.map(({ key, short, spoken }) => {
          const isOn = key === value;
          return (
            <Tap
              key={key}
              label={t(spoken)}
              on={isOn}
              haptic="selection"
              onPress={() => onChange(key)}
              style={[
                styles.pill,
                isOn
                  ? { backgroundColor: colors.accent, borderColor: colors.accent }
                  : { backgroundColor: colors.surfaceSoft, borderColor: tint(colors.line, 'B3') },
              ]}
            >
              <Text style={[styles.pillText, { color: isOn ? colors.onAccent : colors.ink2 }]}>
                {t(short)}
              </Text>
            </Tap>
          );
        })}
      </View>
    </GrowthCard>
  );
}

const styles = StyleSheet.create({
  column: { gap: 12 },
  chips: { flexDirection: 'row', gap: 8 },
  section: { gap: 10, marginTop: 4 },
  caption: { fontSize: 11, lineHeight: 16, marginBottom: -6 },
  pills: { flexDirection: 'row', gap: 6 },
  pill: {
    flex: 1,
    height: 34,
    borderRadius: 17,
    borderWidth: hairline,
    alignItems: 'center',
    justifyContent: 'center',
  },
  pillText: { fontSize: 13, lineHeight: 18, fontWeight: '700' },
});
