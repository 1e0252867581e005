import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TrackCopy } from '../../../courses/starter/course';
import type { MessageKey } from '../../../i18n/messages';
import { useUiLocale } from '../../../i18n/uiLocale';
import { starterLessonLookups } from '../../../lessons/lessonLookups';
import { CourseRunnerShell } from '../../../lessons/runner/CourseRunnerShell';
import { AcademyText } from '../../../ui/AcademyText';
import { Check, ChevronLeft } from '../../../ui/icons';
import { Tap } from '../../../ui/Tap';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { useGoBack } from '../../../ui/useGoBack';
import { supportsContextualLookup } from '../../../words/lookup/answers/useLookupPresentation';
import { LookupScope } from '../../../words/lookup/LookupScope';
import { RunnerButton } from '../lesson/RunnerButton';
import { CompletedView } from './CompletedView';
import { FollowStep } from './FollowStep';
import { GrammarStep } from './GrammarStep';
import { HandwritingStep } from './HandwritingStep';
import { ListenStep } from './ListenStep';
import { RecapStep } from './RecapStep';
import { SceneStep } from './SceneStep';
import { StepHeading } from './StepHeading';
import type { RunnerStep } from './steps';
import { type Conversation, type ConversationProps, useConversation } from './useConversation';
import { VocabularyStep } from './VocabularyStep';

export interface StepProps extends ConversationProps {
  conversation: Conversation;
  guidance: TrackCopy | null;
  /** What the lesson's items are called: words, or expressions. */
  atom: string;
}

const STEPS = {
  scene: SceneStep,
  vocabulary: VocabularyStep,
  handwriting: HandwritingStep,
  grammar: GrammarStep,
  listen: ListenStep,
  follow: FollowStep,
  recap: RecapStep,
};

/** Keeps the card above the button that leads on. */
const CARD_BOTTOM = 96;

/** Thai and Spanish lessons teach whole expressions. */
const teachesExpressions = (language: string) => language === 'th' || language === 'es';

function nextLabel(step: RunnerStep, language: string, isAgain: boolean): MessageKey {
  if (step === 'recap') return isAgain ? 'adv.completeAgain' : 'adv.complete';
  if (teachesExpressions(language) && step === 'scene') return 'adv.enterExpr';
  if (teachesExpressions(language) && step === 'vocabulary') return 'adv.practiceExpr';
  if (language === 'kr' && step === 'scene') return 'adv.enterWrite';
  if (language === 'kr' && step === 'listen') return 'adv.listenRecap';
  return `adv.next.${step}`;
}

/** A lesson that leads from a scene to its recap. */
export function AdvancedRunner(props: ConversationProps & { guidance: TrackCopy | null }) {
  const { lesson, course, skin, guidance } = props;
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const leave = useGoBack();
  const conversation = useConversation(props);
  const { run, place, steps, isCompleted, isWaiting, completedBefore } = conversation;
  const lookups = useMemo(() => starterLessonLookups(lesson, skin), [lesson, skin]);

  const isExpression = teachesExpressions(course.lang);
  const atom = t(isExpression ? 'adv.atomExpr' : 'adv.atomVocab');
  const title = t(run.step === 'vocabulary' && isExpression ? 'adv.exprTitle' : `adv.title.${run.step}`);
  const subtitles: Record<RunnerStep, string | undefined> = {
    scene: guidance?.sceneInstruction,
    vocabulary: guidance?.vocabularyInstruction,
    handwriting: t('adv.sub.handwriting', { atom }),
    grammar: t(lesson.isReview ? 'adv.sub.grammarReview' : 'adv.sub.grammar'),
    listen: guidance?.listeningInstruction,
    follow: guidance?.followInstruction,
    recap: guidance?.recapInstruction,
  };
  const Step = STEPS[run.step];
  const step = { ...props, conversation, atom };

  const footer = isCompleted ? (
    <View style={styles.stack}>
      <RunnerButton label={t('adv.backMap')} onPress={leave} />
      <RunnerButton quiet label={t('adv.redo')} onPress={conversation.restart} />
    </View>
  ) : (
    <View style={styles.stack}>
      {isWaiting && (
        <AcademyText style={[styles.note, { color: colors.ink3 }]}>
          {t('adv.needListen', { count: conversation.questions.length })}
        </AcademyText>
      )}
      <View style={styles.row}>
        {place > 0 && (
          <Tap
            label={t('common.previous')}
            onPress={conversation.back}
            style={[styles.back, { backgroundColor: colors.surfaceSoft }]}
          >
            <ChevronLeft size={20} strokeWidth={2.4} color={colors.ink2} />
          </Tap>
        )}
        <RunnerButton
          label={t(nextLabel(run.step, course.lang, completedBefore))}
          icon={run.step === 'recap' ? Check : undefined}
          disabled={isWaiting}
          onPress={conversation.advance}
        />
      </View>
    </View>
  );

  const shell = (
    <CourseRunnerShell
      eyebrow={t('adv.lessonStep', { n: lesson.index, step: title })}
      title={lesson.title}
      stepIndex={place + 1}
      stepCount={steps.length}
      isCompleted={isCompleted}
      showsCompletionBadge={completedBefore || isCompleted}
      eyebrowTint={colors.accentInk}
      closeLabel={t('adv.exit')}
      onClose={leave}
      footer={footer}
    >
      {isCompleted ? (
        <CompletedView {...step} />
      ) : (
        <>
          <StepHeading number={place + 1} title={title} subtitle={subtitles[run.step]} />
          <Step {...step} />
        </>
      )}
    </CourseRunnerShell>
  );
  return supportsContextualLookup(course.lang) ? (
    <LookupScope language={course.lang} lookups={lookups} overlay overlayBottom={CARD_BOTTOM}>
      {shell}
    </LookupScope>
  ) : (
    shell
  );
}

const styles = StyleSheet.create({
  stack: { gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  back: { width: 50, height: 50, borderRadius: 25, alignItems: 'center', justifyContent: 'center' },
  note: { fontSize: 13, lineHeight: 18, textAlign: 'center' },
});
