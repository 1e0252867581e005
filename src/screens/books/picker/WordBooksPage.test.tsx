import { screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { fakeServer, refusal } from '../../../core/endpoints/fakeServer';
import { useLearner } from '../../../core/learner';
import { queryClient } from '../../../core/queries/queryClient';
import { drawnRoutes } from '../../../core/screenLoaders';
import { renderWithLayers } from '../../../ui/layers/renderWithLayers';
import type { BookChoice } from './useBookChoice';
import { WordBooksPage } from './WordBooksPage';

const choice = { saved: { isSuccess: true } } as BookChoice;
const nothing = () => {};

function openPage(answer: () => unknown) {
  queryClient.clear();
  useLearner.setState({ status: 'authenticated', user: { id: '7' } });
  fakeServer(answer);
  renderWithLayers(
    <WordBooksPage
      choice={choice}
      settingsOpen={false}
      pickedSeries={undefined}
      onPickSeries={nothing}
      openLibrary={nothing}
      openCustomBooks={nothing}
    />,
  );
}

test('books that could not be read are not told as none chosen', async () => {
  openPage(() => {
    throw refusal(500, '稍后再试');
  });
  await screen.findByText('稍后再试');
  expect(screen.queryByText('尚未选择')).toBeNull();
});

test.each([
  ['every book is learned', 5, {}, 1],
  ['one has words left', 4, {}, 0],
  ['nobody knows how much is learned', 5, { progress: '稍后再试' }, 0],
])('when %s, own words are offered or not', async (_, learnedWords, errors, offers) => {
  drawnRoutes.add('CustomBooks');
  const books = [
    { id: 'b1', name: '初级', totalWords: 5, learnedWords: 5 },
    { id: 'b2', name: '中级', totalWords: 5, learnedWords },
  ];
  openPage(() => ({ books, errors }));
  await screen.findByText('中级');
  expect(screen.queryAllByText(/这些词书的单词都学过了/)).toHaveLength(offers);
});
