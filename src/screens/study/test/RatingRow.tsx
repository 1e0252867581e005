import { memo, use } from 'react';
import { StyleSheet, View } from 'react-native';
import { haptics } from '../../../core/device/haptics';
import type { StudyTier } from '../../../core/records/study';
import { REVIEW_INTERVALS } from '../../../core/reviewIntervals';
import { isKoreanGuestBook } from '../../../guest/starterBook';
import { useUiLocale } from '../../../i18n/uiLocale';
import { mutedRed } from '../../../learning/reviews/tiers';
import { tint } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { hairline } from '../../../ui/theme/scales';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { useStudyDesign } from '../../../ui/theme/useStudyDesign';
import { useFocusIfLost } from '../../../ui/useFocusIfLost';
import { StudySessionContext } from '../controller/sessionContext';

interface Props {
  recommended: StudyTier;
  disabled: boolean;
  onRate(tier: StudyTier): void;
}

const BUTTONS = ['again', 'hard', 'good'] as const;

/** Lets the learner decide how well the word went. */
export function RatingRow({ recommended, disabled, onRate }: Props) {
  const row = useFocusIfLost(disabled);
  const session = use(StudySessionContext);
  // A word that was missed today comes back tomorrow, however well the retry goes.
  const isRetry = session?.state.stage === 'retry';
  // Without an account, only the words of a built-in book come back.
  const comesBack = !session?.isGuest || isKoreanGuestBook();
  return (
    <View ref={row} style={styles.row}>
      {BUTTONS.map((tier) => (
        <RatingButton
          key={tier}
          tier={tier}
          recommended={tier === recommended}
          showsInterval={comesBack && !isRetry}
          disabled={disabled}
          onPress={() => {
            haptics.impact(tier === recommended || tier === 'good' ? 'medium' : 'light');
            onRate(tier);
          }}
        />
      ))}
    </View>
  );
}

interface ButtonProps {
  tier: StudyTier;
  recommended: boolean;
  showsInterval: boolean;
  disabled: boolean;
  onPress(): void;
}

interface TextsProps {
  tier: StudyTier;
  interval: string | undefined;
  dot: string;
  bold: boolean;
}

function RatingButton({ tier, recommended, showsInterval, disabled, onPress }: ButtonProps) {
  const { colors, isDark } = useAppTheme();
  const { t } = useUiLocale();
  const design = useStudyDesign();
  const interval = showsInterval
    ? t(`study.kr.rate.interval.${tier}`, { days: REVIEW_INTERVALS[tier] })
    : undefined;
  const tints = { again: mutedRed(isDark), hard: colors.amberInk, good: colors.green };
  const face = recommended
    ? {
        backgroundColor: design.elevated,
        borderColor: tints[tier],
        boxShadow: '0px 6px 18px rgba(29,26,21,0.14)',
      }
    : { backgroundColor: tint(design.elevated, 'b3'), borderColor: colors.glassBorderStrong };
  return (
    <Tap
      label={t(`study.kr.rate.${tier}`)}
      hint={interval}
      current={recommended}
      disabled={disabled}
      onPress={onPress}
      style={[styles.button, face, { opacity: disabled ? 0.5 : 1 }]}
      pressedStyle={{ opacity: 0.8, transform: [{ scale: 0.98 }] }}
    >
      <RatingTexts
        tier={tier}
        interval={interval}
        dot={recommended ? tints[tier] : colors.inkFaint}
        bold={recommended}
      />
    </Tap>
  );
}

/** Memoised, so that saving a rating does not draw them again. */
const RatingTexts = memo(function RatingTexts({ tier, interval, dot, bold }: TextsProps) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  return (
    <>
      <View style={styles.title}>
        <View style={[styles.dot, { backgroundColor: dot }]} />
        <Text
          numberOfLines={1}
          style={[styles.label, { color: colors.ink, fontWeight: bold ? '700' : '500' }]}
        >
          {t(`study.kr.rate.${tier}`)}
        </Text>
      </View>
      {interval && (
        <Text numberOfLines={1} style={[styles.interval, { color: colors.ink3 }]}>
          {interval}
        </Text>
      )}
    </>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  button: {
    flex: 1,
    minWidth: 0,
    minHeight: 62,
    borderRadius: 18,
    borderWidth: hairline,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 3,
  },
  title: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  dot: { width: 7, height: 7, borderRadius: 4 },
  label: { fontSize: 15, lineHeight: 20 },
  interval: { fontSize: 11, lineHeight: 15 },
});
