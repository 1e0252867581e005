/*
 * Follows one claim whose request fails with a 500 although the fake server has already marked the
 * quest as claimed, and expects the button to stay busy until the daily list has been read again.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { fakeServer, refusal } from '../../../core/endpoints/fakeServer';
import { useLearner } from '../../../core/learner';
import { renderWithLayers } from '../../../ui/layers/renderWithLayers';
import { useToasts } from '../../../ui/toasts';
import { QuestSection } from './QuestSection';

test('a reward whose answer was lost is busy until it shows as claimed', async () => {
  useLearner.setState({ status: 'authenticated', user: { id: '7' } });
  const quest = { id: 'q', code: 'q', name: '学 5 个新词', progress: 5, targetValue: 5, xpReward: 10 };
  let isClaimed = false;
  let answerList = () => {};
  fakeServer(({ path }) => {
    if (path.endsWith('/weekly')) return [];
    if (path.endsWith('/daily')) {
      const list = [{ ...quest, isCompleted: true, isClaimed }];
      // Once the quest is claimed, the daily list is held back until the test calls answerList,
      // which leaves time to look at the button between the error toast and the new list.
      return isClaimed ? new Promise((resolve) => (answerList = () => resolve(list))) : list;
    }
    isClaimed = true;
    throw refusal(500);
  });
  renderWithLayers(<QuestSection />);
  const reward = await screen.findByRole('button', { name: '领取「学 5 个新词」的奖励' });
  fireEvent.click(reward);
  await waitFor(() => expect(useToasts.getState()).toHaveLength(1));
  expect(reward.getAttribute('aria-busy')).toBe('true');
  answerList();
  await screen.findByText('已领取');
  expect(screen.queryByRole('button')).toBeNull();
});
