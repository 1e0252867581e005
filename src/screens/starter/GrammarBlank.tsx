import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../i18n/uiLocale';
import { SpokenVerdict } from '../../lessons/questions/SpokenVerdict';
import { explained } from '../../lessons/questions/verdict';
import { AcademyText } from '../../ui/AcademyText';
import { useAppTheme } from '../../ui/theme/useAppTheme';
import { ChoiceTiles } from './ChoiceTiles';

interface Props {
  question: string;
  options: readonly string[];
  answerIndex: number;
  /** Shown after the answer. */
  hint: string;
}

/** One question and one try; nothing of it is kept. */
export function GrammarBlank({ question, options, answerIndex, hint }: Props) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const [picked, setPicked] = useState<number>();
  const isRight = picked === answerIndex;
  return (
    <View style={styles.quiz}>
      <AcademyText style={[styles.question, { color: colors.ink }]}>{question}</AcademyText>
      <ChoiceTiles {...{ question, options, answerIndex, picked }} gap={7} onPick={setPicked} />
      <SpokenVerdict answer={picked}>
        {picked !== undefined && (
          <AcademyText style={[styles.hint, { color: isRight ? colors.greenInk : colors.redInk }]}>
            {[isRight ? '✓' : '✗', explained(t, isRight, hint)].join(' ')}
          </AcademyText>
        )}
      </SpokenVerdict>
    </View>
  );
}

const styles = StyleSheet.create({
  quiz: { gap: 9 },
  question: { fontSize: 14.5, lineHeight: 22, fontWeight: '700' },
  hint: { fontSize: 13.5, lineHeight: 21 },
});
