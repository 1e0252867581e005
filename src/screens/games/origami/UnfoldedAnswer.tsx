import { ScrollView, StyleSheet, View } from 'react-native';
import { getLearningLanguage } from '../../../core/learningLanguage';
import type { PracticeWord } from '../../../core/records/practice';
import { useUiLocale } from '../../../i18n/uiLocale';
import { soundBeside } from '../../../learning/forms/readingBeside';
import { Check, X } from '../../../ui/icons';
import { ReadingText } from '../../../ui/ReadingText';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { isRight, type Side } from './origamiRound';

interface Props {
  word: PracticeWord;
  side: Side;
  answer: string;
}

export function UnfoldedAnswer({ word, side, answer }: Props) {
  const { colors, fonts } = useAppTheme();
  const language = getLearningLanguage();
  const isWord = side === 'word';
  const { reading, latin } = soundBeside({ ...word, reading: word.kanaReading || word.reading });
  return (
    <ScrollView contentContainerStyle={styles.answer} showsVerticalScrollIndicator={false}>
      <Text
        lang={isWord ? language : undefined}
        style={[
          styles.expected,
          { color: colors.ink, fontFamily: isWord ? fonts.contentBlack : fonts.uiBold },
          isWord && styles.word,
        ]}
      >
        {isWord ? word.word : word.translation}
      </Text>
      <ReadingText
        lang={isWord ? undefined : language}
        latin={isWord ? latin : undefined}
        style={[styles.below, { color: colors.ink3 }]}
      >
        {isWord ? reading : word.word}
      </ReadingText>
      <OwnAnswer {...{ word, side, answer }} />
      {word.memoryTip ? <Text style={[styles.tip, { color: colors.ink2 }]}>{word.memoryTip}</Text> : null}
    </ScrollView>
  );
}

function OwnAnswer({ word, side, answer }: Props) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  if (answer === '') {
    return <Text style={[styles.own, { color: colors.ink3 }]}>{t('game.notAnsweredYet')}</Text>;
  }
  const right = isRight(answer, word, side);
  const Sign = right ? Check : X;
  const ink = right ? colors.greenInk : colors.amberInk;
  return (
    <View style={styles.line}>
      <Sign size={15} strokeWidth={2.5} color={ink} />
      <Text style={[styles.own, { color: ink }]}>
        {t(right ? 'game.answerCorrectNamed' : 'game.yourAnswerNamed', { answer })}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  answer: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 7, paddingVertical: 8 },
  expected: { fontSize: 20, lineHeight: 28, fontWeight: '700', textAlign: 'center' },
  word: { fontSize: 32, lineHeight: 44 },
  below: { fontSize: 13.5, lineHeight: 19 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  own: { flexShrink: 1, fontSize: 14, lineHeight: 20, fontWeight: '600' },
  tip: { fontSize: 12.5, lineHeight: 19, textAlign: 'center' },
});
