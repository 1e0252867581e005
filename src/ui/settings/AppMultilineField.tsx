import { StyleSheet, TextInput, View } from 'react-native';
import { fontStack } from '../../platform/fonts';
import { appSheetListCard } from '../sheet/appSheetListCard';
import { Text } from '../Text';
import { useAppTheme } from '../theme/useAppTheme';

export interface AppMultilineFieldProps {
  label: string;
  value: string;
  onChangeText: (text: string) => void;
  placeholder?: string;
  minHeight?: number;
}

export function AppMultilineField(props: AppMultilineFieldProps) {
  const { label, value, onChangeText, placeholder, minHeight = 64 } = props;
  const { colors, fonts, isDark } = useAppTheme();
  return (
    <View style={[appSheetListCard(isDark), styles.card]}>
      <Text style={[styles.label, { color: colors.ink3 }]}>{label}</Text>
      <TextInput
        multiline
        aria-label={label}
        value={value}
        onChangeText={onChangeText}
        placeholder={placeholder}
        allowFontScaling={false}
        placeholderTextColor={colors.inkFaint}
        style={[
          styles.input,
          { minHeight, color: colors.ink, fontFamily: fontStack(fonts.ui, fonts.content) },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 14, padding: 12, gap: 4 },
  label: { fontSize: 11, fontWeight: '700' },
  input: {
    paddingVertical: 4,
    paddingHorizontal: 0,
    fontSize: 13.5,
    lineHeight: 20,
    textAlignVertical: 'top',
  },
});
