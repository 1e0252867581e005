import type { OnboardingPrefsState } from '../flow/answers';

/** A question shows what the flow holds and sends back what changes. */
export interface StepProps {
  state: OnboardingPrefsState;
  onChange: (answers: Partial<OnboardingPrefsState>) => void;
}
