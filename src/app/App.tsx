import { type ComponentType, lazy, useEffect, useState } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { agreePrivacyNetworkConsent, hasPrivacyNetworkConsent } from '../core/consent';
import { UiLocaleProvider } from '../i18n/uiLocale';
import { firstWindowMetrics } from '../platform/windowMetrics';
import { ThemedStatusBar } from '../ui/ThemedStatusBar';
import { ThemeProvider } from '../ui/theme/ThemeProvider';
import { LaunchSurface } from './launch/LaunchSurface';
import { endLaunch, retryDelay, useLaunchStage } from './launch/launchStages';

// Either of them is a first screen; nobody waits for the code of the other.
const loadClient = () => import('./Client');
const ConsentShell = lazy(() => import('./consent/ConsentShell'));

const firstMetrics = firstWindowMetrics();

/** The client, once its code is there. React would hold a `lazy` one back for 300 ms, lest something flicker. */
function LoadedClient() {
  const [Client, setClient] = useState<ComponentType>();
  const [attempt, setAttempt] = useState(0);
  useEffect(() => {
    void loadClient().then(
      (loaded) => setClient(() => loaded.default),
      (fault) => {
        setTimeout(() => setAttempt(attempt + 1), retryDelay(attempt) * 1000);
        throw fault;
      },
    );
  }, [attempt]);
  return Client && <Client />;
}

/** Lies over the client, and is there before it. */
function Launch() {
  const { stage } = useLaunchStage();
  return stage && <LaunchSurface stage={stage} onEntered={endLaunch} />;
}

/** The root view that the host and the browser's page show. */
export function App() {
  const [agreed, setAgreed] = useState(hasPrivacyNetworkConsent);
  async function agree(): Promise<void> {
    agreePrivacyNetworkConsent();
    // The notice stays until there is something to take its place.
    await loadClient();
    setAgreed(true);
  }
  return (
    <SafeAreaProvider initialMetrics={firstMetrics}>
      <UiLocaleProvider>
        <ThemeProvider>
          <ThemedStatusBar />
          {agreed ? (
            <>
              <LoadedClient />
              <Launch />
            </>
          ) : (
            // No boundary here: while the code is on its way, what stands on the screen stays.
            <ConsentShell onAgree={agree} />
          )}
        </ThemeProvider>
      </UiLocaleProvider>
    </SafeAreaProvider>
  );
}
