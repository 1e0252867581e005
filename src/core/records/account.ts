/** What every way of signing in answers with. */
export interface LoginResult {
  token?: string;
  refreshToken?: string;
  /** Signing in with WeChat may first ask for a phone number; then there are no tokens yet. */
  status?: 'authenticated' | 'phone_required';
  phoneRequired?: boolean;
  flowToken?: string;
}

/** The guides that the learner has finished, by key. */
export type GuideStatus = Record<string, true>;

export interface ContentVariant {
  languageCode?: string;
  script: string;
  dialect: string;
}

export interface UserPreference {
  contentVariants?: Record<string, ContentVariant>;
}
