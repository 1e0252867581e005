import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../i18n/uiLocale';
import { useAppleLoginEnabled } from '../apple';
import { isWeChatLoginAvailable } from '../weChat';
import { authToken } from './authMetrics';
import { AuthAppleMethod, AuthWeChatMethod } from './methodButtons';

interface Props {
  disabled?: boolean;
  onApple: () => void;
  onWeChat: () => void;
  /** The ways that every device has. */
  children: ReactNode;
}

/** The round buttons of the other ways in; those of an app show only where it can be reached. */
export function SignInMethods({ disabled, onApple, onWeChat, children }: Props) {
  const { t } = useUiLocale();
  const withApple = useAppleLoginEnabled();
  return (
    <View style={styles.row}>
      {withApple && <AuthAppleMethod label={t('auth.apple')} disabled={disabled} onPress={onApple} />}
      {isWeChatLoginAvailable() && (
        <AuthWeChatMethod label={t('auth.wechat')} disabled={disabled} onPress={onWeChat} />
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: authToken.methodGap },
});
