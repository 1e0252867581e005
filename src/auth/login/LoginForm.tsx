import { StyleSheet, View } from 'react-native';
import { editionName } from '../../i18n/editionName';
import { useUiLocale } from '../../i18n/uiLocale';
import { Lock, MessageCircle, Phone } from '../../ui/icons';
import { useBackKey } from '../../ui/layers/useBackKey';
import type { CarrierFallback } from '../carrier/carrierFallback';
import { useDeparture } from '../departure';
import { useGuestAuthSheet } from '../guest/guestSheet';
import { AuthAgreementRow } from '../kit/AuthAgreementRow';
import { AuthPage } from '../kit/AuthPage';
import { CrossFade } from '../kit/CrossFade';
import { AuthAltMethod } from '../kit/methodButtons';
import { PanelAction } from '../kit/PanelAction';
import { PanelLink } from '../kit/PanelLink';
import { SignInMethods } from '../kit/SignInMethods';
import { useAuthTheme } from '../kit/useAuthTheme';
import { PasswordStack } from './PasswordStack';
import { PhoneSlot } from './PhoneSlot';
import { type LoginFormState, useLoginForm } from './useLoginForm';

interface Props {
  initialMethod?: CarrierFallback['method'];
  initialError?: string | null;
  /** Back to signing in with the number of this phone; absent where that cannot be had. */
  onUseCarrier?: () => void;
}

export function LoginForm({ initialMethod = 'sms', initialError = null, onUseCarrier }: Props) {
  const { t, locale } = useUiLocale();
  const inSheet = useGuestAuthSheet();
  const form = useLoginForm(initialMethod, initialError);
  const departure = useDeparture(form.isGuestLeaving);
  const { isBusy } = form.operation;
  const withPassword = form.mode === 'password';
  const title = inSheet
    ? t('auth.panel.guestTitle')
    : t('auth.panel.loginTitle', { name: editionName(locale) });
  const submit = withPassword ? form.submitPassword : form.submitCode;
  // What the page's own back button does. A sheet has none, and goes.
  useBackKey(() => {
    if (!isBusy) form.switchTo('code');
    return true;
  }, withPassword && !inSheet);

  return (
    <AuthPage
      title={withPassword ? t('auth.login.switchPassword') : title}
      subtitle={t(withPassword ? 'auth.login.hintPassword' : 'auth.panel.carrierFailed')}
      warning={!withPassword}
      back={
        withPassword
          ? { label: t('common.back'), disabled: isBusy, onPress: () => form.switchTo('code') }
          : undefined
      }
      onGuest={() => void form.startGuestBrowsing()}
      departure={departure}
    >
      <CrossFade showing={form.mode}>
        {withPassword ? (
          <PasswordStack credentials={form.credentials} onSubmit={() => void submit()} />
        ) : (
          <PhoneSlot digits={form.phone} onChange={form.setPhone} onSubmit={() => void submit()} />
        )}
      </CrossFade>
      <PanelAction
        operation={form.operation}
        title={t(withPassword ? 'auth.login.submit' : 'auth.login.getCode')}
        isReady={form.canSubmit}
        onPress={() => void submit()}
      />
      <View style={styles.methods}>
        <SignInMethods disabled={isBusy} onApple={form.submitApple} onWeChat={form.submitWeChat}>
          <OtherWay form={form} onUseCarrier={inSheet ? undefined : onUseCarrier} />
        </SignInMethods>
      </View>
      {withPassword && (
        <PanelLink label={t('auth.panel.forgot')} disabled={isBusy} onPress={() => form.switchTo('code')} />
      )}
      <AuthAgreementRow checked={form.agreement.isAgreed} onToggle={form.agreement.toggle} />
    </AuthPage>
  );
}

/** Leads to the form's other way to sign in. */
function OtherWay({ form, onUseCarrier }: { form: LoginFormState; onUseCarrier?: () => void }) {
  const { t } = useUiLocale();
  const { colors } = useAuthTheme();
  const look = { outline: true, tint: colors.ink, disabled: form.operation.isBusy };
  if (form.mode === 'code') {
    const label = t('auth.login.switchPassword');
    return <AuthAltMethod {...look} icon={Lock} label={label} onPress={() => form.switchTo('password')} />;
  }
  if (onUseCarrier) {
    return <AuthAltMethod {...look} icon={Phone} label={t('auth.oneClick')} onPress={onUseCarrier} />;
  }
  const label = t('auth.panel.smsLogin');
  return <AuthAltMethod {...look} icon={MessageCircle} label={label} onPress={() => form.switchTo('code')} />;
}

const styles = StyleSheet.create({
  methods: { marginTop: 12 },
});
