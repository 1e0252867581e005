/*
 * Lets the learner build a sentence by tapping words, and gives the result once enough of them are
 * placed. The placed words are a prop: onPlace and onClear only report the taps, and the caller's
 * new `placed` list drives the box, the word buttons and the result. Completion counts words and
 * not correctness, so a wrong order is final as well.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import type { KoreanGrammarPractice } from '../../../courses/grammar/koreanLesson';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AnswerExplanation } from '../../../lessons/questions/AnswerExplanation';
import { RotateCcw } from '../../../ui/icons';
import { LiveView } from '../../../ui/LiveView';
import { tint } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { hairline } from '../../../ui/theme/scales';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

interface Props {
  practice: Extract<KoreanGrammarPractice, { type: 'ordering' }>;
  /**
   * The words in the order of the taps, which is also the order in which they are compared with
   * the answer.
   */
  placed: readonly string[];
  onPlace(word: string): void;
  onClear(): void;
}

/** A sentence to be put together word by word. Once it is complete, it cannot be changed. */
export function OrderingExercise({ practice, placed, onPlace, onClear }: Props) {
  const { tokens, answer, explanation } = practice;
  const { colors, fonts } = useAppTheme();
  const { t } = useUiLocale();
  // Joined with single spaces, as the answer is below, so the comparison depends on order: for the
  // answer 'a b', tapping b and then a gives 'b a', which is wrong.
  const sentence = placed.join(' ');
  // For an answer of three words, the third tap completes the sentence. That disables all word
  // buttons, takes the clear button away and hands the sentence to AnswerExplanation, which gets
  // undefined until then.
  const isComplete = placed.length === answer.length;
  const foreign = { fontFamily: fonts.content, color: colors.ink };
  return (
    <View style={styles.exercise}>
      <LiveView live="status" style={[styles.box, { borderColor: colors.line }]}>
        {placed.length > 0 ? (
          <Text lang="kr" style={[styles.sentence, foreign]}>
            {sentence}
          </Text>
        ) : (
          <Text style={[styles.placeholder, { color: colors.ink3 }]}>{t('krGrammar.tokens')}</Text>
        )}
      </LiveView>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.tokens}>
        {tokens.map((token, i) => {
          // Found by its text and not by its position, and the text is the React key too. The
          // tokens of one practice therefore have to differ, or one tap would disable both copies.
          const isPlaced = placed.includes(token);
          return (
            <Tap
              key={token}
              label={t('krGrammar.tokenA11y', { n: i + 1, token })}
              disabled={isPlaced || isComplete}
              haptic="selection"
              onPress={() => onPlace(token)}
              style={[
                styles.token,
                { backgroundColor: tint(colors.accent, '1c') },
                isPlaced && { opacity: 0.35 },
              ]}
            >
              <Text lang="kr" style={[styles.word, foreign]}>
                {token}
              </Text>
            </Tap>
          );
        })}
      </ScrollView>
      {placed.length > 0 && !isComplete && (
        <Tap onPress={onClear} style={styles.clear}>
          <RotateCcw size={14} strokeWidth={2.4} color={colors.accentInk} />
          <Text style={[styles.clearText, { color: colors.accentInk }]}>{t('krGrammar.rebuild')}</Text>
        </Tap>
      )}
      <AnswerExplanation answer={isComplete ? sentence : undefined} isRight={sentence === answer.join(' ')}>
        {explanation}
      </AnswerExplanation>
    </View>
  );
}

/**
 * At the default text size the box stays 52 high for the placeholder (20 + 2 × 10 of padding) and
 * for one line of words (27 + 2 × 10, which leaves 5 for the borders), so the first word does not
 * make it grow.
 */
const styles = StyleSheet.create({
  exercise: { gap: 10 },
  box: {
    minHeight: 52,
    borderRadius: 14,
    borderWidth: hairline * 2,
    borderStyle: 'dashed',
    paddingHorizontal: 14,
    paddingVertical: 10,
    justifyContent: 'center',
  },
  sentence: { fontSize: 18, lineHeight: 27, fontWeight: '700' },
  placeholder: { fontSize: 14, lineHeight: 20 },
  tokens: { gap: 8 },
  token: { minHeight: 44, borderRadius: 13, paddingHorizontal: 14, justifyContent: 'center' },
  word: { fontSize: 16, lineHeight: 23, fontWeight: '700' },
  clear: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 6, minHeight: 36 },
  clearText: { fontSize: 13, fontWeight: '700' },
});
