import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { agreePrivacyNetworkConsent } from '../../core/consent';
import { fakeServer } from '../../core/endpoints/fakeServer';
import { GuestAuthFlow, useAuthFlowNavigation } from '../guest/authFlow';
import { renderSignIn } from '../renderSignIn';
import { LoginScreen } from './LoginScreen';

vi.mock('../../platform/signInKits', () => ({
  weChatKit: () => ({ configured: true }),
  appleKit: () => null,
  oneClickKit: () => ({ configured: true, cancel() {} }),
  onOneClickPresented: () => () => {},
}));

let popTo: ReturnType<typeof useAuthFlowNavigation>['popTo'];
function Page() {
  popTo = useAuthFlowNavigation().popTo;
  return <LoginScreen />;
}

test('the way chosen on the carrier’s page counts, not the password that was asked for before', async () => {
  agreePrivacyNetworkConsent();
  fakeServer(() => ({ enabled: true }));
  const exits = ['ONE_CLICK_SWITCH', 'ONE_CLICK_WECHAT'];
  const loginWithOneClick = () => Promise.reject({ code: exits.shift() });
  const { loginWithWeChat } = renderSignIn(<GuestAuthFlow>{() => <Page />}</GuestAuthFlow>, {
    loginWithOneClick,
  });
  await screen.findByLabelText('手机号');
  act(() => popTo('Login', { method: 'password', agreed: true, nonce: 1 }));
  fireEvent.click(await screen.findByRole('button', { name: '本机号码一键登录' }));
  await screen.findByLabelText('手机号');
  await waitFor(() => expect(loginWithWeChat).toHaveBeenCalledOnce());
});
