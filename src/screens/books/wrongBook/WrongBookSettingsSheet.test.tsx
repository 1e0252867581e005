import { QueryClientProvider } from '@tanstack/react-query';
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { defaultWordPracticeSource } from '../../../core/endpoints/activeBookApi';
import { type FakeRequest, fakeServer } from '../../../core/endpoints/fakeServer';
import { useLearner } from '../../../core/learner';
import { queryClient } from '../../../core/queries/queryClient';
import { renderWithLayers } from '../../../ui/layers/renderWithLayers';
import { WrongBookSettingsSheet } from './WrongBookSettingsSheet';

const SOURCE = defaultWordPracticeSource('kr');
const onSave = vi.fn();
let requests: FakeRequest[];

beforeEach(() => {
  queryClient.clear();
  onSave.mockClear();
  useLearner.setState({ status: 'authenticated', user: { id: '7' } });
  requests = fakeServer(({ body }) => ({
    total: body.dueOnly ? 0 : 7,
    records: ['하나', '둘', '셋', '넷', '다섯'].map((word) => ({ id: word, word })),
  }));
  renderWithLayers(
    <QueryClientProvider client={queryClient}>
      <WrongBookSettingsSheet
        open
        source={SOURCE}
        loading={false}
        loadError={false}
        onRetry={() => {}}
        saving={false}
        saveError={false}
        onClose={() => {}}
        onSave={onSave}
      />
    </QueryClientProvider>,
  );
});

const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));

test('shows how many words the filters let through, and saves them with the size of a round', async () => {
  await screen.findByText('符合条件：7 词');
  expect(screen.getByText('+2')).toBeTruthy();
  const asked = requests.length;
  press('50 词');
  expect(requests).toHaveLength(asked);
  press('保存设置');
  expect(onSave).toHaveBeenCalledWith({ ...SOURCE, roundSize: 50 });
  press('20 词');
  expect(screen.getByRole('button', { name: '已是当前设置' })).toBeTruthy();
});

test('only words that are not mastered can be due', async () => {
  await screen.findByText('符合条件：7 词');
  press('今日到期');
  await screen.findByText(/^暂时没有匹配单词/);
  const due = screen.getByRole('switch', { name: '仅复习已到期单词' });
  expect(due.getAttribute('aria-checked')).toBe('true');
  press('已掌握');
  await waitFor(() => expect(due.getAttribute('aria-checked')).toBe('false'));
  press('未掌握');
  expect(due.getAttribute('aria-checked')).toBe('false');
});
