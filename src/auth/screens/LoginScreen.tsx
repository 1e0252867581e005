import { useState } from 'react';
import { CarrierLoginEntry } from '../carrier/CarrierLoginEntry';
import type { CarrierFallback } from '../carrier/carrierFallback';
import { isOneClickConfigured } from '../carrier/oneClick';
import { LoginForm } from '../login/LoginForm';
import { useAuth } from '../useAuth';

/** The door to the client: first the number of this phone, then the form. */
export function LoginScreen() {
  const { enterGuestBrowsing } = useAuth();
  const [fallback, setFallback] = useState<CarrierFallback | null>(null);
  if (!fallback) return <CarrierLoginEntry onFallback={setFallback} onClose={enterGuestBrowsing} />;
  return (
    <LoginForm
      initialMethod={fallback.method}
      initialError={fallback.error}
      onUseCarrier={isOneClickConfigured() ? () => setFallback(null) : undefined}
    />
  );
}
