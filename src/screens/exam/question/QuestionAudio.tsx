import { StyleSheet, View } from 'react-native';
import { resolveAudioUrl } from '../../../core/sound/audio';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademyText } from '../../../ui/AcademyText';
import { appAlert } from '../../../ui/alerts';
import { Play } from '../../../ui/icons';
import { Tap } from '../../../ui/Tap';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { GradCircle } from '../kit/GradCircle';
import { silenceNote, useRecording } from './useRecording';

const BARS = [9, 16, 22, 12, 19, 8, 15, 21, 11, 17, 9, 14, 20, 10, 16];

/** A recording, with its button. */
export function QuestionAudio({ src, label }: { src?: string; label?: string }) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const start = useRecording();
  if (!resolveAudioUrl(src)) return null;
  const name = label ?? t('exam.audio');
  async function play(): Promise<void> {
    if (!(await start(src))) appAlert(t('exam.cantPlay'), t(silenceNote('exam.audioError')));
  }
  return (
    <Tap label={t('exam.playLabeled', { label: name })} onPress={() => void play()} style={styles.row}>
      <GradCircle size={42}>
        <Play size={17} color={colors.onAccent} fill={colors.onAccent} />
      </GradCircle>
      <View aria-hidden style={styles.wave}>
        {BARS.map((height, i) => (
          <View
            // biome-ignore lint/suspicious/noArrayIndexKey: a bar has no identity beyond its place
            key={i}
            style={[styles.bar, { height, backgroundColor: i < 5 ? colors.accentInk : colors.inkFaint }]}
          />
        ))}
      </View>
      <AcademyText numberOfLines={1} style={[styles.label, { color: colors.ink2 }]}>
        {name}
      </AcademyText>
    </Tap>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 11 },
  wave: { flexDirection: 'row', alignItems: 'center', gap: 3 },
  bar: { width: 2.5, borderRadius: 2 },
  label: { flex: 1, fontSize: 12.5, fontWeight: '600' },
});
