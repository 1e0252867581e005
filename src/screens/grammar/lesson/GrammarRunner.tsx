import { type ComponentType, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { KoreanGrammarLesson } from '../../../courses/grammar/koreanLesson';
import { markGrammarDone } from '../../../courses/grammarDone';
import { useUiLocale } from '../../../i18n/uiLocale';
import { CourseRunnerShell } from '../../../lessons/runner/CourseRunnerShell';
import { readSnapshot, removeSnapshot, writeSnapshot } from '../../../lessons/runner/snapshot';
import { AcademyText } from '../../../ui/AcademyText';
import { BadgeCheck } from '../../../ui/icons';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { toast } from '../../../ui/toasts';
import { useGoBack } from '../../../ui/useGoBack';
import { LookupScope } from '../../../words/lookup/LookupScope';
import { GrammarStepIntro } from './GrammarStepIntro';
import {
  canGoOn,
  type GrammarRun,
  type KoreanGrammarStep,
  move,
  quizResult,
  STEPS,
  snapshotKey,
  snapshotOf,
  snapshotSchema,
  startRun,
} from './grammarRun';
import { ListeningStep } from './ListeningStep';
import { PracticeStep } from './PracticeStep';
import { QuizStep } from './QuizStep';
import { RuleStep } from './RuleStep';
import { RunnerFooter } from './RunnerFooter';
import { SceneStep } from './SceneStep';
import { ShadowingStep } from './ShadowingStep';

export interface StepProps {
  lesson: KoreanGrammarLesson;
  run: GrammarRun;
  onChange(run: GrammarRun): void;
  /** The lines that could not be played, by question. They are not asked for. */
  unheard: ReadonlySet<string>;
  onHeard(id: string, isHeard: boolean): void;
}

const VIEWS: Record<KoreanGrammarStep, ComponentType<StepProps>> = {
  scene: SceneStep,
  rule: RuleStep,
  practice: PracticeStep,
  listening: ListeningStep,
  shadowing: ShadowingStep,
  quiz: QuizStep,
};

/** Keeps the card above the button that leads on. */
const CARD_BOTTOM = 96;

export function GrammarRunner({ lesson }: { lesson: KoreanGrammarLesson }) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const onClose = useGoBack();
  const key = snapshotKey(lesson.id);
  const [run, setRun] = useState(() => startRun(lesson, readSnapshot(key, snapshotSchema)));
  const onChange = (next: GrammarRun) => {
    writeSnapshot(key, snapshotOf(next));
    setRun(next);
  };
  const [unheard, setUnheard] = useState<ReadonlySet<string>>(new Set());
  const onHeard = (id: string, isHeard: boolean) =>
    setUnheard((ids) => new Set(isHeard ? [...ids].filter((other) => other !== id) : [...ids, id]));
  const finish = () => {
    if (markGrammarDone('kr', [lesson.pointId]).has(lesson.pointId)) {
      removeSnapshot(key);
      setRun({ ...run, completed: true });
    } else toast.error(t('profile.saveFailed'));
  };
  const Step = VIEWS[run.step];

  return (
    <LookupScope language="kr" lookups={lesson.lookups} overlay overlayBottom={CARD_BOTTOM}>
      <CourseRunnerShell
        eyebrow={t('krGrammar.eyebrow')}
        eyebrowTint={colors.accentInk}
        title={lesson.title}
        stepIndex={STEPS.indexOf(run.step) + 1}
        stepCount={STEPS.length}
        isCompleted={run.completed}
        closeLabel={t('adv.exit')}
        onClose={onClose}
        footer={
          <RunnerFooter
            run={run}
            canGoOn={canGoOn(run, lesson, unheard)}
            onPrevious={() => onChange(move(run, -1))}
            onContinue={() => onChange(move(run, 1))}
            onFinish={finish}
            onClose={onClose}
          />
        }
      >
        {run.completed ? (
          <View style={styles.completed}>
            <BadgeCheck size={76} strokeWidth={1.7} color={colors.olive} />
            <AcademyText role="heading" style={[styles.done, { color: colors.ink }]}>
              {t('krGrammar.done')}
            </AcademyText>
            <AcademyText style={[styles.meta, { color: colors.ink2 }]}>
              {t('krGrammar.quizMeta', { title: lesson.title, score: quizResult(run, lesson).right })}
            </AcademyText>
          </View>
        ) : (
          <>
            <GrammarStepIntro step={run.step} pattern={run.step === 'rule' ? lesson.pattern : undefined} />
            <Step {...{ lesson, run, onChange, unheard, onHeard }} />
          </>
        )}
      </CourseRunnerShell>
    </LookupScope>
  );
}

const styles = StyleSheet.create({
  completed: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 24 },
  done: { fontSize: 22, lineHeight: 30, fontWeight: '900' },
  meta: { fontSize: 14, lineHeight: 21, textAlign: 'center' },
});
