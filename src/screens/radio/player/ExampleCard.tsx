import { StyleSheet, View } from 'react-native';
import { useLearningLanguage } from '../../../core/learningLanguage';
import { useUiLocale } from '../../../i18n/uiLocale';
import { Text } from '../../../ui/Text';
import { fonts } from '../../../ui/theme/fonts';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { alpha, GOLD, OLIVE, useRadioPalette } from '../device/palette';
import { useContentText } from '../device/useContentText';
import { useRoomForText } from '../device/useRoomForText';
import { splitFocus } from '../rules/wordPlaces';
import { useRadio } from '../state/radioStore';
import { currentWord } from './tapePlace';

export const speedText = (speed: number): string => `${speed === 1 ? '1.0' : speed}×`;

/** The sentence of the word that plays. */
export function ExampleCard() {
  const { t } = useUiLocale();
  const say = useContentText();
  const { soft, ink, ink2, mute } = useRadioPalette();
  const { fonts: themed } = useAppTheme();
  const language = useLearningLanguage();
  const word = useRadio(currentWord);
  const isOn = useRadio(({ example }) => example);
  const speed = useRadio((state) => state.speed);
  const isPlaying = useRadio(({ playingMode }) => playingMode === 'walkman');
  const isCovered = useRadio(({ cover, revealed }) => cover && !revealed);
  const room = useRoomForText();
  if (!isOn || !word?.example || room === 'none') return null;
  const [before, hit, after] = splitFocus(word.example, word.term, language);
  const sentence = (
    <Text
      lang={language}
      numberOfLines={room === 'line' ? 1 : 3}
      style={[styles.sentence, { color: ink, fontFamily: themed.contentRegular }]}
    >
      {before}
      <Text style={{ fontFamily: themed.content, color: ink, backgroundColor: alpha(GOLD, 0.2) }}>{hit}</Text>
      {after}
    </Text>
  );
  if (room === 'line')
    return <View style={[styles.card, styles.line, { backgroundColor: soft }]}>{sentence}</View>;
  return (
    <View style={[styles.card, { backgroundColor: soft }]}>
      <View style={styles.head}>
        {[6, 10, 4].map((height) => (
          <View key={height} style={{ width: 2, height, borderRadius: 1, backgroundColor: OLIVE }} />
        ))}
        <Text style={[styles.small, { color: mute }]}>
          {t(isPlaying ? 'radio.readingExample' : 'radio.example')}
        </Text>
        <View style={{ flex: 1 }} />
        <Text style={[styles.small, { color: mute, fontFamily: fonts.latinBold }]}>{speedText(speed)}</Text>
      </View>
      {sentence}
      {word.exampleTranslation && !isCovered ? (
        <Text numberOfLines={2} style={[styles.translation, { color: ink2 }]}>
          {say(word.exampleTranslation, word.contentLocale)}
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    marginHorizontal: 10,
    marginBottom: 8,
    borderRadius: 14,
    paddingHorizontal: 12,
    paddingVertical: 8,
  },
  line: { marginBottom: 4, paddingVertical: 0, borderRadius: 10 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  small: { fontSize: 10.5, lineHeight: 15, marginLeft: 4 },
  sentence: { fontSize: 15, lineHeight: 22, marginTop: 3 },
  translation: { fontSize: 12, lineHeight: 17 },
});
