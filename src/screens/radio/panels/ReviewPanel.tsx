import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLearningLanguage } from '../../../core/learningLanguage';
import { useUiLocale } from '../../../i18n/uiLocale';
import { CircleCheck } from '../../../ui/icons';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { OLIVE, useRadioPalette } from '../device/palette';
import { RadioPressable } from '../device/RadioPressable';
import { useContentText } from '../device/useContentText';
import { perform } from '../state/notices';
import { useRadio } from '../state/radioStore';
import { rateSaved } from '../state/words';
import { tellsReading } from '../tuner/readingsAvailable';
import { PanelCard, ProgressBars, SheetButton } from './kit';

/** The kept words as cards: think, look, say how it went. */
export function ReviewPanel() {
  const { t } = useUiLocale();
  const say = useContentText();
  const { ink, ink2, mute, soft } = useRadioPalette();
  const { fonts } = useAppTheme();
  const lang = useLearningLanguage();
  const saved = useRadio((state) => state.saved);
  const at = useRadio(({ reviewIndex }) => reviewIndex);
  const [turned, setTurned] = useState(-1);
  const revealed = turned === at;
  const busy = useRadio((state) => state.busy);
  const word = saved[at];
  if (!word) {
    return (
      <View style={styles.done}>
        <CircleCheck color={OLIVE} size={44} strokeWidth={1.8} />
        <Text style={[styles.meaning, { color: ink }]}>{t('radio.reviewDone')}</Text>
      </View>
    );
  }
  const rate = (rating: 0 | 2) => void perform(() => rateSaved(rating));
  return (
    <>
      <ProgressBars total={saved.length} at={at} />
      <PanelCard>
        <View style={styles.card}>
          <Text lang={lang} style={[styles.term, { color: ink, fontFamily: fonts.contentBlack }]}>
            {word.term}
          </Text>
          {tellsReading(word) && <Text style={[styles.reading, { color: mute }]}>{word.reading}</Text>}
          <RadioPressable onPress={() => setTurned(at)} style={[styles.reveal, { backgroundColor: soft }]}>
            <Text style={[styles.meaning, { color: revealed ? ink2 : mute }]}>
              {revealed ? say(word.meaning, word.contentLocale) : t('radio.tapReviewMeaning')}
            </Text>
          </RadioPressable>
        </View>
      </PanelCard>
      <View style={styles.buttons}>
        <SheetButton label={t('radio.notYet')} disabled={busy} onPress={() => rate(0)} />
        <SheetButton label={t('radio.remember')} prominent disabled={busy} onPress={() => rate(2)} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  done: { alignItems: 'center', gap: 10, padding: 32 },
  card: { alignItems: 'center', padding: 20, gap: 6 },
  term: { fontSize: 32, lineHeight: 44 },
  reading: { fontSize: 14, lineHeight: 20 },
  reveal: {
    alignSelf: 'stretch',
    minHeight: 48,
    marginTop: 8,
    borderRadius: 14,
    padding: 12,
    alignItems: 'center',
    justifyContent: 'center',
  },
  meaning: { fontSize: 16, lineHeight: 24, textAlign: 'center' },
  buttons: { flexDirection: 'row', gap: 10 },
});
