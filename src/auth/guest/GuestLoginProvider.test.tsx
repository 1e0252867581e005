import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { agreePrivacyNetworkConsent } from '../../core/consent';
import { type GuestLoginContextValue, presentGuestAuthSheet, useGuestLogin } from '../guestLogin';
import { renderSignIn } from '../renderSignIn';
import { GuestLoginProvider } from './GuestLoginProvider';
import './GuestLoginPresentation';
import './GuestLoginPromptSheet';
import { guestSheetHeightPercent } from './guestSheet';

let guest: GuestLoginContextValue;
function Screen() {
  guest = useGuestLogin();
  return null;
}

const provider = (
  <GuestLoginProvider>
    <Screen />
  </GuestLoginProvider>
);
const sheet = () => screen.queryByRole('dialog', { name: '登录后继续' });

test('a guest is told why, and then signs in over the screen that asked', async () => {
  agreePrivacyNetworkConsent();
  renderSignIn(provider, { status: 'guest' });
  act(() => guest.presentGuestLoginPrompt({ message: '登录后才能收藏' }));
  await screen.findByText('登录后才能收藏');
  fireEvent.click(screen.getByRole('button', { name: '去登录' }));
  await waitFor(() => expect(sheet()).not.toBeNull());
  await screen.findByLabelText('手机号');
  expect(screen.queryByRole('button', { name: '随便逛逛' })).toBeNull();
  act(() => guest.presentGuestLoginPrompt());
  await waitFor(() => expect(sheet()).toBeNull());
});

test('code outside of screens can open the sheet while there is one', async () => {
  presentGuestAuthSheet();
  renderSignIn(provider, { status: 'guest' });
  expect(sheet()).toBeNull();
  act(presentGuestAuthSheet);
  await waitFor(() => expect(sheet()).not.toBeNull());
});

test.each([
  [844, 47, 93.246],
  [100, 60, 50],
  [0, 24, 100],
])('in a window %i high with an inset of %i the sheet takes %f percent', (height, inset, percent) => {
  expect(guestSheetHeightPercent(height, inset)).toBeCloseTo(percent, 3);
});
