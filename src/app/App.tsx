import { lazy, startTransition, useState } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { agreePrivacyNetworkConsent, hasPrivacyNetworkConsent } from '../core/consent';
import { firstWindowMetrics } from '../platform/windowMetrics';

// Either of them is a first screen; nobody waits for the code of the other.
const loadClient = () => import('./Client');
const Client = lazy(loadClient);
const ConsentShell = lazy(() => import('./consent/ConsentShell'));

const firstMetrics = firstWindowMetrics();

/** The root view that the host and the browser's page show. */
export function App() {
  const [agreed, setAgreed] = useState(hasPrivacyNetworkConsent);
  async function agree(): Promise<void> {
    agreePrivacyNetworkConsent();
    await loadClient();
    // The notice stays until there is something to take its place.
    startTransition(() => setAgreed(true));
  }
  return (
    <GestureHandlerRootView style={{ flex: 1 }}>
      <SafeAreaProvider initialMetrics={firstMetrics}>
        {/* No boundary here: while the code is on its way, what stands on the screen stays. */}
        {agreed ? <Client /> : <ConsentShell onAgree={agree} />}
      </SafeAreaProvider>
    </GestureHandlerRootView>
  );
}
