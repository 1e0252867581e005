import { lazy, Suspense, startTransition, useState } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { agreePrivacyNetworkConsent, hasPrivacyNetworkConsent } from '../core/consent';

// Either of them is a first screen; nobody waits for the code of the other.
const Client = lazy(() => import('./Client'));
const ConsentShell = lazy(() => import('./consent/ConsentShell'));

/** The root view that the host and the browser's page show. */
export function App() {
  const [agreed, setAgreed] = useState(hasPrivacyNetworkConsent);
  function agree(): void {
    agreePrivacyNetworkConsent();
    // The notice stays until there is something to take its place.
    startTransition(() => setAgreed(true));
  }
  return (
    <GestureHandlerRootView style={{ flex: 1 }}>
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <Suspense>{agreed ? <Client /> : <ConsentShell onAgree={agree} />}</Suspense>
      </SafeAreaProvider>
    </GestureHandlerRootView>
  );
}
