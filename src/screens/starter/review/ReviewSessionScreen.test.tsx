import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import { fireEvent, screen } from '@testing-library/react';
import { test } from 'vitest';
import { GuestLoginContext } from '../../../auth/guestLogin';
import { fakeServer, refusal } from '../../../core/endpoints/fakeServer';
import { useLearner } from '../../../core/learner';
import { queryClient } from '../../../core/queries/queryClient';
import { qk } from '../../../core/queries/queryKeys';
import { renderWithLayers } from '../../../ui/layers/renderWithLayers';
import { ReviewSessionScreen } from './ReviewSessionScreen';

const navigation = { isFocused: () => true, addListener: () => () => {} };
const items = (dueNow: boolean) => ['letter:ㅏ', 'letter:ㅓ'].map((itemKey) => ({ itemKey, dueNow }));

test('what an old answer says is not taken for today: without a connection the page offers to ask again', async () => {
  useLearner.setState({ status: 'authenticated', user: { id: '7' } });
  queryClient.setQueryData(qk.starterReview('7', 'kr'), { items: items(false) }, { updatedAt: 1 });
  let isOffline = true;
  fakeServer(() => {
    if (isOffline) throw refusal(503);
    return { items: items(true) };
  });
  renderWithLayers(
    <QueryClientProvider client={queryClient}>
      <NavigationContext value={navigation as never}>
        <NavigationRouteContext value={{ key: 'a', name: 'b', params: { lang: 'kr' } }}>
          <GuestLoginContext value={{ presentGuestLogin() {} } as never}>
            <ReviewSessionScreen />
          </GuestLoginContext>
        </NavigationRouteContext>
      </NavigationContext>
    </QueryClientProvider>,
  );
  const retry = await screen.findByRole('button', { name: '重试' });
  isOffline = false;
  fireEvent.click(retry);
  await screen.findByText('1/2');
});
