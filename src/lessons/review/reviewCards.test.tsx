import { QueryClientProvider } from '@tanstack/react-query';
import { fireEvent, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { fakeServer } from '../../core/endpoints/fakeServer';
import { useLearner } from '../../core/learner';
import { queryClient } from '../../core/queries/queryClient';
import { renderWithLayers } from '../../ui/layers/renderWithLayers';
import { ReviewDueCard } from './ReviewDueCard';
import { StarterReviewSummary } from './StarterReviewSummary';

// It follows the page, and there is none here.
vi.mock('./useLocalReviewKeys', () => ({ useLocalReviewKeys: () => [] }));

test('the card leads to the review only while something is due', () => {
  const onStart = vi.fn();
  const card = { enabled: true, learnedCount: 9, onStart };
  const { rerender, container } = renderWithLayers(<ReviewDueCard {...card} dueCount={4} />);
  fireEvent.click(screen.getByRole('button', { name: /4 项要复习/ }));
  expect(onStart).toHaveBeenCalledOnce();
  rerender(<ReviewDueCard {...card} dueCount={0} />);
  expect(screen.queryByRole('button')).toBeNull();
  expect(container.textContent).toContain('已学 9 项');
  rerender(<ReviewDueCard {...card} learnedCount={0} dueCount={4} />);
  expect(container.textContent).toBe('');
});

test('the summary has a row for what was learned, and tells which part is due', async () => {
  useLearner.setState({ status: 'authenticated', user: { id: '7' } });
  const items = [
    { itemKey: 'letter:ㅏ', dueNow: true },
    { itemKey: 'gpoint:topic', dueNow: false },
    { itemKey: 'lesson:x', dueNow: true },
  ];
  fakeServer(() => ({ items }));
  const onReview = vi.fn();
  renderWithLayers(
    <QueryClientProvider client={queryClient}>
      <StarterReviewSummary lang="kr" starterLabel="字母" onReview={onReview} />
    </QueryClientProvider>,
  );
  await screen.findByText('今天有 1 项要复习');
  fireEvent.click(screen.getByRole('button', { name: /语法/ }));
  fireEvent.click(screen.getByRole('button', { name: /字母/ }));
  expect(onReview.mock.calls).toEqual([['starter']]);
});
