import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { OptionTap } from '../../../lessons/questions/OptionTap';
import { SpokenVerdict } from '../../../lessons/questions/SpokenVerdict';
import { explained } from '../../../lessons/questions/verdict';
import type { RadioQuestion } from '../../../platform/radioMedia';
import { Text } from '../../../ui/Text';
import { fonts } from '../../../ui/theme/fonts';
import { useFocusIfLost } from '../../../ui/useFocusIfLost';
import { alpha, CREAM, OLIVE, useNightMode, useRadioPalette, WINE } from '../device/palette';
import { currentEpisode } from '../state/episodes';
import { start } from '../state/playback';
import { setRadio, useRadio } from '../state/radioStore';
import { PanelCard, ProgressBars, SheetButton } from './kit';

/** Up to three questions about what was heard. */
export function QuizPanel() {
  const questions = useRadio((state) => currentEpisode(state)?.questions);
  const at = useRadio(({ quizIndex }) => quizIndex);
  if (!questions) return null;
  const question = questions[at];
  return (
    <>
      <ProgressBars total={questions.length} at={at} />
      {question ? (
        <Question key={at} question={question} isLast={at === questions.length - 1} />
      ) : (
        <Result total={questions.length} />
      )}
    </>
  );
}

function Question({ question, isLast }: { question: RadioQuestion; isLast: boolean }) {
  const { t } = useUiLocale();
  const { ink, ink2, mute, soft } = useRadioPalette();
  const at = useRadio(({ quizIndex }) => quizIndex);
  const choice = useRadio(({ quizChoice }) => quizChoice);
  const group = useFocusIfLost(choice);
  const { prompt, options, explanation, replayLine } = question;
  function replay(): void {
    setRadio({ panel: null, detailVisible: true });
    void start('radio', replayLine ?? 0);
  }
  return (
    <>
      <Text style={[styles.small, { color: mute }]}>{t('radio.question', { count: at + 1 })}</Text>
      <Text role="heading" style={[styles.prompt, { color: ink }]}>
        {prompt}
      </Text>
      <View ref={group} role="radiogroup" aria-label={prompt} style={{ gap: 8 }}>
        {options.map((option, i) => (
          <QuizOption key={option} text={option} index={i} answer={question.answer} />
        ))}
      </View>
      <SpokenVerdict answer={choice} style={[styles.explanation, { backgroundColor: soft }]}>
        {choice !== null && (
          <Text style={[styles.text, { color: ink2 }]}>
            {explained(t, choice === question.answer, explanation)}
          </Text>
        )}
      </SpokenVerdict>
      {choice !== null && (
        <View style={styles.buttons}>
          <SheetButton
            label={
              replayLine === undefined
                ? t('radio.replayEpisode')
                : t('radio.replayNumber', { count: replayLine + 1 })
            }
            onPress={replay}
          />
          <SheetButton
            label={t(isLast ? 'radio.results' : 'radio.nextQuestion')}
            prominent
            onPress={() => setRadio({ quizIndex: at + 1, quizChoice: null })}
          />
        </View>
      )}
    </>
  );
}

function QuizOption({ text, index, answer }: { text: string; index: number; answer: number }) {
  const { ink, cardRing, card, soft, ink2 } = useRadioPalette();
  const choice = useRadio(({ quizChoice }) => quizChoice);
  const isRight = index === answer;
  const isRevealed = choice !== null && (isRight || index === choice);
  const tone = isRight ? OLIVE : WINE;
  return (
    <OptionTap
      text={text}
      isRight={isRight}
      isChosen={index === choice}
      isAnswered={choice !== null}
      disabled={choice !== null}
      onPress={() =>
        setRadio(({ quizCorrect }) => ({ quizChoice: index, quizCorrect: quizCorrect + (isRight ? 1 : 0) }))
      }
      style={{
        backgroundColor: isRevealed ? alpha(tone, 0.1) : card,
        borderColor: isRevealed ? tone : cardRing,
        borderWidth: isRevealed ? 1.5 : 1,
      }}
    >
      <View style={[styles.letter, { backgroundColor: isRevealed ? tone : soft }]}>
        <Text style={[styles.letterText, { color: isRevealed ? CREAM : ink2 }]}>{'ABCDE'[index]}</Text>
      </View>
      <Text style={[styles.text, { flex: 1, color: ink }]}>{text}</Text>
    </OptionTap>
  );
}

function Result({ total }: { total: number }) {
  const { t } = useUiLocale();
  const { ink, mute } = useRadioPalette();
  const night = useNightMode();
  const correct = useRadio(({ quizCorrect }) => quizCorrect);
  const isPerfect = correct === total;
  return (
    <PanelCard>
      <View style={styles.result}>
        <Text style={[styles.score, { color: ink }]}>{`${correct} / ${total}`}</Text>
        <Text style={[styles.text, { color: isPerfect ? (night ? '#B5C47C' : OLIVE) : mute }]}>
          {t(isPerfect ? 'radio.perfectQuiz' : 'radio.quizRetryHint')}
        </Text>
      </View>
    </PanelCard>
  );
}

const styles = StyleSheet.create({
  small: { fontSize: 12, lineHeight: 17 },
  prompt: { fontFamily: fonts.uiBold, fontSize: 17, lineHeight: 25 },
  letter: { width: 28, height: 28, borderRadius: 14, alignItems: 'center', justifyContent: 'center' },
  letterText: { fontFamily: fonts.latinBold, fontSize: 13, lineHeight: 18 },
  text: { fontSize: 14.5, lineHeight: 21 },
  explanation: { borderRadius: 14, padding: 12 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  result: { alignItems: 'center', gap: 6, padding: 26 },
  score: { fontFamily: fonts.latinBold, fontSize: 40, lineHeight: 50 },
});
