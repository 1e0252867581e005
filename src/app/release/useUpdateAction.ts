import { useState } from 'react';
import { type AppUpdateInfo, useAppUpdate } from '../../core/release/appUpdate';
import { canInstallInApp, installInApp, openAppUpdate } from '../../core/release/installUpdate';
import type { MessageKey } from '../../i18n/messages';
import { useUiLocale } from '../../i18n/uiLocale';
import { toast } from '../../ui/toasts';

const PROBLEMS: Record<string, MessageKey> = {
  permission: 'settings.update.allowInstall',
  invalid: 'settings.update.invalidPackage',
  failed: 'settings.update.downloadFailed',
};

/** Brings a release onto the device: in the app where that is possible, else through its address or the store. */
export function useUpdateAction(release: AppUpdateInfo) {
  const { t } = useUiLocale();
  const [opening, setOpening] = useState(false);

  async function update(): Promise<void> {
    if (canInstallInApp(release)) {
      // The notes show how far the download is.
      useAppUpdate.getState().present('notes');
      const problem = PROBLEMS[await installInApp(release)];
      if (problem) toast.info(t(problem));
      return;
    }
    setOpening(true);
    if (await openAppUpdate(release)) return;
    setOpening(false);
    toast.info(t('settings.update.storeUnavailable'));
  }
  return { opening, update: () => void update() };
}
