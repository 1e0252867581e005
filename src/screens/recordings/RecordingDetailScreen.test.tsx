import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, test } from 'vitest';
import { GuestLoginContext } from '../../auth/guestLogin';
import { fakeServer, refusal } from '../../core/endpoints/fakeServer';
import { useLearner } from '../../core/learner';
import { renderWithLayers } from '../../ui/layers/renderWithLayers';
import { RecordingDetailScreen } from './RecordingDetailScreen';

const Stack = createNativeStackNavigator();

test('tells why a take could not be starred, also after one that could not be played', async () => {
  fakeServer(({ path }) => {
    if (path.endsWith('/star')) throw refusal(404);
    return { recordings: [{ id: 'a', audioUrl: 'nowhere', createdAt: '2026-03-10T08:00:00Z' }] };
  });
  useLearner.setState({ status: 'authenticated', user: { id: '7' } });
  const word = { wordId: 'w', word: 'hi', reading: '', meaning: '' };
  renderWithLayers(
    <GuestLoginContext value={{ presentGuestLogin() {}, presentGuestLoginPrompt() {} }}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="RecordingDetail" component={RecordingDetailScreen} initialParams={{ word }} />
        </Stack.Navigator>
      </NavigationContainer>
    </GuestLoginContext>,
  );
  await userEvent.click(await screen.findByRole('button', { name: /^播放录音/ }));
  await screen.findByText('播放失败，请重试');
  await userEvent.click(screen.getByRole('button', { name: '收藏录音' }));
  await screen.findByText('录音不存在，请刷新后重试');
  expect(screen.queryByText('播放失败，请重试')).toBeNull();
});
