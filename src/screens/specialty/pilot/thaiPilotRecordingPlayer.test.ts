import { expect, test } from 'vitest';
import { createThaiPilotRecordingPlayer, type ThaiPilotAudioDriver } from './thaiPilotRecordingPlayer';

/** Recordings that begin and end when the test says so. */
function setUp() {
  const told: string[] = [];
  const drivers: { begin(): void; fail(): void; end(): void; stops: number; starts: number }[] = [];
  const createDriver = (): ThaiPilotAudioDriver => {
    let resolve = () => {};
    let reject = (_: Error) => {};
    let listener: (() => void) | undefined;
    const driver = {
      begin: () => resolve(),
      fail: () => reject(new Error('no connection')),
      end: () => listener?.(),
      stops: 0,
      starts: 0,
    };
    drivers.push(driver);
    return {
      start: () => {
        driver.starts += 1;
        return new Promise<void>((...settle) => {
          [resolve, reject] = settle;
        });
      },
      stop: async () => {
        driver.stops += 1;
      },
      onEnd(heard) {
        listener = heard;
        return () => {
          listener = undefined;
        };
      },
    };
  };
  const player = createThaiPilotRecordingPlayer(createDriver, ({ phase, url = '' }) =>
    told.push(`${phase} ${url}`.trim()),
  );
  return { player, told, drivers };
}

const settled = () => new Promise((resolve) => setTimeout(resolve));

test('a recording that begins after the next one was asked for is stopped, and never told', async () => {
  const { player, told, drivers } = setUp();
  void player.play('A');
  await settled();
  void player.play('B');
  await settled();
  drivers[1]?.begin();
  await settled();
  expect(told).toEqual(['loading A', 'loading B', 'playing B']);
  const { stops = 0 } = drivers[0] ?? {};
  drivers[0]?.begin();
  await settled();
  expect(drivers[0]?.stops).toBe(stops + 1);
  await player.dispose();
  drivers[1]?.end();
  await player.play('C');
  expect(told).toHaveLength(3);
});

test('a repeated recording begins again at its end, until it fails', async () => {
  const { player, told, drivers } = setUp();
  void player.play('A', true);
  await settled();
  drivers[0]?.end();
  drivers[0]?.begin();
  await settled();
  drivers[0]?.end();
  await settled();
  drivers[0]?.begin();
  await settled();
  expect([drivers[0]?.starts, ...told]).toEqual([2, 'loading A', 'playing A', 'playing A']);
  drivers[0]?.end();
  await settled();
  drivers[0]?.fail();
  await settled();
  expect(told.at(-1)).toBe('error A');
});
