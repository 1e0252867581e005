import { Pressable, StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { Settings } from '../../../ui/icons';
import { useSheetColors } from '../../../ui/sheet/sheetPalette';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

/** Leads to what is practised of the wrong answers. */
export function SettingsButton({ disabled, onPress }: { disabled: boolean; onPress(): void }) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const { nested } = useSheetColors();
  return (
    <Pressable
      role="button"
      aria-label={t('study.wrongSettings')}
      disabled={disabled}
      hitSlop={5}
      onPress={onPress}
    >
      {({ pressed }) => (
        <View
          style={[styles.square, { backgroundColor: nested }, (pressed || disabled) && { opacity: 0.55 }]}
        >
          <Settings color={colors.ink2} size={17} strokeWidth={2.1} />
        </View>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  square: { width: 36, height: 36, borderRadius: 11, alignItems: 'center', justifyContent: 'center' },
});
