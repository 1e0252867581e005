import { useState } from 'react';
import { CarrierLoginEntry } from '../carrier/CarrierLoginEntry';
import type { CarrierFallback } from '../carrier/carrierFallback';
import { isOneClickConfigured } from '../carrier/oneClick';
import { useAuthFlowNavigation } from '../guest/authFlow';
import { LoginForm } from '../login/LoginForm';
import { useAuth } from '../useAuth';

/** The door to the client: first the number of this phone, then the form. */
export function LoginScreen() {
  const { enterGuestBrowsing } = useAuth();
  const { navigate } = useAuthFlowNavigation();
  const [fallback, setFallback] = useState<CarrierFallback | null>(null);
  if (!fallback) return <CarrierLoginEntry onFallback={setFallback} onClose={enterGuestBrowsing} />;

  function startOver(): void {
    // The page keeps the wish for a password; the next form opens as the learner chooses on the carrier's page.
    navigate('Login');
    setFallback(null);
  }
  return (
    <LoginForm
      initialMethod={fallback.method}
      initialError={fallback.error}
      onUseCarrier={isOneClickConfigured() ? startOver : undefined}
    />
  );
}
