import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, screen, waitFor, within } from '@testing-library/react';
import { expect, test } from 'vitest';
import { fakeServer } from '../../../core/endpoints/fakeServer';
import { useLearner } from '../../../core/learner';
import { AppDialogHost } from '../../../ui/AppDialogHost';
import { renderWithLayers } from '../../../ui/layers/renderWithLayers';
import { useToasts } from '../../../ui/toasts';
import { CustomBooksScreen } from './CustomBooksScreen';

test('a book that is deleted late takes its own sheet away, not that of the next book', async () => {
  let arrive = () => {};
  const line = new Promise<void>((resolve) => {
    arrive = resolve;
  });
  useLearner.setState({ status: 'authenticated', user: { id: '7' } });
  fakeServer(async ({ method, path }) => {
    if (method === 'DELETE') await line;
    if (!path.endsWith('/custom-books/list')) return {};
    return ['旅行', '厨房'].map((name) => ({ id: name, name, bookType: 'custom', wordCount: 0 }));
  });
  renderWithLayers(
    <NavigationContainer>
      <CustomBooksScreen />
      <AppDialogHost />
    </NavigationContainer>,
  );
  const press = async (name: string) => fireEvent.click(await screen.findByRole('button', { name }));

  await press('旅行');
  await press('删除词书');
  fireEvent.click(within(await screen.findByRole('alert')).getByRole('button', { name: '永久删除' }));
  await press('关闭词书');
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
  await press('厨房');
  const next = await screen.findByRole('dialog', { name: '厨房' });
  arrive();
  await waitFor(() => expect(useToasts.getState()).toHaveLength(1));
  expect(next.isConnected).toBe(true);
});
