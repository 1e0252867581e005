import { StyleSheet } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { Settings } from '../../../ui/icons';
import { useSheetColors } from '../../../ui/sheet/sheetPalette';
import { Tap } from '../../../ui/Tap';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

/** Leads to what is practised of the wrong answers. */
export function SettingsButton({ disabled, onPress }: { disabled: boolean; onPress(): void }) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const { nested } = useSheetColors();
  return (
    <Tap
      label={t('study.wrongSettings')}
      disabled={disabled}
      room={5}
      onPress={onPress}
      style={[styles.square, { backgroundColor: nested }, disabled && styles.faint]}
      pressedStyle={styles.faint}
    >
      <Settings color={colors.ink2} size={17} strokeWidth={2.1} />
    </Tap>
  );
}

const styles = StyleSheet.create({
  square: { width: 36, height: 36, borderRadius: 11, alignItems: 'center', justifyContent: 'center' },
  faint: { opacity: 0.55 },
});
