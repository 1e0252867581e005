import { useState } from 'react';
import { StyleSheet, TextInput, type TextInputProps, View } from 'react-native';
import { fontStack } from '../platform/fonts';
import { Text } from './Text';
import { fonts } from './theme/fonts';
import { radius } from './theme/scales';
import { useAppTheme } from './theme/useAppTheme';

type Passed =
  'value' | 'onChangeText' | 'placeholder' | 'secureTextEntry' | 'keyboardType' | 'autoCapitalize';

export interface FieldProps extends Pick<TextInputProps, Passed> {
  label: string;
}

/** A labelled line of input. */
export function Field({ label, autoCapitalize = 'none', ...input }: FieldProps) {
  const { colors } = useAppTheme();
  const [focused, setFocused] = useState(false);
  return (
    <View style={{ gap: 5 }}>
      <Text style={[styles.label, { color: colors.ink2 }]}>{label}</Text>
      <TextInput
        {...input}
        accessibilityLabel={label}
        autoCapitalize={autoCapitalize}
        autoCorrect={false}
        allowFontScaling={false}
        placeholderTextColor={colors.inkFaint}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        style={[
          styles.input,
          {
            color: colors.ink,
            backgroundColor: focused ? colors.surface : colors.surfaceSoft,
            borderColor: focused ? colors.ink3 : 'transparent',
          },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  label: { fontSize: 12.5, fontWeight: '600' },
  input: {
    height: 44,
    borderWidth: 1,
    borderRadius: radius.input,
    paddingHorizontal: 14,
    fontSize: 15,
    fontFamily: fontStack(fonts.ui),
  },
});
