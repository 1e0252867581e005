import { beforeEach, expect, test, vi } from 'vitest';
import { storage } from '../storage/storage';

const device = vi.hoisted(() => ({
  metadata: {} as Record<string, unknown>,
  reminder: null as null | {
    getStatus(): Promise<unknown>;
    setEnabled(...args: unknown[]): Promise<unknown>;
  },
  granted: true,
  asked: [] as unknown[][],
  tellFoldable: (_: unknown) => {},
  answerFoldable: (_: unknown) => {},
}));
vi.mock('../../platform/clientMetadata', () => ({ clientMetadata: () => device.metadata }));
vi.mock('../../platform/learningReminder', () => ({
  learningReminder: () => device.reminder,
  requestNotificationPermission: async () => device.granted,
}));
vi.mock('../../platform/foldableLayout', () => ({
  onFoldableChange: (listener: (answer: unknown) => void) => {
    device.tellFoldable = listener;
    return () => {};
  },
  foldableLayout: () => ({
    getIsFoldableWindow: () =>
      new Promise((resolve) => {
        device.answerFoldable = resolve;
      }),
  }),
}));

const { getStoreChannel } = await import('./storeChannel');
const { getLearningReminderStatus, parseReminderTime, reminderTimeLabel, setLearningReminderEnabled } =
  await import('./reminder');
const { getOnboardingReminder } = await import('./reminderWish');

beforeEach(() => {
  storage.clear();
  device.granted = true;
  device.asked = [];
  device.reminder = {
    getStatus: async () => {
      throw new Error('gone');
    },
    setEnabled: async (...args) => {
      device.asked.push(args);
      return true;
    },
  };
});

test.each([
  [{ storeChannel: 'huawei' }, 'huawei'],
  [{ storeChannel: 'elsewhere', androidDistribution: 'play' }, 'play'],
  [{}, 'direct'],
])('a build that tells %o comes from %s', (metadata, channel) => {
  device.metadata = metadata;
  expect(getStoreChannel()).toBe(channel);
});

test.each([
  [' 7:30 ', 7, 30],
  ['07:30', 7, 30],
  ['24:00', 20, 0],
  ['7:5', 20, 0],
  ['19:60', 20, 0],
  [null, 20, 0],
])('the reminder time %o reads as %i:%i', (text, hour, minute) => {
  expect(parseReminderTime(text)).toEqual({ hour, minute });
});

test('a refused permission keeps the wish and schedules nothing', async () => {
  device.granted = false;
  expect(await setLearningReminderEnabled(true, '7:30')).toBe(false);
  expect(getOnboardingReminder()).toEqual({ time: '7:30', enabled: true });
  expect(reminderTimeLabel()).toBe('每天 07:30');
  expect(storage.getItem('notif-enabled')).toBe('0');
  expect(device.asked).toEqual([]);
});

test('the stored mark stands in for a device that does not answer', async () => {
  expect(await setLearningReminderEnabled(true)).toBe(true);
  expect(device.asked).toEqual([[true, 20, 0]]);
  const time = { hour: 20, minute: 0, systemEnabled: false };
  expect(await getLearningReminderStatus()).toEqual({ scheduled: true, ...time, isUnknown: true });
  device.reminder = null;
  expect(await setLearningReminderEnabled(true)).toBe(false);
  expect(await getLearningReminderStatus()).toEqual({ scheduled: false, ...time });
});

test('after a sign-out the device still knows when it reminds', async () => {
  await setLearningReminderEnabled(true, '7:30');
  storage.clearUserScoped();
  device.reminder = {
    getStatus: async () => ({ scheduled: true, systemEnabled: true, hour: 7, minute: 30 }),
    setEnabled: async () => true,
  };
  await getLearningReminderStatus();
  expect(getOnboardingReminder()).toEqual({ time: '07:30', enabled: true });
});

test('a foldable’s event is newer than the answer to the first question', async () => {
  const { onFoldableWindowChange } = await import('./foldable');
  const changed = vi.fn();
  const forget = onFoldableWindowChange(changed);
  device.tellFoldable('folded');
  device.tellFoldable(true);
  device.answerFoldable(false);
  await Promise.resolve();
  expect(changed).toHaveBeenCalledTimes(1);
  forget();
});
