import { render } from '@testing-library/react';
import type { ReactNode } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { vi } from 'vitest';
import { UiLocaleProvider } from '../i18n/uiLocale';
import { AppDialogHost } from '../ui/AppDialogHost';
import { LayerHost } from '../ui/layers/LayerHost';
import { ThemeProvider } from '../ui/theme/ThemeProvider';
import { AuthContext, type AuthContextValue } from './useAuth';

const METRICS = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};

/** For tests: a part of the sign-in screens with a session whose operations only note that they were called. */
export function renderSignIn(screen: ReactNode, session: Partial<AuthContextValue> = {}) {
  const done = () => vi.fn(async () => {});
  const auth = {
    status: 'unauthenticated',
    user: null,
    arrivalKind: null,
    login: done(),
    sendSMSLoginCode: done(),
    smsLogin: done(),
    loginWithWeChat: vi.fn(async () => ({ phoneRequired: false }) as const),
    loginWithApple: done(),
    loginWithOneClick: done(),
    sendWeChatPhoneCode: done(),
    verifyWeChatPhone: done(),
    register: done(),
    logout: done(),
    refreshUser: done(),
    refreshAccess: done(),
    enterGuestBrowsing: vi.fn(),
    requestLoginFromGuest: vi.fn(),
    consumeArrival: vi.fn(),
    ...session,
  } satisfies AuthContextValue;
  render(
    <SafeAreaProvider initialMetrics={METRICS}>
      <UiLocaleProvider>
        <ThemeProvider>
          <AuthContext value={auth}>
            <LayerHost>
              {screen}
              <AppDialogHost />
            </LayerHost>
          </AuthContext>
        </ThemeProvider>
      </UiLocaleProvider>
    </SafeAreaProvider>,
  );
  return auth;
}
