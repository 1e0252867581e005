import { beforeEach, expect, test, vi } from 'vitest';
import { useLearner } from '../../../core/learner';
import { storage } from '../../../core/storage/storage';
import type { RadioQueueRequest, RadioWord } from '../../../platform/radioMedia';
import { setSleepTimer } from './clock';
import { start, toggle } from './playback';
import { radio, setRadio } from './radioStore';

const device = vi.hoisted(() => ({
  queues: [] as string[],
  deadlines: [] as number[],
  refuses: false,
  whileLookingUp: () => {},
}));
vi.mock('../../../platform/radioMedia', () => ({
  radioMedia: () => ({
    async startQueue(queue: string) {
      if (device.refuses) throw new Error('无法启动电台');
      device.queues.push(queue);
    },
    async cached() {
      device.whileLookingUp();
      return null;
    },
    playbackCommand() {},
    playbackDeadline: (ms: number) => void device.deadlines.push(ms),
  }),
}));

const word: RadioWord = { id: 'a', term: 'a', reading: '', meaning: '', source: 'today' };
const lastQueue = () => JSON.parse(device.queues.at(-1) ?? '{}') as RadioQueueRequest;

beforeEach(() => {
  Object.assign(device, { queues: [], deadlines: [], refuses: false, whileLookingUp() {} });
  useLearner.setState({ status: 'guest', user: null });
  storage.setItem('radio-recording:kr:false:a', 'https://sound/a');
  setRadio({ queue: [word], deadline: null });
});

test('a line that repeats on the radio holds up no tape', async () => {
  setRadio({ sentenceLoop: true });
  await start('walkman');
  expect(lastQueue().sentenceLoop).toBe(false);
  setRadio({ sentenceLoop: false });
});

test('after a player that would not start, the play key begins anew', async () => {
  device.refuses = true;
  await start('walkman');
  expect(radio()).toMatchObject({ errorText: '无法启动电台', activeMode: null });
  device.refuses = false;
  toggle('walkman');
  await vi.waitFor(() => expect(device.queues).toHaveLength(1));
});

test('the player knows the timer of now: one that was set while it was loading, and a longer night', async () => {
  device.whileLookingUp = () => radio().deadline ?? setSleepTimer(30);
  await start('walkman');
  expect(device.deadlines.at(-1)).toBe(radio().deadline);
  expect(device.deadlines).toHaveLength(2);

  setRadio({ sleepOptions: { noise: 'rain', noiseVolume: 0.25 } });
  setSleepTimer(60);
  await start('walkman');
  expect(lastQueue()).toMatchObject({ deadline: radio().deadline, noise: 'rain' });
});
