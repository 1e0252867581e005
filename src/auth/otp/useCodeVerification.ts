import { useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { openKeyboard } from '../../platform/keyboardFrame';
import { useAuthFlowRoute } from '../guest/authFlow';
import { useAuth } from '../useAuth';
import type { Operation } from '../useOperation';
import { CODE_LENGTH, codeDigits } from './codeDigits';
import { useCountdown } from './useCountdown';

export const RESEND_SECONDS = 60;

/** The code that a phone has been sent, for signing in or for tying that phone to a WeChat sign-in. */
export function useCodeVerification({ run, clearMessage }: Operation) {
  const { smsLogin, sendSMSLoginCode, verifyWeChatPhone, sendWeChatPhoneCode } = useAuth();
  const route = useAuthFlowRoute();
  const { phone = '', wechatFlowToken: flow } = (route.name === 'OTP' && route.params) || {};
  const input = useRef<TextInput>(null);
  const [code, setCode] = useState('');
  const { seconds, start } = useCountdown(RESEND_SECONDS);

  async function onVerify(digits: string): Promise<void> {
    if (digits.length !== CODE_LENGTH) return;
    const ask = () => (flow ? verifyWeChatPhone(flow, phone, digits) : smsLogin(phone, digits));
    const tryAgain = () => {
      setCode('');
      openKeyboard(input.current);
    };
    await run(ask, { failure: 'auth.otp.verifyFail', onFailure: tryAgain });
  }

  return {
    phone,
    code,
    input,
    seconds,
    isForWeChat: flow !== undefined,
    onVerify,

    type(text: string): void {
      const digits = codeDigits(text);
      setCode(digits);
      if (digits !== '') clearMessage();
      if (digits.length === CODE_LENGTH) void onVerify(digits);
    },

    async resend(): Promise<void> {
      if (seconds > 0) return;
      const ask = () => (flow ? sendWeChatPhoneCode(flow, phone) : sendSMSLoginCode(phone));
      if (await run(ask, { failure: 'auth.login.codeSendFail' })) start(RESEND_SECONDS);
    },
  };
}

export type CodeVerification = ReturnType<typeof useCodeVerification>;
