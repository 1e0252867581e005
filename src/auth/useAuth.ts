import { createContext, use } from 'react';
import type { AuthStatus, AuthUser } from '../core/learner';
import type { OneClickPageOptions } from './carrier/oneClick';

/** How the learner has just come in; the screens play the matching movement and then forget it. */
export type ArrivalKind = 'signedIn' | 'guest' | null;

interface RegistrationForm {
  identifier: string;
  password: string;
  inviteCode?: string;
}

type WeChatOutcome = { phoneRequired: false } | { phoneRequired: true; flowToken: string };

/** The ways to sign in. Each one that fails rejects with an error whose message is the text to show. */
export interface SignInOperations {
  login(identifier: string, password: string): Promise<void>;
  sendSMSLoginCode(phone: string): Promise<void>;
  smsLogin(phone: string, code: string): Promise<void>;
  loginWithWeChat(): Promise<WeChatOutcome>;
  loginWithApple(): Promise<void>;
  /** `pageOptions` goes to the carrier's own page as it is. */
  loginWithOneClick(consent: boolean, pageOptions: OneClickPageOptions, signal?: AbortSignal): Promise<void>;
  sendWeChatPhoneCode(flowToken: string, phone: string): Promise<void>;
  verifyWeChatPhone(flowToken: string, phone: string, code: string): Promise<void>;
  register(form: RegistrationForm): Promise<void>;
}

export interface SessionOperations {
  /** Never rejects. */
  logout(): Promise<void>;
  /** Reads the account anew, after the learner has changed it. */
  refreshUser(): Promise<void>;
  /** Asks the server again whether the stored session still holds. */
  refreshAccess(): Promise<void>;
  enterGuestBrowsing(): void;
  requestLoginFromGuest(): void;
  consumeArrival(): void;
}

export interface AuthContextValue extends SignInOperations, SessionOperations {
  status: AuthStatus;
  user: AuthUser | null;
  arrivalKind: ArrivalKind;
}

export const AuthContext = createContext<AuthContextValue | null>(null);

export function useAuth(): AuthContextValue {
  const value = use(AuthContext);
  if (!value) throw new Error('useAuth must be used within <AuthProvider>');
  return value;
}
