import { screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { fakeServer, refusal } from '../../../core/endpoints/fakeServer';
import { useLearner } from '../../../core/learner';
import { renderWithLayers } from '../../../ui/layers/renderWithLayers';
import type { BookChoice } from './useBookChoice';
import { WordBooksPage } from './WordBooksPage';

test('books that could not be read are not told as none chosen', async () => {
  useLearner.setState({ status: 'authenticated', user: { id: '7' } });
  fakeServer(() => {
    throw refusal(500, '稍后再试');
  });
  const choice = { saved: { isSuccess: true } } as BookChoice;
  const nothing = () => {};
  renderWithLayers(
    <WordBooksPage
      choice={choice}
      settingsOpen={false}
      pickedSeries={undefined}
      onPickSeries={nothing}
      onOpenPage={nothing}
    />,
  );
  await screen.findByText('稍后再试');
  expect(screen.queryByText('尚未选择')).toBeNull();
});
