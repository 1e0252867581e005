import { act, fireEvent, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { useCurrentUiLocale } from '../../../core/currentUiLocale';
import { type FakeRequest, fakeServer } from '../../../core/endpoints/fakeServer';
import { useLearner } from '../../../core/learner';
import { queryClient } from '../../../core/queries/queryClient';
import { practiceSession } from '../../../learning/practice/practiceSession';
import { renderWithLayers } from '../../../ui/layers/renderWithLayers';
import { writeStroke } from '../../../writing/pad/strokeFixture';
import { OrigamiScreen } from './OrigamiScreen';

let requests: FakeRequest[];
let read: () => unknown;

beforeEach(() => {
  vi.useFakeTimers();
  queryClient.clear();
  useLearner.setState({ status: 'authenticated', user: { id: '7' } });
  useCurrentUiLocale.setState({ locale: 'en' });
  requests = fakeServer(({ path }) => (path.endsWith('/recognize') ? read() : {}));
});
afterEach(() => {
  vi.useRealTimers();
  useCurrentUiLocale.setState({ locale: 'zh-CN' });
});

const press = (name: string) => act(async () => void fireEvent.click(screen.getByRole('button', { name })));
const sent = (path: string) =>
  requests.filter((request) => request.path.endsWith(path)).map(({ body }) => body);

async function answer(text: string) {
  read = () => ({ results: ['?', text] });
  await writeStroke(vi.advanceTimersByTimeAsync);
  await press('Read and compare');
}

async function playBothSides() {
  await answer('이름');
  await press('Turn to side 2');
  await answer('name');
  await press('See the result');
}

test('both sides are written by hand, each read in its own language, and sent once', async () => {
  const name = { id: '1', word: '이름', translation: 'name (of a person)', classes: [] };
  const round = practiceSession([name], 'book', undefined, 'kr');
  renderWithLayers(<OrigamiScreen round={round} onNextWrongRound={vi.fn()} />);

  // What is read when the learner starts over belongs to nobody.
  let reply = (_: object) => {};
  read = () => new Promise((resolve) => (reply = resolve));
  await writeStroke(vi.advanceTimersByTimeAsync);
  await press('Read and compare');
  await press('More actions');
  await act(() => vi.advanceTimersByTimeAsync(10));
  await press('Start over');
  await act(async () => reply({ results: ['이름'] }));
  expect(screen.queryByText(/이름/)).toBeNull();

  await playBothSides();
  expect(screen.getByText('100')).toBeTruthy();
  expect(sent('/recognize').map(({ language }) => language)).toEqual(['ko', 'ko', 'en']);
  const result = { courseId: 'book', results: [{ wordId: '1', isCorrect: true }] };
  expect(sent('/origami/submit')).toMatchObject([result]);
  await press('Start over');
  await playBothSides();
  expect(sent('/origami/submit')).toMatchObject([result, result]);
});

test('a word of the server without a meaning can be played', async () => {
  fakeServer(({ path }) => (path.endsWith('/words') ? { words: [{ id: '1', word: '이름' }] } : {}));
  renderWithLayers(<OrigamiScreen round={null} onNextWrongRound={vi.fn()} />);
  await act(() => vi.advanceTimersByTimeAsync(10));
  expect(screen.getByText('No meaning yet')).toBeTruthy();
  await press('Unfold and compare');
  await press('Turn to side 2');
  expect(screen.getByText('이름')).toBeTruthy();
});
