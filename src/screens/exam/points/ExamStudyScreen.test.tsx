import { NavigationContainer, NavigationRouteContext } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { GuestLoginContext } from '../../../auth/guestLogin';
import { fakeServer } from '../../../core/endpoints/fakeServer';
import { useLearner } from '../../../core/learner';
import { queryClient } from '../../../core/queries/queryClient';
import { renderWithLayers } from '../../../ui/layers/renderWithLayers';
import { ExamStudyScreen } from './ExamStudyScreen';

test('the verdict belongs to the answer that was sent: none can be changed while the server judges', async () => {
  queryClient.clear();
  useLearner.setState({ status: 'authenticated', user: { id: '7' } });
  const question = { id: 'q1', promptText: '고르세요', options: ['가', '나'], correctAnswer: 'B' };
  let judge = (_reply: unknown) => {};
  const requests = fakeServer(({ path }) => {
    if (path.endsWith('/practice')) return new Promise((done) => (judge = done));
    return path.includes('knowledge-points') ? { canonicalName: '조사', questions: [question] } : {};
  });
  const login = { presentGuestLogin() {}, presentGuestLoginPrompt() {} };
  renderWithLayers(
    <NavigationContainer>
      <GuestLoginContext value={login}>
        <NavigationRouteContext value={{ key: 'a', name: 'b', params: { kpId: 'k1' } }}>
          <ExamStudyScreen />
        </NavigationRouteContext>
      </GuestLoginContext>
    </NavigationContainer>,
  );
  fireEvent.click(await screen.findByRole('radio', { name: /：가/ }));
  const finish = () =>
    act(async () => void fireEvent.click(screen.getByRole('button', { name: /^完成本轮/ })));
  await finish();
  fireEvent.click(screen.getByRole('radio', { name: /：나/ }));
  const results = [{ questionId: 'q1', isCorrect: false, correctAnswer: 'B' }];
  await act(async () => judge({ lighted: false, results }));
  expect(screen.getByRole('radio', { checked: true }).getAttribute('aria-label')).toMatch(/：가/);
  fireEvent.click(screen.getByRole('radio', { name: /：나/ }));
  expect(screen.getByRole('radio', { checked: true }).getAttribute('aria-label')).toMatch(/：나/);

  // The server repeats what it has said of a round: one that got lost says nothing of another answer.
  await finish();
  await act(async () => judge(Promise.reject(new Error('断了'))));
  await finish();
  await act(async () => judge(Promise.reject(new Error('断了'))));
  fireEvent.click(screen.getByRole('radio', { name: /：가/ }));
  await finish();
  const [, lost, again, changed] = requests.flatMap(({ body }) => body?.runId ?? []);
  expect(again).toBe(lost);
  expect(changed).not.toBe(lost);
});
