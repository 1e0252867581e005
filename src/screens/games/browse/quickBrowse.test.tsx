import { NavigationContainer } from '@react-navigation/native';
import { screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, test } from 'vitest';
import { GuestLoginContext } from '../../../auth/guestLogin';
import { fakeServer } from '../../../core/endpoints/fakeServer';
import { useLearner } from '../../../core/learner';
import { queryClient } from '../../../core/queries/queryClient';
import { studyMasteredWordIDs } from '../../../learning/settings/studyPreferences';
import { AppDialogHost } from '../../../ui/AppDialogHost';
import { renderWithLayers } from '../../../ui/layers/renderWithLayers';
import { QuickBrowseScreen } from './QuickBrowseScreen';

test('the only word of the last page takes the page with it, and leaves study', async () => {
  const known = new Set<string>();
  const all = Array.from({ length: 51 }, (_, i) => ({ id: `${i}`, word: `w${i}`, status: 'new' }));
  fakeServer(({ path, body }) => {
    if (path.endsWith('/active-book/get')) return { bookId: 'book', bookInfo: { name: '我的词书' } };
    if (path.endsWith('/mastery')) known.add(body.wordId);
    const left = all.filter(({ id }) => !known.has(id));
    return { total: left.length, items: left.slice(body?.offset, (body?.offset ?? 0) + 50) };
  });
  queryClient.clear();
  useLearner.setState({ status: 'authenticated', user: { id: '7' } });
  const login = { presentGuestLogin() {}, presentGuestLoginPrompt() {} };
  renderWithLayers(
    <NavigationContainer>
      <GuestLoginContext value={login}>
        <QuickBrowseScreen />
        <AppDialogHost />
      </GuestLoginContext>
    </NavigationContainer>,
  );
  const press = async (name: string) => userEvent.click(await screen.findByRole('button', { name }));
  await screen.findByText('w0');
  await press('下一页');
  await press('w50, 掌握了');
  await press('确认掌握');
  await screen.findByText('w0');
  expect(screen.queryByRole('button', { name: '下一页' })).toBeNull();
  screen.getByText('未掌握 · 50 个词');
  expect(studyMasteredWordIDs('7')).toEqual(['50']);
});
