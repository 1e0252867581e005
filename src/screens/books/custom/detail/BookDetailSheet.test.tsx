import { fireEvent, screen, waitFor, within } from '@testing-library/react';
import { beforeEach, expect, test } from 'vitest';
import { type FakeRequest, fakeServer, refusal } from '../../../../core/endpoints/fakeServer';
import { useLearner } from '../../../../core/learner';
import { queryClient } from '../../../../core/queries/queryClient';
import type { CustomBook } from '../../../../core/records/customBook';
import { storage } from '../../../../core/storage/storage';
import { studyMasteredWordIDs } from '../../../../learning/settings/studyPreferences';
import { AppDialogHost } from '../../../../ui/AppDialogHost';
import { renderWithLayers } from '../../../../ui/layers/renderWithLayers';
import { useToasts } from '../../../../ui/toasts';
import { BookDetailSheet } from './BookDetailSheet';

/** What the server holds: the book and its words, three a page. */
let book: CustomBook;
let words: string[];
let refuses: (request: FakeRequest) => boolean;
let requests: FakeRequest[];

function answer(request: FakeRequest): unknown {
  const { path, body } = request;
  if (refuses(request)) throw refusal(500, '稍后再试');
  if (path.endsWith('/custom-books/list')) return [{ ...book, wordCount: words.length }];
  if (path.endsWith('/words/list')) {
    if (words.length === 0) return { items: null };
    const items = words.slice(3 * body.page - 3, 3 * body.page);
    return {
      items: items.map((id) => ({ id, word: id, status: 'new' })),
      pagination: { total: words.length, totalPages: Math.ceil(words.length / 3) },
    };
  }
  if (path.endsWith('/search')) return ['x', 'y', 'z'].map((id) => ({ id, word: id, isInBook: false }));
  if (path.endsWith('/collect')) words = [...words, body.wordId];
  if (path.endsWith('/batch-delete')) words = words.filter((id) => !body.wordIds.includes(id));
  if (request.method === 'PUT') book = { ...book, ...body };
  return {};
}

beforeEach(() => {
  queryClient.clear();
  storage.clear();
  queryClient.setDefaultOptions({ queries: { ...queryClient.getDefaultOptions().queries, retry: false } });
  useLearner.setState({ status: 'authenticated', user: { id: '7' } });
  useToasts.setState([], true);
  book = { id: 'b1', name: '旅行', description: '旧的', bookType: 'custom', wordCount: 0 };
  words = ['a', 'b', 'c', 'd', 'e'];
  refuses = () => false;
  requests = fakeServer(answer);
});

const nothing = () => {};

function open() {
  renderWithLayers(
    <>
      <BookDetailSheet
        open
        book={book}
        isPreparing={false}
        onClose={nothing}
        onClosed={nothing}
        onLearn={nothing}
      />
      <AppDialogHost />
    </>,
  );
}

const press = async (name: string) => fireEvent.click(await screen.findByRole('button', { name }));
const toasts = () => useToasts.getState().map(({ message }) => message);

test('a change of the description leaves the new name alone', async () => {
  open();
  await press('编辑名称和简介');
  fireEvent.change(await screen.findByLabelText('名称'), { target: { value: '首尔' } });
  await press('保存');
  await screen.findByRole('heading', { name: '首尔' });
  await waitFor(() => expect(screen.queryByLabelText('名称')).toBeNull());

  await press('编辑名称和简介');
  fireEvent.change(await screen.findByLabelText('简介'), { target: { value: '' } });
  await press('保存');
  await waitFor(() => expect(book).toMatchObject({ name: '首尔', description: '' }));
});

