import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type AppUpdateInfo, useAppUpdate } from '../../core/release/appUpdate';
import { useUiLocale } from '../../i18n/uiLocale';
import { Download } from '../../ui/icons';
import { Tap } from '../../ui/Tap';
import { Text } from '../../ui/Text';
import { fonts } from '../../ui/theme/fonts';
import { DialogCard, springRise } from './dialogKit';
import { ReleaseLayer } from './ReleaseLayer';
import { useReleasePalette } from './releasePalette';
import { SageButton } from './SageButton';
import { UpdateCardHeader } from './UpdateCardHeader';
import { useCardEntry } from './useCardEntry';
import { useUpdateAction } from './useUpdateAction';

function useSummary({ notes }: AppUpdateInfo): string {
  const { t } = useUiLocale();
  const [first] = notes;
  if (!first) return t('settings.update.genericNote');
  return notes.length === 1 ? first : t('settings.update.summaryMany', { first, count: notes.length });
}

/** The short notice of a new release, near the bottom of the screen. */
export function UpdateCard({ release }: { release: AppUpdateInfo }) {
  const { t } = useUiLocale();
  const palette = useReleasePalette();
  const { bottom } = useSafeAreaInsets();
  const { dimming, card, reduced } = useCardEntry(100);
  const { update } = useUpdateAction(release);
  const { dismiss, present } = useAppUpdate.getState();
  const summary = useSummary(release);
  const size = release.sizeMb === undefined ? '' : `· ${t('settings.update.size', { size: release.sizeMb })}`;

  return (
    <ReleaseLayer
      label={t('settings.update.title')}
      dimming={dimming}
      side={12}
      bottom={Math.max(26, bottom + 12)}
      onPressBeside={dismiss}
    >
      <DialogCard radius={30} backgroundColor={palette.card} style={[styles.card, springRise(card)]}>
        <UpdateCardHeader
          title={t('settings.update.title')}
          eyebrow={t('settings.update.eyebrow', { version: release.versionName })}
          closeLabel={t('settings.update.close')}
          reduced={reduced}
          onClose={dismiss}
        />
        <View style={styles.body}>
          <Text style={[styles.summary, { color: palette.inkSecondary }]}>
            {summary}
            <Text style={[styles.summary, { color: palette.inkFaint }]}>
              {` ${size.replaceAll(' ', '\u00a0')}`}
            </Text>
          </Text>
          <View style={styles.buttons}>
            <Tap
              onPress={() => present('notes')}
              style={[styles.button, { backgroundColor: palette.nested }]}
              pressedStyle={{ opacity: 0.86 }}
            >
              <Text style={[styles.buttonText, { color: palette.ink }]}>
                {t('settings.update.viewNotes')}
              </Text>
            </Tap>
            <SageButton height={46} onPress={update} style={{ flex: 1 }}>
              <Download size={16} strokeWidth={2.3} color={palette.onFill} />
              <Text style={[styles.buttonText, { color: palette.onFill }]}>{t('settings.update.now')}</Text>
            </SageButton>
          </View>
        </View>
      </DialogCard>
    </ReleaseLayer>
  );
}

const styles = StyleSheet.create({
  card: { width: '100%', maxWidth: 520 },
  body: { padding: 16, gap: 14 },
  summary: { fontSize: 14, lineHeight: 21 },
  buttons: { flexDirection: 'row', gap: 10 },
  button: { flex: 1, height: 46, borderRadius: 23, alignItems: 'center', justifyContent: 'center' },
  buttonText: { fontFamily: fonts.uiBold, fontSize: 14.5, lineHeight: 20 },
});
