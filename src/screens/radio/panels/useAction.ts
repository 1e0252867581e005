import { useState } from 'react';
import { chromeT } from '../../../i18n/uiLocale';
import { messageOf } from '../state/notices';

/** Runs one request to the device at a time, and keeps its result. */
export function useAction() {
  const [busy, setBusy] = useState(false);
  const [message, setMessage] = useState('');
  async function run(action: () => Promise<string>): Promise<void> {
    if (busy) return;
    setBusy(true);
    setMessage('');
    try {
      setMessage(await action());
    } catch (error) {
      setMessage(messageOf(error, chromeT('radio.actionRetry')));
    } finally {
      setBusy(false);
    }
  }
  return { busy, message, run: (action: () => Promise<string>) => void run(action) };
}
