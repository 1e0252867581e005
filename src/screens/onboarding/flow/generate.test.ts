import { beforeEach, expect, test, vi } from 'vitest';
import { useLearner } from '../../../core/learner';
import { storage } from '../../../core/storage/storage';
import { readLastAcademyPane } from '../../../courses/academyPanes';
import { useToasts } from '../../../ui/toasts';
import { HomeCoachMarks } from '../homeCoachMarks';
import { isOnboardingDone } from '../onboardingDone';

const log = vi.hoisted(() => [] as string[]);
const guides = vi.hoisted(() => ({ answer: true }));
vi.mock('../../../core/endpoints/guideApi', () => ({
  guideApi: {
    completeGuide: async (key: string) => (guides.answer ? log.push(key) : new Promise(() => {})),
  },
}));
const { generate } = await import('./generate');

const saves = (name: string) => async (value: unknown) => log.push(`${name} ${value}`);
const refuses = async () => {
  throw new Error('not now');
};
const plan = {
  answers: {
    purposes: ['travel'],
    level: 'zero',
    goal: 35,
    reminderTime: '7:30',
    reminderEnabled: true,
  } as const satisfies object,
  bookId: 'kitchen',
  shownFor: 0,
  saveBook: saves('book'),
  saveGoal: saves('goal'),
  onBookRefused: (message: string) => log.push(`refused: ${message}`),
  onComplete: () => log.push('complete'),
};
const run = (more: Partial<typeof plan> = {}) =>
  generate({ ...plan, ...more, answers: { ...plan.answers, purposes: [...plan.answers.purposes] } });

const signIn = (id: string) => useLearner.setState({ status: 'authenticated', user: { id } });

beforeEach(() => {
  log.length = 0;
  storage.clear();
  useToasts.setState([], true);
  signIn('7');
});

test('the plan is saved in its order, and only then the learner is through', async () => {
  await run();
  expect(log).toEqual([
    'book kitchen',
    'goal 35',
    'native_app_onboarding_kr',
    'native_app_onboarding',
    'complete',
  ]);
  expect([isOnboardingDone('7'), HomeCoachMarks.isPending('7')]).toEqual([true, true]);
  expect(readLastAcademyPane('kr')).toBe('scenario');
  expect(storage.getItem('onboarding-reminder-time')).toBe('7:30');
});

test('whoever closes the page while the plan shows has it saved, and the server knows that they are through', async () => {
  void run({ shownFor: 60_000 });
  await vi.waitFor(() => expect(log).toHaveLength(4));
  expect(log).toEqual(['book kitchen', 'goal 35', 'native_app_onboarding_kr', 'native_app_onboarding']);
  expect([isOnboardingDone('7'), HomeCoachMarks.isPending('7')]).toEqual([false, true]);
});

test('a refused book stops everything; a refused goal is told, and the learner gets in', async () => {
  await run({ saveBook: refuses });
  expect(log).toEqual(['refused: not now']);
  expect(isOnboardingDone('7')).toBe(false);

  log.length = 0;
  await run({ saveGoal: refuses });
  expect(log.at(-1)).toBe('complete');
  expect(useToasts.getState()).toHaveLength(1);
});

test('a server that is silent once the plan is saved keeps nobody at the door', async () => {
  vi.useFakeTimers();
  guides.answer = false;
  const through = run();
  await vi.advanceTimersByTimeAsync(4000);
  guides.answer = true;
  vi.useRealTimers();
  expect(log.at(-1)).toBe('complete');
  await through;
});

test.each(['saveBook', 'saveGoal'] as const)(
  'nothing reaches a learner who signs in during %s',
  async (save) => {
    await run({
      [save]: async () => {
        signIn('8');
        return 0;
      },
    });
    expect(log.filter((line) => !/^(book|goal) /.test(line))).toEqual([]);
    expect([isOnboardingDone('7'), isOnboardingDone('8')]).toEqual([false, false]);
    if (save === 'saveBook') expect([log, readLastAcademyPane('kr')]).toEqual([[], null]);
  },
);
