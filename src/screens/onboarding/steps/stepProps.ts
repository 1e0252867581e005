import type { OnboardingPrefsState } from '../flow/answers';

/** A question shows the state of the flow and reports changes. */
export interface StepProps {
  state: OnboardingPrefsState;
  onChange: (answers: Partial<OnboardingPrefsState>) => void;
}
