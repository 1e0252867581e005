import type { ComponentType } from 'react';
import type { useOnboarding } from '../start/useOnboarding';
import { RouteScreen } from './RouteScreen';

/** What the first run is given: the whole of it, or only the choice of a book. */
interface OnboardingProps {
  mode: 'full' | 'bookOnly';
  onComplete: () => void;
}

const Flow = RouteScreen as ComponentType<OnboardingProps & { name: 'Onboarding' }>;

export function OnboardingRoot({ onboarding }: { onboarding: ReturnType<typeof useOnboarding> }) {
  const mode = onboarding.need === 'bookOnly' ? 'bookOnly' : 'full';
  return <Flow name="Onboarding" mode={mode} onComplete={onboarding.complete} />;
}
