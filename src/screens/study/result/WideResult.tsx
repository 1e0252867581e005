import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { TIER_META } from '../../../learning/reviews/tiers';
import { GradientPill } from '../../../ui/GradientPill';
import { Gamepad2, PenLine } from '../../../ui/icons';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { useFocusIfLost } from '../../../ui/useFocusIfLost';
import { ResultSideButton } from './ResultSideButton';
import { ResultSummary } from './ResultSummary';
import { RoundResultCard } from './RoundResultCard';
import { RESULT_TIERS } from './resultFigures';
import type { ResultLayoutProps } from './resultProps';
import { StudyCard } from './StudyCard';
import { TodayCopybook } from './TodayCopybook';

/** The result on a wide window: the figures beside the words. */
export function WideResult(props: ResultLayoutProps) {
  const { figures, learnIds, wordById, inkStore } = props;
  const page = useFocusIfLost();
  return (
    <View ref={page} style={styles.page}>
      <View style={styles.leading}>
        <ResultSummary durationSec={props.durationSec} figures={figures} />
        <TierCounts {...props} />
        <View style={styles.space} />
        <WaysOn {...props} />
      </View>
      <View style={styles.trailing}>
        {learnIds.length > 0 ? (
          <TodayCopybook wordIds={learnIds} wordById={wordById} inkStore={inkStore} />
        ) : (
          <RoundResultCard groups={figures.groups} wordById={wordById} />
        )}
      </View>
    </View>
  );
}

function TierCounts({ figures }: ResultLayoutProps) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const tints = { good: colors.green, hard: colors.amber, again: colors.red };
  return (
    <StudyCard style={styles.counts}>
      {RESULT_TIERS.map((tier) => (
        <View key={tier} style={styles.count}>
          <View style={[styles.bar, { backgroundColor: tints[tier] }]} />
          <Text style={[styles.label, { color: colors.ink2 }]}>{t(TIER_META[tier].labelKey)}</Text>
          <Text style={[styles.number, { color: tints[tier] }]}>{figures.groups[tier].length}</Text>
        </View>
      ))}
    </StudyCard>
  );
}

function WaysOn(props: ResultLayoutProps) {
  const { loadingNextBatch, continueLabel, onMoreGames } = props;
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const count = props.figures.weak.length;
  const plain = { tint: colors.ink2, fill: colors.glassStrong, border: colors.line };
  return (
    <>
      <GradientPill
        height={46}
        label={loadingNextBatch ? t('study.nextBatchLoading') : (continueLabel ?? t('study.nextBatch'))}
        gradientColors={[colors.accent, colors.accentInk]}
        disabled={loadingNextBatch}
        onPress={props.onContinueNextBatch}
      />
      <View style={styles.side}>
        {count > 0 && (
          <ResultSideButton
            label={t('study.retryShort', { count })}
            accessibilityLabel={t('study.retryUnmasteredA11y', { count })}
            disabled={loadingNextBatch}
            tint={colors.redInk}
            fill={colors.redSoft}
            border={colors.redSoft}
            icon={PenLine}
            onPress={props.onRetryAgain}
          />
        )}
        {onMoreGames && (
          <ResultSideButton {...plain} label={t('study.moreGames')} icon={Gamepad2} onPress={onMoreGames} />
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, minHeight: 0, flexDirection: 'row', gap: 16 },
  leading: { flex: 38, gap: 12 },
  trailing: { flex: 62 },
  space: { flex: 1 },
  counts: { gap: 14 },
  count: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  bar: { width: 4, height: 18, borderRadius: 2 },
  label: { flex: 1, fontSize: 14 },
  number: { fontSize: 18, fontWeight: '700', fontVariant: ['tabular-nums'] },
  side: { flexDirection: 'row', gap: 8 },
});
