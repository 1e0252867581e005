import { useState } from 'react';
import { transportFailed } from '../../core/api/clientEnvelopes';
import { AppDialogHost } from '../../ui/AppDialogHost';
import { appAlert } from '../../ui/alerts';
import { LayerHost } from '../../ui/layers/LayerHost';
import { PrivacyNetworkConsentScreen } from './PrivacyNetworkConsentScreen';

/** The little that the notice needs. No server, no session: nothing here could use the network. */
export default function ConsentShell({ onAgree }: { onAgree: () => Promise<void> }) {
  const [isOpening, setOpening] = useState(false);
  // The browser fetches the client only now: that may take its time, or fail without a connection.
  async function agree(): Promise<void> {
    setOpening(true);
    await onAgree().catch(() => appAlert(transportFailed.message));
    setOpening(false);
  }
  return (
    <LayerHost>
      <PrivacyNetworkConsentScreen isOpening={isOpening} onAgree={() => void agree()} />
      <AppDialogHost />
    </LayerHost>
  );
}
