import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard } from 'react-native';
import { hasPrivacyNetworkConsent } from '../../core/consent';
import { haptics } from '../../core/device/haptics';
import { useUiLocale } from '../../i18n/uiLocale';
import { isAppActive, onAppActiveChange } from '../../platform/appState';
import { appAlert } from '../../ui/alerts';
import { useReducedMotion } from '../../ui/motion';
import { waitAuthArrivalHold } from '../arrival';
import type { CarrierFallback } from '../carrier/carrierFallback';
import { useAuthFlowNavigation, useAuthFlowRoute } from '../guest/authFlow';
import { normalizeChinaMobile } from '../phoneNumber';
import { useAgreement } from '../useAgreement';
import { useAuth } from '../useAuth';
import { useKitSignIn } from '../useKitSignIn';
import { useOperation } from '../useOperation';

type LoginMode = 'code' | 'password';

/** The wish for the password form that another sign-in page sends along. */
function usePasswordRequest() {
  const route = useAuthFlowRoute();
  const params = route.name === 'Login' ? route.params : undefined;
  return { isOnForm: route.name === 'Login', request: params?.method === 'password' ? params : undefined };
}

/** Starts what the learner has chosen on the carrier's page, as soon as the app is in front again. */
function useAutomaticStart(isWanted: boolean, start: () => void): void {
  const [isPending, setPending] = useState(isWanted);
  const begin = useEffectEvent(() => {
    setPending(false);
    start();
  });
  useEffect(() => {
    if (!isPending) return;
    if (isAppActive()) return begin();
    return onAppActiveChange((isActive) => isActive && begin());
  }, [isPending]);
}

export function useLoginForm(initialMethod: CarrierFallback['method'], initialError: string | null) {
  const { t } = useUiLocale();
  const { login, sendSMSLoginCode, enterGuestBrowsing } = useAuth();
  const { navigate } = useAuthFlowNavigation();
  const reduced = useReducedMotion();
  const operation = useOperation(initialError);
  const { isBusy, run, clearMessage } = operation;
  const kits = useKitSignIn(operation);

  const { isOnForm, request } = usePasswordRequest();
  const agreement = useAgreement(request?.agreed === true);
  const [mode, setMode] = useState<LoginMode>(request || initialMethod === 'password' ? 'password' : 'code');
  const [phone, setPhone] = useState('');
  const [identifier, setIdentifier] = useState('');
  const [password, setPassword] = useState('');
  const [isPasswordShown, setPasswordShown] = useState(false);
  const [isGuestLeaving, setGuestLeaving] = useState(false);

  function show(next: LoginMode): void {
    setMode(next);
    clearMessage();
    setPasswordShown(false);
  }

  const [answered, setAnswered] = useState(request?.nonce);
  if (request && request.nonce !== answered) {
    setAnswered(request.nonce);
    show('password');
    if (request.agreed) agreement.agree();
  }

  // Not when the form opens under another sheet or for a password: nobody asked for it then.
  const isAppWanted = isOnForm && !request && (initialMethod === 'wechat' || initialMethod === 'apple');
  useAutomaticStart(isAppWanted, () => {
    if (!hasPrivacyNetworkConsent() && !agreement.requireAgreement()) return;
    void (initialMethod === 'wechat' ? kits.submitWeChat() : kits.submitApple());
  });

  /** Typing takes the last failure off the screen. */
  const typed = (take: (text: string) => void) => (text: string) => {
    take(text);
    clearMessage();
  };

  return {
    mode,
    operation,
    agreement,
    isGuestLeaving,
    phone,
    setPhone: typed(setPhone),
    credentials: {
      identifier,
      setIdentifier: typed(setIdentifier),
      password,
      setPassword: typed(setPassword),
      isPasswordShown,
      togglePassword: () => setPasswordShown(!isPasswordShown),
    },
    canSubmit:
      mode === 'code'
        ? normalizeChinaMobile(phone) !== null
        : identifier.trim() !== '' && password !== '' && agreement.isAgreed,

    switchTo(next: LoginMode) {
      if (next === 'password' && !agreement.requireAgreement()) return;
      Keyboard.dismiss();
      show(next);
    },

    async submitCode() {
      const number = normalizeChinaMobile(phone);
      if (!number) return appAlert(t('auth.login.phoneInvalidTitle'), t('auth.login.phoneInvalidBody'));
      if (!agreement.requireAgreement()) return;
      const send = async () => {
        await sendSMSLoginCode(number);
        navigate('OTP', { phone: number });
      };
      await run(send, { failure: 'auth.login.codeSendFail' });
    },

    async submitPassword() {
      if (identifier.trim() === '' || password === '' || isBusy || !agreement.requireAgreement()) return;
      await run(() => login(identifier.trim(), password), { failure: 'auth.login.fail' });
    },

    submitWeChat: () => agreement.requireAgreement() && void kits.submitWeChat(),
    submitApple: () => agreement.requireAgreement() && void kits.submitApple(),

    async startGuestBrowsing() {
      if (isGuestLeaving || isBusy) return;
      if (!reduced) {
        setGuestLeaving(true);
        haptics.success();
        await waitAuthArrivalHold('guest');
      }
      enterGuestBrowsing();
    },
  };
}

export type LoginFormState = ReturnType<typeof useLoginForm>;
