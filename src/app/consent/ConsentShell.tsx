import { UiLocaleProvider } from '../../i18n/uiLocale';
import { AppDialogHost } from '../../ui/AppDialogHost';
import { LayerHost } from '../../ui/layers/LayerHost';
import { ThemedStatusBar } from '../../ui/ThemedStatusBar';
import { ThemeProvider } from '../../ui/theme/ThemeProvider';
import { PrivacyNetworkConsentScreen } from './PrivacyNetworkConsentScreen';

/** The little that the notice needs. No server, no session: nothing here could use the network. */
export default function ConsentShell({ onAgree }: { onAgree: () => void }) {
  return (
    <UiLocaleProvider>
      <ThemeProvider>
        <ThemedStatusBar />
        <LayerHost>
          <PrivacyNetworkConsentScreen onAgree={onAgree} />
          <AppDialogHost />
        </LayerHost>
      </ThemeProvider>
    </UiLocaleProvider>
  );
}
