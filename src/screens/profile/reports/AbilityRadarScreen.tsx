import { useState } from 'react';
import { RefreshControl, StyleSheet, View } from 'react-native';
import { useUserId } from '../../../core/queries/useUserId';
import { useUiLocale } from '../../../i18n/uiLocale';
import { EmptyState } from '../../../ui/EmptyState';
import { ErrorState } from '../../../ui/ErrorState';
import { Crosshair, Lightbulb } from '../../../ui/icons';
import { Loading } from '../../../ui/Loading';
import { ProfileSubpageHeader } from '../../../ui/ProfileSubpageHeader';
import { Screen } from '../../../ui/Screen';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { GrowthCard } from '../kit/GrowthCard';
import { GuestExample } from '../kit/GuestExample';
import { useGrowthSage } from '../kit/growthSage';
import { ProfileSectionTitle } from '../kit/ProfileSectionTitle';
import { AxisRow } from './AxisRow';
import { RadarChart } from './RadarChart';
import { type AxisScore, axisScores, radarInsight, readRadar } from './radarAxes';
import { useReportSummary } from './useReportSummary';

/** How well each way of studying went this month. */
export function AbilityRadarScreen() {
  const { t } = useUiLocale();
  const isGuest = useUserId() === '';
  const { data: summary, isLoading, isError, isRefetching, error, refetch } = useReportSummary('month');
  const axes = axisScores(summary?.moduleStats, isGuest, t);
  const hasData = axes.some(({ score }) => score !== undefined);
  const readAgain = () => void refetch();
  return (
    <Screen
      header={<ProfileSubpageHeader title={t('profile.radar')} subtitle={t('profile.radarMeta')} />}
      contentStyle={{ paddingHorizontal: 16 }}
      refreshControl={
        isGuest ? undefined : <RefreshControl refreshing={isRefetching} onRefresh={readAgain} />
      }
    >
      <GuestExample />
      {isLoading ? (
        <Loading label={t('profile.radarLoading')} />
      ) : isError && !summary ? (
        <ErrorState message={error.message} onRetry={readAgain} />
      ) : hasData ? (
        <Radar axes={axes} average={summary?.averageAccuracy} />
      ) : (
        <EmptyState icon={Crosshair} title={t('profile.radarEmptyTitle')} body={t('profile.radarEmptyMsg')} />
      )}
    </Screen>
  );
}

function Radar({ axes, average }: { axes: AxisScore[]; average?: number }) {
  const { t } = useUiLocale();
  const { colors, fonts } = useAppTheme();
  const { chip } = useGrowthSage();
  const [tapped, setTapped] = useState<string>();
  const radar = readRadar(axes, average);
  const weakest = radar.weakest?.key;
  const strongest = radar.strongest?.key;
  const selected = tapped ?? weakest;
  return (
    <View style={styles.sections}>
      <GrowthCard>
        <View>
          <Text style={[styles.kicker, { color: colors.ink3 }]}>{t('profile.composite')}</Text>
          <Text style={[styles.composite, { fontFamily: fonts.groteskBold, color: colors.ink }]}>
            {radar.composite ?? '—'}
          </Text>
        </View>
        <RadarChart axes={axes} selected={selected} weakest={weakest} onSelect={setTapped} />
        <View style={[styles.insight, { backgroundColor: chip }]}>
          <Lightbulb color={colors.amber} size={16} strokeWidth={2.2} />
          <Text style={[styles.insightText, { color: colors.ink2 }]}>{radarInsight(radar, t)}</Text>
        </View>
      </GrowthCard>
      <View style={styles.detail}>
        <ProfileSectionTitle title={t('profile.sixDetail')} meta={t('profile.accuracyMeta')} />
        <GrowthCard hero={false} padded={false}>
          {axes.map((axis, place) => (
            <AxisRow
              key={axis.key}
              axis={axis}
              isFirst={place === 0}
              isOn={axis.key === selected}
              tag={axis.key === strongest ? 'strong' : axis.key === weakest ? 'weak' : undefined}
              onSelect={setTapped}
            />
          ))}
        </GrowthCard>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  sections: { gap: 18 },
  kicker: { fontSize: 11, lineHeight: 16, fontWeight: '700' },
  composite: { fontSize: 34, lineHeight: 42, fontVariant: ['tabular-nums'] },
  insight: { flexDirection: 'row', alignItems: 'center', gap: 10, borderRadius: 14, padding: 12 },
  insightText: { flex: 1, minWidth: 0, fontSize: 12.5, lineHeight: 19 },
  detail: { gap: 10 },
});
