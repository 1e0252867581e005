import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { LetterQuiz, StarterLetter } from '../../../courses/starter/letters/letterRecords';
import { useUiLocale } from '../../../i18n/uiLocale';
import { SpokenVerdict } from '../../../lessons/questions/SpokenVerdict';
import { stableChoiceOrder } from '../../../lessons/questions/stableChoiceOrder';
import { explained } from '../../../lessons/questions/verdict';
import { Grid } from '../../../ui/Grid';
import { RotateCcw } from '../../../ui/icons';
import { academyCard } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { ChoiceTile } from '../ChoiceTile';
import { LetterSpeakButton } from './LetterSpeakButton';

interface Props {
  letter: StarterLetter;
  quiz: LetterQuiz;
  ttsLang: string;
}

/** A letter among those that learners mistake for it. */
export function RichLetterQuiz({ letter, quiz, ttsLang }: Props) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const [picked, setPicked] = useState<number>();
  const { options, answerIndex } = stableChoiceOrder(quiz.options, quiz.answer, letter.main);
  const isRight = picked === answerIndex;
  return (
    <View style={[academyCard(colors), styles.card]}>
      <View style={styles.head}>
        <Text style={[styles.prompt, { color: colors.ink }]}>{t('starter.listenChoose')}</Text>
        <LetterSpeakButton letter={letter} ttsLang={ttsLang} color={colors.accentInk} size={20} />
      </View>
      {letter.soundDesc ? (
        <Text style={[styles.sound, { color: colors.ink2 }]}>{letter.soundDesc}</Text>
      ) : null}
      <View role="radiogroup" aria-label={t('starter.listenChoose')}>
        <Grid columns={2} gap={8}>
          {options.map(({ char, roman }, i) => (
            <ChoiceTile
              key={char}
              text={char}
              reading={roman}
              isAnswer={i === answerIndex}
              isPicked={i === picked}
              isOver={picked !== undefined}
              onPick={() => setPicked(i)}
            />
          ))}
        </Grid>
      </View>
      <SpokenVerdict answer={picked} style={styles.head}>
        {picked !== undefined && (
          <>
            <Text style={[styles.hint, { color: isRight ? colors.greenInk : colors.redInk }]}>
              {explained(t, isRight, isRight ? quiz.okHint : quiz.failHint)}
            </Text>
            <Tap label={t('common.retry')} onPress={() => setPicked(undefined)} style={styles.retry}>
              <RotateCcw size={17} strokeWidth={2.2} color={colors.ink2} />
            </Tap>
          </>
        )}
      </SpokenVerdict>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: 14, gap: 12 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  prompt: { flex: 1, fontSize: 14, lineHeight: 20, fontWeight: '700' },
  sound: { fontSize: 13, lineHeight: 19, marginTop: -6 },
  hint: { flex: 1, fontSize: 13, lineHeight: 19, fontWeight: '600' },
  retry: { width: 34, height: 34, alignItems: 'center', justifyContent: 'center' },
});
