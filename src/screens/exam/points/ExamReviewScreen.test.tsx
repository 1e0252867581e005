import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { fakeServer, refusal } from '../../../core/endpoints/fakeServer';
import { useLearner } from '../../../core/learner';
import { queryClient } from '../../../core/queries/queryClient';
import { renderWithLayers } from '../../../ui/layers/renderWithLayers';
import { ExamReviewScreen } from './ExamReviewScreen';

const open = () =>
  renderWithLayers(
    <NavigationContainer>
      <ExamReviewScreen />
    </NavigationContainer>,
  );

test('a list that could not be read does not say that everything is reviewed', async () => {
  queryClient.clear();
  useLearner.setState({ status: 'authenticated', user: { id: '8' } });
  fakeServer(({ path }) => {
    if (path.includes('/me/reviews')) throw refusal(400);
    return [];
  });
  open();
  await screen.findByRole('button', { name: '重试' });
  expect(screen.queryByText('已复习完')).toBeNull();
});

test('what came of a review can still be read when the point is no longer due', async () => {
  queryClient.clear();
  useLearner.setState({ status: 'authenticated', user: { id: '7' } });
  let due = ['k1', 'k2'];
  fakeServer(({ path, method }) => {
    if (method === 'POST') {
      due = due.filter((id) => !path.endsWith(id));
      return { passed: true, intervalDays: 7 };
    }
    const items = due.map((id) => ({
      knowledgePoint: { id, canonicalName: id, category: 'grammar' },
      questions: [{ id: `${id}-q`, options: ['가', '나'] }],
    }));
    return path.includes('/me/reviews') ? { items, dueCount: due.length } : [];
  });
  open();
  fireEvent.click((await screen.findAllByRole('radio', { name: /가$/ }))[0] as Element);
  await act(
    async () => void fireEvent.click(screen.getAllByRole('button', { name: '提交复习' })[0] as Element),
  );
  await waitFor(() => screen.getByText(/^1 个/));
  expect(screen.getByText('保持点亮 · 7 天后再复习')).toBeTruthy();
  expect(screen.getAllByText(/^k\d$/).map((name) => name.textContent)).toEqual(['k1', 'k2']);
});
