import { beforeEach, expect, test, vi } from 'vitest';
import { readJson } from '../../../core/storage/storedJson';
import type { RadioReminderSlot } from '../../../platform/radioMedia';
import { playReminded } from './playReminded';
import { radio, setRadio } from './radioStore';
import { readReminders, toggleReminder } from './reminders';

const device = vi.hoisted(() => ({
  schedules: [] as string[],
  isAllowed: true,
  shows: true,
  pending: null as string | null,
}));
vi.mock('../../../platform/radioMedia', () => ({
  radioMedia: () => ({
    async schedule(slots: string) {
      device.schedules.push(slots);
      return device.shows;
    },
    async pendingEpisode() {
      const id = device.pending;
      device.pending = null;
      return id;
    },
    playbackCommand() {},
    playbackDeadline() {},
  }),
}));
vi.mock('../../../platform/learningReminder', () => ({
  requestNotificationPermission: async () => device.isAllowed,
}));

beforeEach(() => setRadio({ loadedScope: 'radio:v1:u1:kr' }));

test('reminders are kept once the device has agreed, and sent in the order of the day', async () => {
  await toggleReminder('21:00');
  await toggleReminder('07:00');
  expect(readJson('radio:v1:u1:kr:reminders')).toEqual(['21:00', '07:00']);
  const slots = JSON.parse(device.schedules.at(-1) ?? '') as RadioReminderSlot[];
  expect(slots.map(({ hour, enabled }) => [hour, enabled])).toEqual([
    [7, true],
    [9, false],
    [12, false],
    [18, false],
    [21, true],
    [22, false],
  ]);

  device.isAllowed = false;
  await expect(toggleReminder('09:00')).rejects.toThrow('请在系统设置中允许通知');
  Object.assign(device, { isAllowed: true, shows: false });
  await expect(toggleReminder('09:00')).rejects.toThrow('系统通知已关闭');
  expect(readReminders()).toEqual(['21:00', '07:00']);
});

test('the episode of a reminder waits until the tab is in sight', async () => {
  const programme = { channel: 'c', channelTitle: '', level: '', title: '', lineCount: 3 };
  setRadio({ programmes: ['p0', 'p1'].map((id) => ({ ...programme, id })), isOpen: false });
  device.pending = 'p1';
  await playReminded();
  expect(device.pending).toBe('p1');
  setRadio({ isOpen: true });
  await playReminded();
  expect(device.pending).toBeNull();
  expect(radio()).toMatchObject({ mode: 'radio', episodeId: 'p1' });
  setRadio({ isOpen: false });
});
