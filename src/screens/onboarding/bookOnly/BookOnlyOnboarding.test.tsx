import { screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { beforeEach, expect, test, vi } from 'vitest';
import { AuthContext, type AuthContextValue } from '../../../auth/useAuth';
import { useLearner } from '../../../core/learner';
import { queryClient } from '../../../core/queries/queryClient';
import { storage } from '../../../core/storage/storage';
import { renderWithLayers } from '../../../ui/layers/renderWithLayers';
import { hasDeferredBookSelection } from '../onboardingDone';

const server = vi.hoisted(() => ({
  books: [] as object[],
  refusals: 0,
  log: [] as string[],
  isReady: Promise.resolve(),
}));
vi.mock('../../../core/endpoints/bookOverviewApi', () => ({
  bookOverviewApi: { get: async () => ({ code: 200, data: { books: server.books, errors: {} } }) },
}));
vi.mock('../../../core/endpoints/activeBookApi', () => ({
  activeBookApi: {
    setActiveBook: async ({ bookId }: { bookId: string }) => {
      server.log.push(bookId);
      server.refusals -= 1;
      await server.isReady;
      return server.refusals >= 0 ? { code: 500, message: '稍后再试' } : { code: 200 };
    },
  },
}));
vi.mock('../../../core/endpoints/wordsSettingsApi', () => ({
  wordsSettingsApi: {
    updateSettings: async ({ dailyNewWords }: { dailyNewWords: number }) => {
      server.log.push(`${dailyNewWords} a day`);
      return { code: 200 };
    },
  },
}));
const { BookOnlyOnboarding } = await import('./BookOnlyOnboarding');

function open() {
  const onComplete = vi.fn();
  renderWithLayers(
    <AuthContext value={{ logout: async () => {} } as AuthContextValue}>
      <BookOnlyOnboarding onComplete={onComplete} />
    </AuthContext>,
  );
  return onComplete;
}
const press = async (name: string | RegExp) => userEvent.click(await screen.findByRole('button', { name }));

beforeEach(() => {
  storage.clear();
  queryClient.clear();
  useLearner.setState({ status: 'authenticated', user: { id: '7' } });
  Object.assign(server, { books: [], refusals: 0, log: [] });
});

test('where there is no book to choose, the learner gets in and is not asked again', async () => {
  const onComplete = open();
  await press('先进入应用');
  await press(/^35/);
  await press('继续');
  expect(onComplete).toHaveBeenCalledOnce();
  expect(server.log).toEqual(['35 a day']);
  expect(hasDeferredBookSelection('7')).toBe(true);
});

test('a book that is refused stays chosen until it is taken, and the daily goal follows', async () => {
  Object.assign(server, {
    books: [
      { id: 'first', name: '第一本' },
      { id: 'second', name: '第二本' },
    ],
    refusals: 1,
  });
  const onComplete = open();
  await press('第二本');
  await press('继续');
  await screen.findByText('稍后再试');
  await press('重试保存词书');
  await press('继续');
  expect(server.log).toEqual(['second', 'second', '10 a day']);
  expect(onComplete).toHaveBeenCalledOnce();
  expect(hasDeferredBookSelection('7')).toBe(false);
});

test('the book that is being saved cannot be exchanged behind the learner’s back', async () => {
  let answer = () => {};
  const isReady = new Promise<void>((resolve) => {
    answer = resolve;
  });
  Object.assign(server, {
    books: [
      { id: 'first', name: '第一本' },
      { id: 'second', name: '第二本' },
    ],
    isReady,
  });
  open();
  // The first book is chosen once all have come.
  await screen.findByRole('button', { pressed: true });
  await press('继续');
  const other = screen.getByRole('button', { name: '第二本' });
  await userEvent.click(other, { pointerEventsCheck: 0 });
  expect(screen.getByRole('button', { pressed: true }).textContent).toContain('第一本');
  answer();
  await press(/^35/);
});