test('a dictionary word that is refused holds up no other, and the book can be reviewed at once', async () => {
  words = [];
  refuses = ({ path, body }) => path.endsWith('/collect') && body.wordId === 'y';
  open();
  await screen.findByText('没有单词');
  expect(screen.getByRole('button', { name: '开始复习' })).toHaveProperty('disabled', true);
  fireEvent.click(screen.getAllByRole('button', { name: '从词典添加' })[0] as HTMLElement);

  const field = await screen.findByLabelText('单词、读音或释义');
  fireEvent.change(field, { target: { value: ' x ' } });
  fireEvent.keyDown(field, { key: 'Enter' });
  for (const name of [/^x/, /^y/, /^z/]) fireEvent.click(await screen.findByRole('checkbox', { name }));
  await press('添加选中的 3 个单词');
  await screen.findByText('已添加 2 词，失败 1 词');
  expect(screen.getAllByText('已在书中')).toHaveLength(2);
  fireEvent.click(screen.getByRole('button', { name: '关闭词典搜索' }));
  await waitFor(() =>
    expect(screen.getByRole('button', { name: '开始复习' })).toHaveProperty('disabled', false),
  );
  expect(words).toEqual(['x', 'z']);
});

test('a failed dictionary search can be tried again', async () => {
  refuses = ({ path }) => path.endsWith('/search');
  open();
  await press('从词典添加');
  const field = await screen.findByLabelText('单词、读音或释义');
  fireEvent.change(field, { target: { value: 'x' } });
  fireEvent.keyDown(field, { key: 'Enter' });
  await screen.findByText('稍后再试');
  refuses = () => false;
  await press('重试');
  await screen.findByRole('checkbox', { name: /^x/ });
});

test('what is selected is exactly what is deleted, and a refusal leaves it selected', async () => {
  open();
  await screen.findByText('a');
  await press('选择');
  for (const name of ['选择 a', '选择 b']) fireEvent.click(screen.getByRole('checkbox', { name }));
  await press('下一页');
  await screen.findByText('d');
  await screen.findByText('已选 2 词');
  await press('选择本页');

  refuses = ({ path }) => path.endsWith('/batch-delete');
  const confirm = async () => {
    await press('删除');
    const question = await screen.findByRole('dialog', { name: /？$/ });
    fireEvent.click(within(question).getByRole('button', { name: '删除' }));
  };
  await confirm();
  await waitFor(() => expect(toasts()).toEqual(['稍后再试']));
  await screen.findByText('已选 2 词');
  expect(requests.findLast(refuses)?.body).toEqual({ wordIds: ['d', 'e'] });

  refuses = () => false;
  await confirm();
  // With its words the page has gone, too.
  await screen.findByText('a');
  expect(screen.queryByRole('checkbox')).toBeNull();
  expect(words).toEqual(['a', 'b', 'c']);
});

test('a word taken out of a review book leaves the run of today', async () => {
  book = { ...book, bookType: 'review' };
  open();
  await press('删除 a');
  const question = await screen.findByRole('dialog', { name: '标为掌握' });
  fireEvent.click(within(question).getByRole('button', { name: '标为掌握' }));
  await waitFor(() => expect(studyMasteredWordIDs('7')).toEqual(['a']));
  expect(screen.queryByRole('button', { name: '从词典添加' })).toBeNull();
});

test('a late answer closes its own sheet, not the one that was opened since', async () => {
  let arrive = () => {};
  const line = new Promise<void>((resolve) => {
    arrive = resolve;
  });
  requests = fakeServer(async (request) => {
    const isAddition = request.path.endsWith('/words');
    if (isAddition) await line;
    return isAddition ? { id: 'new' } : answer(request);
  });
  open();
  await press('手动添加');
  fireEvent.change(await screen.findByLabelText('单词'), { target: { value: 'f' } });
  fireEvent.change(screen.getByLabelText('释义'), { target: { value: '六' } });
  await press('添加到词书');
  await press('关闭添加单词');
  await press('从词典添加');
  await screen.findByLabelText('单词、读音或释义');
  arrive();
  await waitFor(() => expect(toasts()).toEqual(['已添加']));
  expect(screen.queryByRole('dialog', { name: '从词典添加' })).not.toBeNull();
});
