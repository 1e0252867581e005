import { useState } from 'react';
import { useAuth } from '../useAuth';
import { useOperation } from '../useOperation';
import { MIN_PASSWORD } from './passwordStrength';
import { isEmail, useIdentifierCheck } from './useIdentifierCheck';

export function useRegisterForm() {
  const { register } = useAuth();
  const operation = useOperation();
  const [values, setValues] = useState({ email: '', password: '', confirmation: '', inviteCode: '' });
  const [isAgreed, setAgreed] = useState(false);
  const { email, password, confirmation, inviteCode } = values;

  const identifier = email.trim();
  const check = useIdentifierCheck(identifier);
  const isTooShort = password !== '' && password.length < MIN_PASSWORD;
  const isMismatch = confirmation !== '' && confirmation !== password;
  const isComplete = password !== '' && confirmation !== '' && check.status === 'available';
  const canSubmit = isComplete && isAgreed && !isTooShort && !isMismatch && !operation.isBusy;

  return {
    values,
    change: (name: keyof typeof values) => (text: string) => {
      // A password manager fills several fields in the same instant.
      setValues((last) => ({ ...last, [name]: text }));
      operation.clearMessage();
    },
    isAgreed,
    toggleAgreed: () => setAgreed(!isAgreed),
    check,
    isEmailInvalid: identifier !== '' && !isEmail(identifier),
    isTooShort,
    isMismatch,
    canSubmit,
    isBusy: operation.isBusy,
    error: operation.message,

    async submit(): Promise<void> {
      if (!canSubmit) return;
      const invitation = inviteCode.trim();
      const form = { identifier, password, ...(invitation && { inviteCode: invitation }) };
      await operation.run(() => register(form), { failure: 'auth.register.fail' });
    },
  };
}

export type RegisterFormState = ReturnType<typeof useRegisterForm>;
