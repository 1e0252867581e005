import { useReducer } from 'react';
import { getLearningLanguage } from '../../../core/learningLanguage';
import { useUiLocale } from '../../../i18n/uiLocale';
import { useSetActiveBook } from '../../../learning/books/useActiveBook';
import { useUpdateWordsSettings } from '../../../learning/settings/useWordsSettings';
import { useBackKey } from '../../../ui/layers/useBackKey';
import { useReducedMotion } from '../../../ui/motion';
import { BookStep } from '../steps/BookStep';
import { OnboardingPrefsShell } from '../steps/OnboardingPrefsShell';
import { PlanStep } from '../steps/PlanStep';
import { PurposeLevelStep } from '../steps/PurposeLevelStep';
import { ReminderStep } from '../steps/ReminderStep';
import { OnboardingFeatureTour } from '../tour/OnboardingFeatureTour';
import { OnboardingPlanGeneration } from '../welcome/OnboardingPlanGeneration';
import { OnboardingWelcome } from '../welcome/OnboardingWelcome';
import { firstAnswers } from './answers';
import { canGoOn, type FlowState, firstState, flowReducer, STEPS } from './flowState';
import { generate } from './generate';
import { planRows } from './planRows';
import { StageTransition } from './StageTransition';

const QUESTIONS = [PurposeLevelStep, PlanStep, ReminderStep];
/** Milliseconds: long enough to read the plan, with and without its animation. */
const PLAN_SHOWN_FOR = { moving: 3400, still: 1000 };

/** The first run of a new learner, from the greeting to the plan. */
export function FullOnboarding({ onComplete }: { onComplete: () => void }) {
  const { t } = useUiLocale();
  const reduced = useReducedMotion();
  const { mutateAsync: saveBook } = useSetActiveBook();
  const { mutateAsync: saveSettings } = useUpdateWordsSettings();
  const [state, dispatch] = useReducer(flowReducer, undefined, () => firstState(firstAnswers()));
  const { stage, direction, step, answers, bookId } = state;
  const next = () => dispatch({ type: 'next' });
  const back = () => dispatch({ type: 'back' });
  const skip = () => dispatch({ type: 'skip' });

  // No page lies below the flow, so the back key would close the app and lose the answers.
  useBackKey(() => {
    back();
    return stage !== 'welcome';
  });

  function finish(): void {
    next();
    void generate({
      answers,
      bookId,
      shownFor: reduced ? PLAN_SHOWN_FOR.still : PLAN_SHOWN_FOR.moving,
      saveBook,
      saveGoal: (dailyNewWords) => saveSettings({ dailyNewWords }),
      onBookRefused: (message) => dispatch({ type: 'bookRefused', message }),
      onComplete,
    });
  }

  const isLast = step === STEPS;
  const Question = QUESTIONS[step - 1];
  const draw: Record<FlowState['stage'], () => React.ReactNode> = {
    welcome: () => <OnboardingWelcome onStart={next} onSkipIntro={skip} />,
    features: () => (
      <OnboardingFeatureTour
        page={state.page}
        onPageChange={next}
        onBack={back}
        onSkip={skip}
        onFinish={next}
      />
    ),
    prefs: () => (
      <OnboardingPrefsShell
        step={step}
        position={step}
        total={STEPS}
        direction={direction}
        error={state.error}
        ctaLabel={t(isLast ? 'onboarding.startLearning' : 'onboarding.continue')}
        ctaDisabled={!canGoOn(state)}
        onBack={back}
        onSkip={isLast ? undefined : skip}
        onNext={isLast ? finish : next}
      >
        {Question ? (
          <Question state={answers} onChange={(changed) => dispatch({ type: 'answer', answers: changed })} />
        ) : (
          <BookStep
            selectedBookId={bookId}
            onSelectBook={(chosen) => dispatch({ type: 'chooseBook', bookId: chosen })}
          />
        )}
      </OnboardingPrefsShell>
    ),
    generating: () => <OnboardingPlanGeneration rows={planRows(answers, getLearningLanguage(), t)} />,
  };
  return (
    <StageTransition key={stage} direction={direction} reduced={reduced}>
      {draw[stage]()}
    </StageTransition>
  );
}
