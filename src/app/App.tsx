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

// Either of them is a first screen; nobody waits for the code of the other.
const loadClient = () => import('./Client');
const ConsentShell = lazy(() => import('./consent/ConsentShell'));

const firstMetrics = firstWindowMetrics();

function LoadedClient() {
  const client = useLoaded(loadClient);
  return client && <client.default />;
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
