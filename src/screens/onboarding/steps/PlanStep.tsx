/*
 * Shows the daily goals as cards and, below them, what the current goal makes in a month. A tap
 * changes nothing here by itself: it sends the goal through onChange, and the state that comes
 * back marks the card and feeds RhythmCard, so both follow the same number.
 */
import { StyleSheet, View } from 'react-native';
import type { MessageKey } from '../../../i18n/messages';
import { useUiLocale } from '../../../i18n/uiLocale';
import { Text } from '../../../ui/Text';
import { fonts } from '../../../ui/theme/fonts';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { ChoiceCard } from './ChoiceCard';
import { RhythmCard } from './RhythmCard';
import { SelectionMark } from './SelectionMark';
import { StepHeader } from './StepHeader';
import type { StepProps } from './stepProps';

/**
 * The number is also the React key, so it must be unique. RhythmCard scales its bars to a goal of
 * 50, the highest here; a higher one would make them outgrow their box.
 */
const PLAN_GOAL_OPTIONS: [words: number, mood: MessageKey][] = [
  [10, 'onboarding.goal.easy'],
  [20, 'onboarding.goal.standard'],
  [35, 'onboarding.goal.serious'],
  [50, 'onboarding.tour.mood.sprint'],
];

/** How many new words a day. */
export function PlanStep({ state, onChange }: StepProps) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  return (
    <>
      <StepHeader title={t('onboarding.tour.planTitle')} />
      <View style={styles.goals}>
        {PLAN_GOAL_OPTIONS.map(([words, mood]) => {
          // A goal outside the list, such as 15, leaves all cards unmarked, while RhythmCard still
          // counts with it.
          const chosen = state.goal === words;
          const label = t('onboarding.tour.goalRow', { count: words, mood: t(mood) });
          return (
            <ChoiceCard
              key={words}
              label={label}
              chosen={chosen}
              onPress={() => onChange({ goal: words })}
              style={styles.goal}
            >
              <View style={styles.top}>
                <Text style={[styles.words, { color: chosen ? colors.accentInk : colors.ink }]}>{words}</Text>
                <SelectionMark chosen={chosen} />
              </View>
              <Text numberOfLines={2} style={[styles.mood, { color: colors.ink3 }]}>
                {label}
              </Text>
            </ChoiceCard>
          );
        })}
      </View>
      <RhythmCard goal={state.goal} />
    </>
  );
}

/**
 * Two cards of 45% and the gap fit in a row and a third does not, so they wrap in pairs and then
 * grow to fill the width.
 */
const styles = StyleSheet.create({
  goals: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  goal: { flexGrow: 1, flexBasis: '45%', padding: 14 },
  top: { flexDirection: 'row', justifyContent: 'space-between' },
  words: { fontSize: 34, lineHeight: 42, fontFamily: fonts.latinBold },
  mood: { fontSize: 13, lineHeight: 18, marginTop: 6, fontFamily: fonts.ui },
});
