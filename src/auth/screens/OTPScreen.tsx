import { Keyboard, StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../i18n/uiLocale';
import { Lock } from '../../ui/icons';
import { useDeparture } from '../departure';
import { useAuthFlowNavigation } from '../guest/authFlow';
import { AuthAgreementRow } from '../kit/AuthAgreementRow';
import { AuthPage } from '../kit/AuthPage';
import { AuthAltMethod } from '../kit/methodButtons';
import { PanelAction } from '../kit/PanelAction';
import { PanelLink } from '../kit/PanelLink';
import { SignInMethods } from '../kit/SignInMethods';
import { useAuthTheme } from '../kit/useAuthTheme';
import { CodeCard } from '../otp/CodeCard';
import { CODE_LENGTH } from '../otp/codeDigits';
import { useCodeVerification } from '../otp/useCodeVerification';
import { useAgreement } from '../useAgreement';
import { useAuth } from '../useAuth';
import { useKitSignIn } from '../useKitSignIn';
import { useOperation } from '../useOperation';

/** Takes the code that has just been sent to a phone. */
export function OTPScreen() {
  const { t } = useUiLocale();
  const { colors } = useAuthTheme();
  const { enterGuestBrowsing } = useAuth();
  const { goBack, popTo } = useAuthFlowNavigation();
  const operation = useOperation();
  const { isBusy } = operation;
  const kits = useKitSignIn(operation);
  const agreement = useAgreement(true);
  const otp = useCodeVerification(operation);

  function openPassword(): void {
    if (!agreement.requireAgreement()) return;
    Keyboard.dismiss();
    popTo('Login', { method: 'password', agreed: true, nonce: Date.now() });
  }

  return (
    <AuthPage
      title={t('auth.otp.title')}
      subtitle={t('auth.panel.otpWindow')}
      back={{ label: t('auth.otp.changeNumber'), disabled: isBusy, onPress: goBack }}
      onGuest={enterGuestBrowsing}
      departure={useDeparture()}
    >
      <CodeCard {...otp} isBusy={isBusy} />
      <PanelAction
        operation={operation}
        title={t('auth.otp.verify')}
        loadingTitle={t('auth.otp.verifying')}
        isReady={otp.code.length === CODE_LENGTH}
        onPress={() => void otp.onVerify(otp.code)}
      />
      <View style={styles.methods}>
        {!otp.isForWeChat && (
          <SignInMethods
            disabled={isBusy}
            onApple={() => agreement.requireAgreement() && void kits.submitApple()}
            onWeChat={() => agreement.requireAgreement() && void kits.submitWeChat()}
          >
            <AuthAltMethod
              outline
              icon={Lock}
              tint={colors.ink}
              label={t('auth.login.switchPassword')}
              disabled={isBusy}
              onPress={openPassword}
            />
          </SignInMethods>
        )}
        <PanelLink label={t('auth.otp.changeNumber')} disabled={isBusy} onPress={goBack} />
      </View>
      <AuthAgreementRow checked={agreement.isAgreed} onToggle={agreement.toggle} />
    </AuthPage>
  );
}

const styles = StyleSheet.create({
  methods: { marginTop: 12 },
});
