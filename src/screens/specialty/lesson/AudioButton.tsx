import { StyleSheet } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { Volume2 } from '../../../ui/icons';
import { tint } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import type { Accent } from './SpecialtyRunner';

interface Props {
  text: string;
  label?: string;
  accent: Accent;
  onPress(text: string): void;
}

export function AudioButton({ text, label, accent, onPress }: Props) {
  const { t } = useUiLocale();
  return (
    <Tap
      label={t('academy.specialty.playText', { text })}
      room={4}
      onPress={() => onPress(text)}
      style={[
        styles.button,
        { backgroundColor: tint(accent.fill, '1f') },
        label !== undefined && styles.wide,
      ]}
    >
      <Volume2 size={17} strokeWidth={2.3} color={accent.ink} />
      {label && <Text style={[styles.label, { color: accent.ink }]}>{label}</Text>}
    </Tap>
  );
}

const styles = StyleSheet.create({
  button: {
    minWidth: 36,
    minHeight: 36,
    borderRadius: 18,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
  },
  wide: { paddingHorizontal: 14, alignSelf: 'flex-start' },
  label: { fontSize: 13, fontWeight: '700' },
});
