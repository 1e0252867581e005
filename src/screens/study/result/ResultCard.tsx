import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { announce } from '../../../platform/announce';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { RESULT_TIERS, type ResultFigures, resultTier } from './resultFigures';
import type { ResultStageProps } from './resultProps';
import { StudyCard } from './StudyCard';
import { TierStrip, useTierTints } from './TierStrip';

const LABELS = {
  good: 'study.kr.result.mastered',
  hard: 'study.kr.result.fuzzy',
  again: 'study.kr.result.forgot',
} as const;

/** How the run went, at a glance. */
export function ResultCard({
  ids,
  ratings,
  durationSec,
  figures,
}: ResultStageProps & { figures: ResultFigures }) {
  const { colors, fonts } = useAppTheme();
  const { t } = useUiLocale();
  const tints = useTierTints();
  const { count, newCount, rate, groups } = figures;
  const title = t('study.kr.result.title', { count });
  const meta = t('study.kr.result.meta', {
    minutes: Math.floor(durationSec / 60),
    seconds: durationSec % 60,
    new: newCount,
    review: count - newCount,
  });
  const remembered = `${rate}%`;
  const heard = [title, meta, t('study.kr.result.rate'), remembered].join(' ');
  useEffect(() => announce(heard), [heard]);
  return (
    <StudyCard style={styles.card}>
      <View style={styles.head}>
        <View style={styles.texts}>
          <Text role="heading" style={[styles.title, { color: colors.ink }]}>
            {title}
          </Text>
          <Text style={[styles.small, { color: colors.ink3 }]}>{meta}</Text>
        </View>
        <View style={styles.rate}>
          <Text style={[styles.percent, { color: colors.green, fontFamily: fonts.groteskBold }]}>
            {remembered}
          </Text>
          <Text style={[styles.small, { color: colors.ink3 }]}>{t('study.kr.result.rate')}</Text>
        </View>
      </View>
      <TierStrip tiers={ids.map((id) => resultTier(ratings, id))} />
      <View style={styles.counts}>
        {RESULT_TIERS.map((tier) => (
          <View
            key={tier}
            accessible
            role="group"
            aria-label={`${t(LABELS[tier])} ${groups[tier].length}`}
            style={styles.count}
          >
            <View style={[styles.dot, { backgroundColor: tints[tier] }]} />
            <Text style={[styles.label, { color: colors.ink2 }]}>{t(LABELS[tier])}</Text>
            <Text style={[styles.number, { color: colors.ink }]}>{groups[tier].length}</Text>
          </View>
        ))}
      </View>
    </StudyCard>
  );
}

const styles = StyleSheet.create({
  card: { gap: 14 },
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  texts: { flex: 1, minWidth: 0, gap: 4 },
  title: { fontSize: 18, lineHeight: 25, fontWeight: '700' },
  small: { fontSize: 11.5, lineHeight: 16 },
  rate: { alignItems: 'flex-end' },
  percent: { fontSize: 28, lineHeight: 32 },
  counts: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  count: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', gap: 6 },
  dot: { width: 7, height: 7, borderRadius: 4 },
  label: { fontSize: 12.5 },
  number: { fontSize: 15, fontWeight: '700', fontVariant: ['tabular-nums'] },
});
