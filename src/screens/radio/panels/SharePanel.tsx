import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLearningLanguage } from '../../../core/learningLanguage';
import { useUiLocale } from '../../../i18n/uiLocale';
import { radioMedia } from '../../../platform/radioMedia';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { useRadioPalette } from '../device/palette';
import { currentEpisode } from '../state/episodes';
import { useRadio } from '../state/radioStore';
import { OptionButton, OptionRow } from './OptionRow';
import { useAction } from './useAction';

const FILLS = ['#4E655E', '#FCFBF8', '#1F1D1A'];
const INKS = ['#FFF9F5', '#1D1A15', '#FFF9F5'];

/** One line as a picture, for others. */
export function SharePanel() {
  const { t } = useUiLocale();
  const { ink, cardRing } = useRadioPalette();
  const { fonts } = useAppTheme();
  const lang = useLearningLanguage();
  const episode = useRadio(currentEpisode);
  const place = useRadio((state) => state.line);
  const line = episode?.lines[place];
  const [style, setStyle] = useState(0);
  const [isTranslated, setTranslated] = useState(true);
  const { busy, message, run } = useAction();
  if (!episode || !line) return null;
  const translation = isTranslated ? line.translation : '';
  const color = INKS[style];

  async function share(save: boolean): Promise<string> {
    const device = radioMedia();
    if (!device) throw new Error();
    const answer = await device.shareCard(episode?.title ?? '', line?.text ?? '', translation, style, save);
    if (answer === 'downloaded') return t('radio.pictureDownloaded');
    return save ? t('radio.photoSaved') : '';
  }

  return (
    <>
      <View style={[styles.card, { backgroundColor: FILLS[style], borderColor: cardRing }]}>
        <Text style={[styles.brand, { color }]}>{t('radio.brand')}</Text>
        <Text lang={lang} style={[styles.line, { color, fontFamily: fonts.content }]}>
          {line.text}
        </Text>
        {translation ? <Text style={[styles.translation, { color }]}>{translation}</Text> : null}
      </View>
      <OptionRow
        options={[
          [0, t('radio.channelColor')],
          [1, t('radio.paper')],
          [2, t('radio.night')],
        ]}
        value={style}
        disabled={busy}
        onChange={setStyle}
      />
      <OptionButton
        label={t(isTranslated ? 'radio.showTranslationChecked' : 'radio.showTranslation')}
        disabled={busy}
        onPress={() => setTranslated(!isTranslated)}
      />
      <View style={styles.row}>
        <OptionButton label={t('radio.savePhoto')} disabled={busy} onPress={() => run(() => share(true))} />
        <OptionButton label={t('radio.shareImage')} disabled={busy} onPress={() => run(() => share(false))} />
      </View>
      <Text live="status" style={[styles.message, { color: ink }]}>
        {busy ? t('radio.processing') : message}
      </Text>
    </>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 20, borderWidth: 1, padding: 22, gap: 10 },
  brand: { fontSize: 12, lineHeight: 17, opacity: 0.75 },
  line: { fontSize: 25, lineHeight: 37 },
  translation: { fontSize: 15, lineHeight: 22, opacity: 0.85 },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  message: { minHeight: 20, fontSize: 13.5, lineHeight: 20, textAlign: 'center' },
});
