import { type ReactNode, type RefObject, useState } from 'react';
import { StyleSheet, TextInput, type TextInputProps, View } from 'react-native';
import { fontStack } from '../../platform/fonts';
import type { Icon } from '../../ui/icons';
import { coloredShadow } from '../../ui/styleHelpers';
import { authToken } from './authMetrics';
import { withAlpha } from './authPalette';
import { useAuthTheme } from './useAuthTheme';

type Passed =
  | 'value'
  | 'onChangeText'
  | 'placeholder'
  | 'secureTextEntry'
  | 'keyboardType'
  | 'autoCapitalize'
  | 'autoComplete'
  | 'returnKeyType'
  | 'onSubmitEditing'
  | 'autoFocus'
  | 'maxLength';

export interface AuthFieldProps extends Pick<TextInputProps, Passed> {
  /** Read aloud, not shown. */
  label: string;
  icon?: Icon;
  /** Stands in place of the icon. */
  leading?: ReactNode;
  trailing?: ReactNode;
  variant?: 'text' | 'phone';
  inputRef?: RefObject<TextInput | null>;
}

/** The pill-shaped line of input. */
export function AuthField(props: AuthFieldProps) {
  const { label, icon: FieldIcon, leading, trailing, variant = 'text', inputRef, ...input } = props;
  const { colors, surface, fonts, isDark } = useAuthTheme();
  const [focused, setFocused] = useState(false);
  const border = focused
    ? {
        borderWidth: 1.3,
        borderColor: withAlpha(colors.accent, 0.55),
        boxShadow: coloredShadow(colors.accent, isDark ? 0.28 : 0.14, 4, 20),
      }
    : { borderWidth: 0.6, borderColor: surface.fieldBorder };
  return (
    <View style={[styles.field, { backgroundColor: surface.fieldFill }, border]}>
      {leading ??
        (FieldIcon && (
          <View style={styles.icon}>
            <FieldIcon size={16} strokeWidth={2} color={focused ? colors.accentInk : surface.inkFaint} />
          </View>
        ))}
      <TextInput
        autoCapitalize="none"
        {...input}
        ref={inputRef}
        aria-label={label}
        autoCorrect={false}
        allowFontScaling={false}
        placeholderTextColor={isDark ? 'rgba(235,235,245,0.3)' : 'rgba(60,60,67,0.3)'}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        style={[
          styles.input,
          { color: colors.ink, fontFamily: fontStack(fonts.latinBold) },
          variant === 'phone' && styles.phone,
        ]}
      />
      {trailing}
    </View>
  );
}

const styles = StyleSheet.create({
  field: {
    height: authToken.controlHeight,
    borderRadius: authToken.controlHeight / 2,
    paddingHorizontal: 15,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
  },
  icon: { width: 18, alignItems: 'center' },
  input: {
    flex: 1,
    minWidth: 0,
    alignSelf: 'stretch',
    paddingVertical: 0,
    fontSize: 15,
    includeFontPadding: false,
    textAlignVertical: 'center',
  },
  phone: { fontSize: 17, letterSpacing: 0.6 },
});
