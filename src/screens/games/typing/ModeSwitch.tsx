import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import type { TypingAnswerOptions, TypingInputMode } from './typingAnswers';

const MODES = [
  ['script', 'game.typingScript'],
  ['romanization', 'game.typingRomanization'],
] as const;

interface Props {
  options: TypingAnswerOptions;
  disabled: boolean;
  onChoose(mode: TypingInputMode): void;
}

export function ModeSwitch({ options, disabled, onChoose }: Props) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  return (
    <View role="radiogroup" style={[styles.track, { backgroundColor: colors.line2 }]}>
      {MODES.map(([mode, label]) => {
        const isOn = mode === options.mode;
        const isOff = disabled || (mode === 'romanization' && !options.hasRomanization);
        return (
          <Tap
            key={mode}
            role="radio"
            label={t(label)}
            on={isOn}
            disabled={isOff}
            room={{ top: 6, bottom: 6 }}
            onPress={() => onChoose(mode)}
            style={[styles.option, isOn && { backgroundColor: colors.paper }, isOff && !isOn && styles.off]}
          >
            <Text style={[styles.label, { color: isOn ? colors.ink : colors.ink3 }]}>{t(label)}</Text>
          </Tap>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  track: { flexDirection: 'row', alignSelf: 'center', borderRadius: 12, padding: 3, gap: 2 },
  option: { minWidth: 96, height: 32, borderRadius: 9, alignItems: 'center', justifyContent: 'center' },
  off: { opacity: 0.45 },
  label: { fontSize: 13, fontWeight: '700' },
});
