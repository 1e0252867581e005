import { fireEvent, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { fakeServer, refusal } from '../../../core/endpoints/fakeServer';
import { useLearner } from '../../../core/learner';
import { renderWithLayers } from '../../../ui/layers/renderWithLayers';
import { QuestSection } from './QuestSection';

test('a reward whose answer was lost shows as claimed, and cannot be asked for again', async () => {
  useLearner.setState({ status: 'authenticated', user: { id: '7' } });
  const quest = { id: 'q', code: 'q', name: '学 5 个新词', progress: 5, targetValue: 5, xpReward: 10 };
  let isClaimed = false;
  fakeServer(({ path }) => {
    if (path.endsWith('/weekly')) return [];
    if (path.endsWith('/daily')) return [{ ...quest, isCompleted: true, isClaimed }];
    isClaimed = true;
    throw refusal(500);
  });
  renderWithLayers(<QuestSection />);
  fireEvent.click(await screen.findByRole('button', { name: '领取「学 5 个新词」的奖励' }));
  await screen.findByText('已领取');
  expect(screen.queryByRole('button')).toBeNull();
});
