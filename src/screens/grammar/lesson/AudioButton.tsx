import { StyleSheet } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { speakStarter } from '../../../lessons/speech/speakStarter';
import { Volume2 } from '../../../ui/icons';
import { tint } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

interface Props {
  text: string;
  label?: string;
  /** Called instead of speaking the text. */
  onPress?: () => void;
}

/** Speaks a Korean text. */
export function AudioButton({ text, label, onPress = () => speakStarter(text, 'ko-KR') }: Props) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  return (
    <Tap
      label={t('adv.playNamed', { text })}
      room={4}
      onPress={onPress}
      style={[
        styles.button,
        { backgroundColor: tint(colors.accent, '1f') },
        label !== undefined && styles.wide,
      ]}
    >
      <Volume2 size={17} strokeWidth={2.3} color={colors.accentInk} />
      {label && <Text style={[styles.label, { color: colors.accentInk }]}>{label}</Text>}
    </Tap>
  );
}

const styles = StyleSheet.create({
  button: {
    minWidth: 36,
    height: 36,
    borderRadius: 18,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
  },
  wide: { paddingHorizontal: 14 },
  label: { fontSize: 13, fontWeight: '700' },
});
