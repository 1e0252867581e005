import { useEffect, useState } from 'react';
import { authApi } from '../../core/endpoints/authApi';
import { readableMessage } from '../../core/records/envelope';
import { type Translate, useUiLocale } from '../../i18n/uiLocale';

const PAUSE_MS = 600;

interface IdentifierCheck {
  status: 'idle' | 'checking' | 'taken' | 'available' | 'error';
  text: string;
}

const IDLE: IdentifierCheck = { status: 'idle', text: '' };

export const isEmail = (text: string): boolean => /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(text);

async function ask(identifier: string, t: Translate): Promise<IdentifierCheck> {
  try {
    const reply = await authApi.checkIdentifier({ identifier });
    const { code, data } = reply;
    if (code !== 200)
      return { status: 'error', text: readableMessage(reply) || t('auth.register.checkFail') };
    if (data?.exists) return { status: 'taken', text: data.message || t('auth.register.taken') };
    return { status: 'available', text: t('auth.register.available') };
  } catch {
    return { status: 'error', text: t('auth.register.checkRetry') };
  }
}

/** Whether an address is still free, asked when the learner stops typing. Only the answer for the last one counts. */
export function useIdentifierCheck(identifier: string): IdentifierCheck {
  const { t, locale } = useUiLocale();
  const [answer, setAnswer] = useState({ subject: '', check: IDLE });
  const subject = isEmail(identifier) ? `${locale} ${identifier}` : '';

  // biome-ignore lint/correctness/useExhaustiveDependencies: the subject names address and language
  useEffect(() => {
    if (!subject) return;
    let isLatest = true;
    const timer = setTimeout(async () => {
      const check = await ask(identifier, t);
      if (isLatest) setAnswer({ subject, check });
    }, PAUSE_MS);
    return () => {
      isLatest = false;
      clearTimeout(timer);
    };
  }, [subject]);

  if (!subject) return IDLE;
  return answer.subject === subject
    ? answer.check
    : { status: 'checking', text: t('auth.register.checking') };
}
