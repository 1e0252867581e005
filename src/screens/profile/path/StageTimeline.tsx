import { StyleSheet, View } from 'react-native';
import type { MessageKey } from '../../../i18n/messages';
import { useUiLocale } from '../../../i18n/uiLocale';
import { Check } from '../../../ui/icons';
import { tint } from '../../../ui/styleHelpers';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { GrowthCard } from '../kit/GrowthCard';
import { useGrowthSage } from '../kit/growthSage';
import { ProfileSageTrack } from '../kit/ProfileSageTrack';
import type { PathStage, StageState } from './pathStages';

/** The stages in a column. The line beside them is coloured down to the learner's place. */
export const StageTimeline = ({ stages }: { stages: PathStage[] }) => (
  <GrowthCard hero={false} padded={false}>
    <View style={styles.list}>
      {stages.map((stage, place) => (
        <StageRow key={stage.id} stage={stage} isFirst={place === 0} isLast={place === stages.length - 1} />
      ))}
    </View>
  </GrowthCard>
);

interface RowProps {
  stage: PathStage;
  isFirst: boolean;
  isLast: boolean;
}

function StageRow({ stage, isFirst, isLast }: RowProps) {
  const { t } = useUiLocale();
  const { colors, fonts } = useAppTheme();
  const { sage } = useGrowthSage();
  const { state, index, percent } = stage;
  const rail = (isLit: boolean) => ({ backgroundColor: isLit ? sage : colors.line });
  return (
    <View style={styles.row}>
      <View style={styles.rail}>
        <View style={[styles.above, !isFirst && rail(state !== 'locked')]} />
        <StageDot stage={stage} />
        <View style={[styles.below, !isLast && rail(state === 'completed')]} />
      </View>
      <View style={styles.copy}>
        <View style={styles.head}>
          <Text
            numberOfLines={1}
            style={[styles.title, { color: state === 'locked' ? colors.inkFaint : colors.ink }]}
          >
            {t('profile.stageTitle', { n: index, title: t(stage.title) })}
          </Text>
          <StageTag state={state} />
        </View>
        <Text style={[styles.detail, { color: colors.ink3 }]}>{t(stage.detail)}</Text>
        {state === 'current' && (
          <View style={styles.progress}>
            <View style={styles.track}>
              <ProfileSageTrack progress={percent / 100} />
            </View>
            <Text style={[styles.percent, { fontFamily: fonts.groteskBold, color: colors.ink2 }]}>
              {`${percent}%`}
            </Text>
          </View>
        )}
      </View>
    </View>
  );
}

function StageDot({ stage: { state, index } }: { stage: PathStage }) {
  const { colors, fonts, isDark } = useAppTheme();
  const { sage, sageInk, onFill } = useGrowthSage();
  if (state === 'completed') {
    return (
      <View style={[styles.dot, { backgroundColor: sage }]}>
        <Check color={onFill} size={13} strokeWidth={3} />
      </View>
    );
  }
  const isCurrent = state === 'current';
  const look = isCurrent
    ? {
        backgroundColor: '#FFFFFF',
        borderWidth: 2,
        borderColor: sage,
        boxShadow: `0px 0px 0px 4px ${tint(sage, '33')}`,
      }
    : { backgroundColor: isDark ? tint(colors.ink, '0F') : '#F5F4F0' };
  // In dark mode the disc is white too.
  const ink = isCurrent ? (isDark ? '#4E655E' : sageInk) : colors.inkFaint;
  return (
    <View style={[styles.dot, look]}>
      <Text style={[styles.index, { fontFamily: fonts.groteskBold, color: ink }]}>{index}</Text>
    </View>
  );
}

const TAGS: Record<StageState, MessageKey> = {
  completed: 'profile.stageDone',
  current: 'profile.stageCurrent',
  locked: 'profile.stageLocked',
};

function StageTag({ state }: { state: StageState }) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const { sage, sageInk } = useGrowthSage();
  const look = {
    completed: { color: colors.green, backgroundColor: tint(colors.green, '1F') },
    current: { color: sageInk, backgroundColor: tint(sage, '24') },
    locked: { color: colors.inkFaint, backgroundColor: tint(colors.ink, '0A') },
  }[state];
  return <Text style={[styles.tag, look]}>{t(TAGS[state])}</Text>;
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: 14, paddingVertical: 6 },
  row: { flexDirection: 'row', gap: 12 },
  rail: { width: 32, alignItems: 'center' },
  above: { width: 2, height: 12 },
  below: { width: 2, flex: 1 },
  dot: { width: 24, height: 24, borderRadius: 12, alignItems: 'center', justifyContent: 'center' },
  index: { fontSize: 11, lineHeight: 15 },
  copy: { flex: 1, minWidth: 0, paddingVertical: 13, gap: 3 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flexShrink: 1, fontSize: 14, lineHeight: 20, fontWeight: '800' },
  detail: { fontSize: 11.5, lineHeight: 17 },
  progress: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 4 },
  track: { flex: 1 },
  percent: { fontSize: 11, lineHeight: 15 },
  tag: {
    borderRadius: 8,
    overflow: 'hidden',
    paddingHorizontal: 7,
    fontSize: 10,
    lineHeight: 17,
    fontWeight: '700',
  },
});
