import { transportFailed } from '../../core/api/clientEnvelopes';
import { AppDialogHost } from '../../ui/AppDialogHost';
import { appAlert } from '../../ui/alerts';
import { LayerHost } from '../../ui/layers/LayerHost';
import { PrivacyNetworkConsentScreen } from './PrivacyNetworkConsentScreen';

/** The little that the notice needs. No server, no session: nothing here could use the network. */
export default function ConsentShell({ onAgree }: { onAgree: () => Promise<void> }) {
  // The browser fetches the client only now, and may be without a connection.
  const agree = () => void onAgree().catch(() => appAlert(transportFailed.message));
  return (
    <LayerHost>
      <PrivacyNetworkConsentScreen onAgree={agree} />
      <AppDialogHost />
    </LayerHost>
  );
}
