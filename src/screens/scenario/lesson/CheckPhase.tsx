import { StyleSheet, View } from 'react-native';
import type { PracticalLessonQuestion } from '../../../courses/scenario/records';
import { useUiLocale } from '../../../i18n/uiLocale';
import { OptionTap } from '../../../lessons/questions/OptionTap';
import { SpokenVerdict } from '../../../lessons/questions/SpokenVerdict';
import { AcademyText } from '../../../ui/AcademyText';
import { ArrowRight, Check, X } from '../../../ui/icons';
import { tint } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { PrimaryButton } from './controls';
import { LessonFrame } from './LessonFrame';
import { answer, retry } from './lessonSession';
import type { OpenLesson } from './openLesson';
import { Explanation, Heading, LessonCard } from './pieces';

/** A few questions about the text. A wrong answer can be tried again. */
export function CheckPhase({ open, onDone }: { open: OpenLesson; onDone(): void }) {
  const { t } = useUiLocale();
  const { palette: p, lesson, session } = open;
  const { questions } = lesson;
  const { chosenAnswers } = session;
  return (
    <LessonFrame
      footer={
        <PrimaryButton
          p={p}
          trailing
          icon={ArrowRight}
          label={t('scenario.lesson.finish')}
          onPress={onDone}
        />
      }
    >
      <View style={styles.head}>
        <Heading p={p}>
          {t('scenario.lesson.answeredN', { n: Object.keys(chosenAnswers).length, total: questions.length })}
        </Heading>
        <View aria-hidden style={styles.dots}>
          {questions.map((question) => {
            const chosen = chosenAnswers[question.id];
            const color = chosen === undefined ? p.track : chosen === question.answer ? p.olive : p.amber;
            return <View key={question.id} style={[styles.dot, { backgroundColor: color }]} />;
          })}
        </View>
      </View>
      {questions.map((question, i) => (
        <QuestionCard key={question.id} open={open} question={question} index={i} />
      ))}
    </LessonFrame>
  );
}

interface CardProps {
  open: OpenLesson;
  question: PracticalLessonQuestion;
  index: number;
}

function QuestionCard({ open, question, index }: CardProps) {
  const { t } = useUiLocale();
  const { palette: p, lesson, lines, session, change } = open;
  const { id, prompt, options, answer: right, explanation } = question;
  const chosen = session.chosenAnswers[id];
  const isAnswered = chosen !== undefined;
  const isRight = chosen === right;
  const quoted = lines.find(({ target }) => prompt.includes(target))?.target;
  return (
    <LessonCard p={p}>
      <AcademyText style={[styles.small, { color: p.tint, fontWeight: '700' }]}>
        {t('scenario.lesson.questionN', { n: index + 1, total: lesson.questions.length })}
      </AcademyText>
      <Explanation open={open} text={prompt} style={{ fontSize: 16, lineHeight: 24, color: p.ink }} />
      {quoted && (
        <View style={[styles.quote, { backgroundColor: p.soft, borderLeftColor: p.tint }]}>
          <AcademyText localize={false} lang={open.language} style={[styles.text, { color: p.ink }]}>
            {quoted}
          </AcademyText>
        </View>
      )}
      <View role="radiogroup" aria-label={prompt} style={{ gap: 8 }}>
        {options.map((option, i) => {
          const isChosen = chosen === i;
          const color = isChosen ? (isRight ? p.green : p.amber) : p.ring;
          return (
            <OptionTap
              key={option}
              text={option}
              isRight={isRight}
              isChosen={isChosen}
              // A wrong choice does not tell which one is right.
              isAnswered={isChosen}
              disabled={isAnswered}
              haptic={i === right ? 'success' : 'warning'}
              onPress={() => change(answer(session, question, i))}
              style={[
                { borderColor: color, backgroundColor: isChosen ? tint(color, '1a') : 'transparent' },
                isAnswered && !isChosen && { opacity: 0.55 },
              ]}
            >
              <View style={[styles.letter, { backgroundColor: isChosen ? color : p.chip }]}>
                {isChosen ? (
                  isRight ? (
                    <Check size={13} strokeWidth={3} color="#FFFFFF" />
                  ) : (
                    <X size={13} strokeWidth={3} color="#FFFFFF" />
                  )
                ) : (
                  <AcademyText localize={false} style={[styles.small, { color: p.ink2 }]}>
                    {String.fromCharCode(65 + i)}
                  </AcademyText>
                )}
              </View>
              <AcademyText localize={false} style={[styles.text, { flex: 1, color: p.ink }]}>
                {option}
              </AcademyText>
            </OptionTap>
          );
        })}
      </View>
      <SpokenVerdict answer={chosen} style={{ gap: 4 }}>
        {isAnswered && (
          <>
            <View style={styles.head}>
              <AcademyText style={[styles.text, { color: isRight ? p.green : p.amber, fontWeight: '800' }]}>
                {isRight ? `✓ ${t('scenario.lesson.correct')}` : t('scenario.lesson.wrong')}
              </AcademyText>
              {!isRight && (
                <Tap room={8} onPress={() => change(retry(session, id))}>
                  <AcademyText style={[styles.text, { color: p.tint, fontWeight: '800' }]}>
                    {t('scenario.lesson.retry')}
                  </AcademyText>
                </Tap>
              )}
            </View>
            <Explanation open={open} text={explanation} />
          </>
        )}
      </SpokenVerdict>
    </LessonCard>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 10 },
  dots: { flexDirection: 'row', gap: 6 },
  dot: { width: 9, height: 9, borderRadius: 5 },
  small: { fontSize: 12, lineHeight: 18 },
  text: { fontSize: 15, lineHeight: 22 },
  quote: { padding: 10, borderRadius: 10, borderLeftWidth: 3 },
  letter: { width: 24, height: 24, borderRadius: 12, alignItems: 'center', justifyContent: 'center' },
});
