import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, screen, waitFor, within } from '@testing-library/react';
import { beforeEach, expect, test } from 'vitest';
import { type FakeRequest, fakeServer, refusal } from '../../../core/endpoints/fakeServer';
import { useLearner } from '../../../core/learner';
import { getLearningLanguage } from '../../../core/learningLanguage';
import { queryClient } from '../../../core/queries/queryClient';
import { customBooksQuery } from '../../../learning/favorites/favoritesBook';
import { AppDialogHost } from '../../../ui/AppDialogHost';
import { renderWithLayers } from '../../../ui/layers/renderWithLayers';
import { useToasts } from '../../../ui/toasts';
import { CustomBooksScreen } from './CustomBooksScreen';

beforeEach(() => queryClient.clear());

const press = async (name: string) => fireEvent.click(await screen.findByRole('button', { name }));

const book = (name: string) => ({ id: name, name, bookType: 'custom', wordCount: 0 });

const showScreen = () =>
  renderWithLayers(
    <NavigationContainer>
      <CustomBooksScreen />
      <AppDialogHost />
    </NavigationContainer>,
  );

/** Shows two books; whatever is late arrives when the returned function is called. */
function showBooks(isLate: (request: FakeRequest) => boolean): () => void {
  let arrive = () => {};
  const line = new Promise<void>((resolve) => {
    arrive = resolve;
  });
  useToasts.setState([], true);
  useLearner.setState({ status: 'authenticated', user: { id: '7' } });
  fakeServer(async (request) => {
    if (isLate(request)) await line;
    if (!request.path.endsWith('/custom-books/list')) return { id: '9' };
    return ['旅行', '厨房'].map(book);
  });
  showScreen();
  return arrive;
}

test('a book that is deleted late takes its own sheet away, not that of the next book', async () => {
  const arrive = showBooks(({ method }) => method === 'DELETE');
  await press('旅行');
  await press('删除词书');
  fireEvent.click(
    within(await screen.findByRole('dialog', { name: /？$/ })).getByRole('button', { name: '永久删除' }),
  );
  await press('关闭词书');
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
  await press('厨房');
  const next = await screen.findByRole('dialog', { name: '厨房' });
  arrive();
  await waitFor(() => expect(useToasts.getState()).toHaveLength(1));
  expect(next.isConnected).toBe(true);
});

test('a book is deleted, and its sheet closes, also when the first answer gets lost', async () => {
  let isThere = true;
  useToasts.setState([], true);
  useLearner.setState({ status: 'authenticated', user: { id: '7' } });
  fakeServer(({ method }) => {
    if (method !== 'DELETE') return isThere ? [book('旅行')] : [];
    if (!isThere) throw refusal(404, '词书不存在');
    isThere = false;
    throw refusal(500, '网络请求失败');
  });
  showScreen();
  await press('旅行');
  await press('删除词书');
  fireEvent.click(
    within(await screen.findByRole('dialog', { name: /？$/ })).getByRole('button', { name: '永久删除' }),
  );
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
  expect(useToasts.getState()).toMatchObject([{ message: '已删除' }]);
});

test('a word that is added late leaves alone what is typed for the next one', async () => {
  const arrive = showBooks(({ method, body }) => method === 'POST' && 'translation' in Object(body));
  const write = (label: string, text: string) =>
    fireEvent.change(screen.getByLabelText(label), { target: { value: text } });
  await press('旅行');
  await press('手动添加');
  write('单词', '바다');
  write('释义', '海');
  await press('添加到词书');
  await press('关闭添加单词');
  await waitFor(() => expect(screen.queryByLabelText('释义')).toBeNull());
  await press('手动添加');
  write('单词', '산');
  arrive();
  await waitFor(() => expect(useToasts.getState()).toHaveLength(1));
  expect(screen.getByLabelText('单词')).toHaveProperty('value', '산');
});

test('a book that another device has made is listed once it is counted, and stays when a later read fails', async () => {
  let isConnected = true;
  useLearner.setState({ status: 'authenticated', user: { id: '7' } });
  const list = customBooksQuery('7', getLearningLanguage()).queryKey;
  queryClient.setQueryData(list, []);
  fakeServer(({ path }) => {
    if (!isConnected) throw refusal(500, '断开');
    return path.endsWith('/stats') ? { totalBooks: 1, totalWords: 0, masteredWords: 0 } : [book('旅行')];
  });
  showScreen();
  await screen.findByRole('button', { name: '旅行' });

  isConnected = false;
  await queryClient.refetchQueries({ queryKey: list });
  expect(screen.getByRole('button', { name: '旅行' })).toBeTruthy();
  expect(screen.queryByText('断开')).toBeNull();
});

test('nobody is told that there is no book while one that was just made is on its way', async () => {
  const list = customBooksQuery('7', getLearningLanguage()).queryKey;
  queryClient.setQueryData(list, []);
  const arrive = showBooks(({ path }) => path.endsWith('/custom-books/list'));
  await screen.findByText('这里还没有词书');
  void queryClient.invalidateQueries({ queryKey: list });
  await waitFor(() => expect(screen.queryByText('这里还没有词书')).toBeNull());
  arrive();
  await screen.findByRole('button', { name: '旅行' });
});
