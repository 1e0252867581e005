import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { beforeEach, expect, onTestFinished, test } from 'vitest';
import { fakeServer, refusal } from '../../core/endpoints/fakeServer';
import { useLearner } from '../../core/learner';
import { queryClient } from '../../core/queries/queryClient';
import { readJson } from '../../core/storage/storedJson';
import { fetchMessages } from '../../i18n/messages';
import { renderWithLayers } from '../../ui/layers/renderWithLayers';
import { RadioScreen } from './RadioScreen';
import { radio, setRadio } from './state/radioStore';

const navigation = { addListener: () => () => {}, isFocused: () => true };
const open = () =>
  renderWithLayers(
    <NavigationContext value={navigation as never}>
      <RadioScreen />
    </NavigationContext>,
  );

beforeEach(async () => {
  await fetchMessages();
  useLearner.setState({ status: 'authenticated', user: { id: '1' } });
});

test('lists that cannot be read are never called known, and can be asked for again', async () => {
  let isDown = true;
  fakeServer(({ path }) => {
    if (isDown) throw refusal(500, '');
    if (path.includes('active')) return { bookId: 'b', bookType: 'system', bookInfo: { name: '厨房' } };
    return { words: [], records: [], date: '2027-03-15' };
  });
  open();
  const retry = await screen.findByRole('button', { name: '重试' });
  expect(screen.queryByText('这组单词都会了')).toBeNull();
  isDown = false;
  fireEvent.click(retry);
  await waitFor(() => expect(screen.getAllByText('这里还没有单词').length).toBeGreaterThan(0));
});

test('a server that goes away takes nothing from what is heard on the words that are there', async () => {
  let isDown = false;
  fakeServer(({ path }) => {
    if (isDown) throw refusal(500, '');
    if (path.includes('active')) return { bookId: 'b', bookType: 'system', bookInfo: { name: '厨房' } };
    return { words: [], records: [], date: '2027-03-15' };
  });
  open();
  await waitFor(() => expect(radio().surroundings?.listsState).toBe('ready'));
  isDown = true;
  await act(() => queryClient.refetchQueries({ queryKey: ['me', 'active-book'] }));
  act(() => setRadio({ plays: { a: 2 } }));
  expect(readJson(radio().loadedScope)).toMatchObject({ plays: { a: 2 } });
});

test('on an unfolded phone the transcript stands beside the radio', async () => {
  fakeServer(() => null);
  Object.defineProperty(document.documentElement, 'clientWidth', { value: 1200, configurable: true });
  window.dispatchEvent(new Event('resize'));
  // The page stays for the next files.
  onTestFinished(() => {
    Reflect.deleteProperty(document.documentElement, 'clientWidth');
    window.dispatchEvent(new Event('resize'));
  });
  open();
  act(() => setRadio({ mode: 'radio' }));
  await screen.findByRole('tab', { name: '只听' });
  expect(screen.queryByRole('button', { name: '收起' })).toBeNull();
});

test('a guest reads on the empty display what signing in brings', async () => {
  useLearner.setState({ status: 'guest', user: null });
  fakeServer(() => null);
  open();
  act(() => setRadio({ mode: 'walkman', sources: ['wrong'] }));
  await screen.findByText('登录后同步单词 Tab 的词单');
});
