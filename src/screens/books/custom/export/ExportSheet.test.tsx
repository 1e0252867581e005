import { fireEvent, screen, waitFor } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { type FakeRequest, fakeServer, refusal } from '../../../../core/endpoints/fakeServer';
import { useLearner } from '../../../../core/learner';
import { queryClient } from '../../../../core/queries/queryClient';
import { renderWithLayers } from '../../../../ui/layers/renderWithLayers';
import { useToasts } from '../../../../ui/toasts';
import { ExportSheet } from './ExportSheet';

const onClose = vi.fn();
const share = vi.fn();
let requests: FakeRequest[];
let isDown = false;

beforeEach(() => {
  queryClient.clear();
  useToasts.setState([], true);
  useLearner.setState({ status: 'authenticated', user: { id: '7' } });
  isDown = false;
  requests = fakeServer(({ path }) => {
    if (path.endsWith('/list')) return [];
    if (isDown) throw refusal(500);
    return '\ufeff"word"\r\n"물"\r\n';
  });
  for (const mock of [onClose, share]) mock.mockReset();
  Object.assign(navigator, { share });
  renderWithLayers(
    <ExportSheet
      open
      book={{ id: 'b1', name: 'Verbs', bookType: 'custom', wordCount: 3 }}
      onClose={onClose}
    />,
  );
});

const start = async () => fireEvent.click(await screen.findByRole('button', { name: '导出' }));
const toasts = () => useToasts.getState().map(({ message }) => message);
const exports = () => requests.filter(({ path }) => path.endsWith('/export'));

test('the table is shared under the name of the book', async () => {
  await start();
  await waitFor(() => expect(toasts()).toEqual(['词书已导出']));
  expect(share).toHaveBeenCalledWith({ title: 'Verbs.csv', text: '\ufeff"word"\r\n"물"\r\n' });
  expect(onClose).toHaveBeenCalledOnce();
  expect(exports()[0]?.body).toEqual({
    format: 'csv',
    includeFields: ['word', 'reading', 'translation', 'partOfSpeech'],
    sortBy: 'word',
  });
});

test('a workbook is asked for once, and the learner reads what works here', async () => {
  fireEvent.click(screen.getByRole('radio', { name: 'Excel' }));
  await start();
  await waitFor(() => expect(toasts()).toEqual(['这里可以分享 CSV 和 JSON，表格软件能打开 CSV']));
  expect([exports().length, share.mock.calls.length, onClose.mock.calls.length]).toEqual([1, 0, 1]);
});

test('a closed share dialog is no failure; an export that fails can be tried again', async () => {
  share.mockRejectedValueOnce(new DOMException('', 'AbortError'));
  await start();
  await waitFor(() => expect(share).toHaveBeenCalledOnce());
  await waitFor(() => expect(screen.getByRole('button', { name: '导出' })).toHaveProperty('disabled', false));
  expect(toasts()).toEqual([]);
  isDown = true;
  await start();
  await waitFor(() => expect(toasts()).toEqual(['没有导出成功，请重试']));
  expect(onClose).not.toHaveBeenCalled();
});
