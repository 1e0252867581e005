import { act, screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { fakeServer, refusal } from '../../../core/endpoints/fakeServer';
import { useLearner } from '../../../core/learner';
import { queryClient } from '../../../core/queries/queryClient';
import { invalidateReviewState } from '../../../learning/reviews/reviewState';
import { renderWithLayers } from '../../../ui/layers/renderWithLayers';
import { ProgressCard } from './ProgressCard';

const open = () => renderWithLayers(<ProgressCard newCount={5} />);

test('figures from before the run are not shown as those after it, also when no newer ones come', async () => {
  useLearner.setState({ status: 'authenticated', user: { id: '7' } });
  let left = 5;
  let isDown = false;
  fakeServer(({ path }) => {
    if (!path.endsWith('/learning-plan')) {
      return { bookId: 'a', books: [{ id: 'a', name: 'A', totalWords: 9 }] };
    }
    if (isDown) throw refusal(500);
    return { summary: { dailyNewWords: 5, todayNewRemaining: left } };
  });
  const before = open();
  await screen.findByText('再学 5 个新词即达成今日目标');
  before.unmount();

  left = 0;
  isDown = true;
  invalidateReviewState(queryClient);
  open();
  await screen.findByText('A');
  expect(screen.queryByText('再学 5 个新词即达成今日目标')).toBeNull();
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  expect(screen.queryByText('再学 5 个新词即达成今日目标')).toBeNull();

  isDown = false;
  await act(() => queryClient.refetchQueries());
  await screen.findByText('今日新词目标已达成');
});
