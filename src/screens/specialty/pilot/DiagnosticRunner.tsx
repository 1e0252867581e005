import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { academyProgress } from '../../../core/academyProgress';
import {
  DIAGNOSTICS,
  THAI_PILOT_PROGRESS_SCOPE,
  type ThaiPilotPackage,
} from '../../../courses/thaiPilot/pilot';
import { useUiLocale } from '../../../i18n/uiLocale';
import { LessonCard } from '../../../lessons/kit/LessonCard';
import { SpokenVerdict } from '../../../lessons/questions/SpokenVerdict';
import { Button } from '../../../ui/Button';
import { TapSubject } from '../../../ui/doubleTap';
import { RotateCcw } from '../../../ui/icons';
import { Screen } from '../../../ui/Screen';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { Caption, Notice, PilotHeader, Score } from './PilotParts';
import { QuestionCard } from './QuestionCard';
import { usePilotAnswers } from './usePilotAnswers';
import { usePilotPlayback } from './usePilotPlayback';

const mark = (questionId: string, isAnswered: boolean) =>
  academyProgress.set('th', THAI_PILOT_PROGRESS_SCOPE, questionId, isAnswered);

/** One question after the other, from the first that has no answer yet. */
export function DiagnosticRunner({ pilot }: { pilot: ThaiPilotPackage }) {
  const { diagnostics: questions } = pilot;
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const playback = usePilotPlayback();
  const score = usePilotAnswers(pilot, DIAGNOSTICS, questions);
  const { answered, correct, total, answers } = score;
  const [place, setPlace] = useState(() =>
    Math.max(
      0,
      questions.findIndex(({ id }) => !answers[id]),
    ),
  );
  const question = questions[place];
  const isDone = answered === total;

  const turnTo = (next: number) => {
    playback.stop();
    setPlace(next);
  };
  const restart = () => {
    playback.stop();
    if (!score.restart()) return;
    setPlace(0);
    for (const { id } of questions) mark(id, false);
  };
  return (
    <Screen header={<PilotHeader title={t('thaiPilot.diagnostic')} playback={playback} />}>
      <Score score={score} />
      <Caption>{t('thaiPilot.questionOf', { n: place + 1, total })}</Caption>
      {question && (
        <QuestionCard
          key={`${question.id} ${score.attempt}`}
          question={question}
          number={place + 1}
          submitted={answers[question.id]}
          onSubmit={(option) => score.submit(question.id, option) && mark(question.id, true)}
          onPlay={playback.play}
        />
      )}
      <Notice>{playback.notice}</Notice>
      <View style={styles.row}>
        <View style={styles.half}>
          <Button
            tone="neutral"
            label={t('thaiPilot.previousQuestion')}
            disabled={place === 0}
            onPress={() => turnTo(place - 1)}
          />
        </View>
        <View style={styles.half}>
          <TapSubject value={`${place}`}>
            <Button
              label={t('thaiPilot.nextQuestion')}
              disabled={place === total - 1}
              onPress={() => turnTo(place + 1)}
            />
          </TapSubject>
        </View>
      </View>
      <SpokenVerdict answer={isDone ? correct : undefined}>
        {isDone && (
          <LessonCard>
            <Text style={[styles.done, { color: colors.greenInk }]}>
              {t('thaiPilot.diagnosticDone', { correct, total })}
            </Text>
            <Caption>{t('thaiPilot.diagnosticDoneHint')}</Caption>
          </LessonCard>
        )}
      </SpokenVerdict>
      {answered > 0 && (
        <Button tone="neutral" icon={RotateCcw} label={t('thaiPilot.diagnosticAgain')} onPress={restart} />
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  half: { flex: 1 },
  done: { fontSize: 16, lineHeight: 24, fontWeight: '800' },
});
