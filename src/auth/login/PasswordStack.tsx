import { type ReactNode, type Ref, useRef } from 'react';
import { StyleSheet, TextInput, type TextInputProps, View } from 'react-native';
import { useUiLocale } from '../../i18n/uiLocale';
import { fontStack } from '../../platform/fonts';
import { type Icon, Lock, User } from '../../ui/icons';
import { tint } from '../../ui/styleHelpers';
import { authToken } from '../kit/authMetrics';
import { EyeToggle } from '../kit/EyeToggle';
import { useAuthTheme } from '../kit/useAuthTheme';
import { slotStyles } from './slotStyles';
import type { LoginFormState } from './useLoginForm';

interface Props {
  credentials: LoginFormState['credentials'];
  onSubmit: () => void;
}

export function PasswordStack({ credentials, onSubmit }: Props) {
  const { t } = useUiLocale();
  const passwordInput = useRef<TextInput>(null);
  const { isPasswordShown } = credentials;
  return (
    <View style={[slotStyles.slot, styles.slot]}>
      <StackField
        icon={User}
        aria-label={t('auth.login.identifier')}
        placeholder={t('auth.login.identifierPlaceholder')}
        value={credentials.identifier}
        onChangeText={credentials.setIdentifier}
        keyboardType="email-address"
        autoComplete="username"
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => passwordInput.current?.focus()}
      />
      <StackField
        ref={passwordInput}
        icon={Lock}
        aria-label={t('auth.login.password')}
        placeholder={t('auth.login.passwordPlaceholder')}
        value={credentials.password}
        onChangeText={credentials.setPassword}
        secureTextEntry={!isPasswordShown}
        autoComplete="current-password"
        returnKeyType="go"
        onSubmitEditing={onSubmit}
        trailing={<EyeToggle size={20} visible={isPasswordShown} onPress={credentials.togglePassword} />}
      />
    </View>
  );
}

interface StackFieldProps extends TextInputProps {
  ref?: Ref<TextInput>;
  icon: Icon;
  trailing?: ReactNode;
}

function StackField({ icon: FieldIcon, trailing, ...input }: StackFieldProps) {
  const { colors, surface, fonts, isDark } = useAuthTheme();
  return (
    <View
      style={[
        styles.field,
        {
          backgroundColor: surface.fieldFill,
          borderColor: isDark ? 'rgba(255,255,255,0.22)' : '#D6D0C3',
          boxShadow: `0px 1px 3px rgba(29,26,21,${isDark ? 0.28 : 0.06})`,
        },
      ]}
    >
      <FieldIcon size={20} color={surface.inkFaint} />
      <TextInput
        {...input}
        autoCapitalize="none"
        autoCorrect={false}
        allowFontScaling={false}
        placeholderTextColor={surface.placeholder}
        cursorColor={surface.link}
        selectionHandleColor={surface.link}
        selectionColor={tint(surface.link, '55')}
        style={[slotStyles.input, { fontSize: 16, fontFamily: fontStack(fonts.uiMedium), color: colors.ink }]}
      />
      {trailing}
    </View>
  );
}

const styles = StyleSheet.create({
  slot: { gap: 8 },
  field: {
    height: authToken.controlHeight,
    borderRadius: 15,
    borderWidth: 1.5,
    paddingHorizontal: 14,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
  },
});
