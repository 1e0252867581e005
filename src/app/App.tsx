import { lazy, useState } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { agreePrivacyNetworkConsent, hasPrivacyNetworkConsent } from '../core/consent';
import { UiLocaleProvider } from '../i18n/uiLocale';
import { firstWindowMetrics } from '../platform/windowMetrics';
import { ThemedStatusBar } from '../ui/ThemedStatusBar';
import { ThemeProvider } from '../ui/theme/ThemeProvider';
import { LaunchSurface } from './launch/LaunchSurface';
import { endLaunch, useLaunchStage } from './launch/launchStages';
import { useLoaded } from './launch/useLoaded';

// Either may be the first screen, so neither waits for the other's code.
const loadClient = () => import('./Client');
const ConsentShell = lazy(() => import('./consent/ConsentShell'));

const firstMetrics = firstWindowMetrics();

function LoadedClient() {
  const client = useLoaded(loadClient);
  return client && <client.default />;
}

/** The launch overlay. It covers the client and shows before the client's code has come. */
function Launch() {
  const { stage } = useLaunchStage();
  return stage && <LaunchSurface stage={stage} onEntered={endLaunch} />;
}

/** The root view that the host and the browser's page show. */
export function App() {
  const [agreed, setAgreed] = useState(hasPrivacyNetworkConsent);
  async function agree(): Promise<void> {
    agreePrivacyNetworkConsent();
    // The notice stays until the client can take its place.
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
            // No boundary here: while the next code loads, React keeps what is on the screen.
            <ConsentShell onAgree={agree} />
          )}
        </ThemeProvider>
      </UiLocaleProvider>
    </SafeAreaProvider>
  );
}
