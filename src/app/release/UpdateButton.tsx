import { StyleSheet, View } from 'react-native';
import { type AppUpdateInfo, type UpdateDownload, useAppUpdate } from '../../core/release/appUpdate';
import { canInstallInApp } from '../../core/release/installUpdate';
import type { MessageKey } from '../../i18n/messages';
import { useUiLocale } from '../../i18n/uiLocale';
import { Download, ExternalLink } from '../../ui/icons';
import { Text } from '../../ui/Text';
import { fonts } from '../../ui/theme/fonts';
import { useReleasePalette } from './releasePalette';
import { SageButton } from './SageButton';
import { useUpdateAction } from './useUpdateAction';

const INSTALL_LABELS: Partial<Record<UpdateDownload['phase'], MessageKey>> = {
  ready: 'settings.update.install',
  failed: 'settings.update.retry',
};

const downloadPercent = (download: UpdateDownload): number =>
  download.phase === 'downloading' && download.total > 0
    ? Math.round(Math.min(1, download.received / download.total) * 100)
    : 0;

/** Updates, and shows how far the download is. */
export function UpdateButton({ release }: { release: AppUpdateInfo }) {
  const { t } = useUiLocale();
  const palette = useReleasePalette();
  const download = useAppUpdate((state) => state.download);
  const { opening, update } = useUpdateAction(release);
  const isDownloading = download.phase === 'downloading';
  const percent = downloadPercent(download);
  const ButtonIcon = opening ? ExternalLink : Download;

  function label(): string {
    if (isDownloading) return t('settings.update.downloading', { percent });
    if (opening) return t('settings.update.opening');
    return t((canInstallInApp(release) && INSTALL_LABELS[download.phase]) || 'settings.update.now');
  }
  return (
    <SageButton height={50} disabled={isDownloading} onPress={update} style={{ gap: 8 }}>
      {isDownloading && <View style={[styles.done, { width: `${percent}%` }]} />}
      {!isDownloading && <ButtonIcon size={17} strokeWidth={2.3} color={palette.onFill} />}
      <Text style={[styles.label, { color: palette.onFill }]}>{label()}</Text>
    </SageButton>
  );
}

const styles = StyleSheet.create({
  done: { position: 'absolute', left: 0, top: 0, bottom: 0, backgroundColor: 'rgba(255,255,255,0.2)' },
  label: { fontFamily: fonts.uiBold, fontSize: 15.5, lineHeight: 21 },
});
