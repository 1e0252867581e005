import { StyleSheet, View } from 'react-native';
import type { ThaiPilotAudio } from '../../../courses/thaiPilot/pilot';
import { useUiLocale } from '../../../i18n/uiLocale';
import { type Icon, Repeat2, Volume2 } from '../../../ui/icons';
import { tint } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { playableAudio } from './playableAudio';
import type { PilotPlayback } from './usePilotPlayback';

interface Props {
  audio?: ThaiPilotAudio;
  /** The line that it has to say. */
  exactText?: string;
  onPlay: PilotPlayback['play'];
}

/** Plays a recording once, or over and over. What nobody has recorded yet is spoken once. */
export function AudioButton({ audio, exactText, onPlay }: Props) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const button = (Mark: Icon, text: string, label: string, onPress: () => void) => (
    <Tap
      label={label}
      room={4}
      onPress={onPress}
      style={[styles.button, { backgroundColor: tint(colors.accent, '1f') }]}
    >
      <Mark size={16} strokeWidth={2.3} color={colors.accentInk} />
      <Text style={[styles.label, { color: colors.accentInk }]}>{text}</Text>
    </Tap>
  );
  const line = exactText ?? audio?.text;
  if (!playableAudio(audio, exactText)) {
    return line ? (
      <View style={styles.row}>
        {button(Volume2, t('common.playAudio'), t('adv.playNamed', { text: line }), () =>
          onPlay(audio, exactText),
        )}
      </View>
    ) : (
      <Text style={[styles.none, { color: colors.ink3 }]}>{t('thaiPilot.noRecording')}</Text>
    );
  }
  const play = (looping: boolean) => () => onPlay(audio, exactText, looping);
  return (
    <View style={styles.row}>
      {button(Volume2, t('thaiPilot.play'), t('thaiPilot.playA11y'), play(false))}
      {button(Repeat2, t('thaiPilot.repeat'), t('thaiPilot.repeatA11y'), play(true))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 38,
    paddingHorizontal: 14,
    borderRadius: 19,
  },
  label: { fontSize: 13, fontWeight: '700' },
  none: { fontSize: 12, lineHeight: 17 },
});
