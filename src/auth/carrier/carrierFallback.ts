/** How the learner goes on when the carrier's one-tap sign-in does not do it. */
export interface CarrierFallback {
  method: 'sms' | 'password' | 'wechat' | 'apple';
  /** Shown at once by the form that takes over. */
  error?: string | null;
}
