import { NavigationRouteContext } from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import { fireEvent, screen } from '@testing-library/react';
import { afterEach, expect, test, vi } from 'vitest';
import { queryClient } from '../../../core/queries/queryClient';
import { storage } from '../../../core/storage/storage';
import { readGrammarDone } from '../../../courses/grammarDone';
import { fetchMessages } from '../../../i18n/messages';
import { renderWithLayers } from '../../../ui/layers/renderWithLayers';
import { useToasts } from '../../../ui/toasts';
import { snapshotKey } from './grammarRun';
import { KoreanGrammarLessonRunner } from './KoreanGrammarLessonRunner';

const key = snapshotKey('kr_g_want-to');
const passed = {
  stepRawValue: 6,
  quizSelections: { 'want-to-quiz-1': 1, 'want-to-quiz-2': 1, 'want-to-quiz-3': 2 },
};

async function openLesson(lessonId: string) {
  await fetchMessages();
  renderWithLayers(
    <QueryClientProvider client={queryClient}>
      <NavigationRouteContext value={{ key: 'a', name: 'b', params: { lessonId } }}>
        <KoreanGrammarLessonRunner />
      </NavigationRouteContext>
    </QueryClientProvider>,
  );
}

afterEach(() => vi.restoreAllMocks());

test('a lesson that the device cannot keep is not shown as done, and can be finished later', async () => {
  storage.setItem(key, JSON.stringify(passed));
  await openLesson('kr_g_want-to');
  const finish = await screen.findByRole('button', { name: '完成本课' });
  const full = vi.spyOn(storage, 'setItem').mockReturnValue(false);
  fireEvent.click(finish);
  expect(useToasts.getState()).toHaveLength(1);
  expect(screen.queryByText('本课完成')).toBeNull();

  full.mockRestore();
  fireEvent.click(finish);
  await screen.findByText('本课完成');
  expect(readGrammarDone('kr')).toEqual(new Set(['want-to']));
  expect(storage.getItem(key)).toBeNull();
});

test('a lesson that nobody has written leads back', async () => {
  await openLesson('constructor');
  await screen.findByText('这一课打不开');
  expect(screen.getAllByRole('button', { name: '返回' })).not.toHaveLength(0);
});
