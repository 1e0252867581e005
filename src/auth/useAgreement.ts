import { useState } from 'react';
import { useUiLocale } from '../i18n/uiLocale';
import { appAlert } from '../ui/alerts';

/** The tick under a sign-in panel. */
export function useAgreement(initially: boolean) {
  const { t } = useUiLocale();
  const [isAgreed, setAgreed] = useState(initially);

  /** Answers whether the learner may go on, and otherwise says what is missing. */
  function requireAgreement(): boolean {
    if (!isAgreed) appAlert(t('auth.login.agreeRequiredTitle'), t('auth.login.agreeRequiredBody'));
    return isAgreed;
  }
  return { isAgreed, requireAgreement, agree: () => setAgreed(true), toggle: () => setAgreed(!isAgreed) };
}

/** @public */
export type Agreement = ReturnType<typeof useAgreement>;
