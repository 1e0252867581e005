import { useEffect, useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { useAuthFlowRoute } from '../guest/authFlow';
import { normalizeChinaMobile } from '../phoneNumber';
import { useAuth } from '../useAuth';
import { useOperation } from '../useOperation';
import { CODE_LENGTH, codeDigits } from './codeDigits';
import { RESEND_SECONDS } from './useCodeVerification';
import { useCountdown } from './useCountdown';

/** The number that a WeChat sign-in is to be tied to, and the code that proves it. */
export function useWeChatPhone() {
  const { sendWeChatPhoneCode, verifyWeChatPhone } = useAuth();
  const route = useAuthFlowRoute();
  const flowToken = (route.name === 'WeChatPhone' && route.params?.flowToken) || '';
  const operation = useOperation();
  const codeInput = useRef<TextInput>(null);
  const { seconds, start } = useCountdown(0);
  const [digits, setDigits] = useState('');
  const [code, setCode] = useState('');
  const [wasSent, setSent] = useState(false);
  const [task, setTask] = useState<'send' | 'verify'>('send');
  const phone = normalizeChinaMobile(digits);
  const isVerifying = operation.isBusy && task === 'verify';

  useEffect(() => {
    if (!isVerifying) return;
    // While a code is checked its field is read-only, and on a phone that takes the focus away.
    return () => codeInput.current?.focus();
  }, [isVerifying]);

  return {
    digits,
    code,
    codeInput,
    seconds,
    wasSent,
    error: operation.message,
    isBusy: operation.isBusy,
    isVerifying,
    canSend: phone !== null && seconds === 0 && !operation.isBusy,
    canVerify: phone !== null && code.length === CODE_LENGTH,

    typePhone(typed: string): void {
      setDigits(typed);
      operation.clearMessage();
    },
    typeCode(text: string): void {
      setCode(codeDigits(text));
      operation.clearMessage();
    },

    async send(): Promise<void> {
      if (!phone || seconds > 0 || operation.isBusy) return;
      setTask('send');
      const ask = () => sendWeChatPhoneCode(flowToken, phone);
      if (!(await operation.run(ask, { failure: 'auth.login.codeSendFail' }))) return;
      setSent(true);
      start(RESEND_SECONDS);
      setCode('');
      codeInput.current?.focus();
    },

    async verify(): Promise<void> {
      if (!phone || code.length !== CODE_LENGTH || operation.isBusy) return;
      setTask('verify');
      const ask = () => verifyWeChatPhone(flowToken, phone, code);
      await operation.run(ask, { failure: 'auth.otp.verifyFail', onFailure: () => setCode('') });
    },
  };
}

export type WeChatPhoneState = ReturnType<typeof useWeChatPhone>;
