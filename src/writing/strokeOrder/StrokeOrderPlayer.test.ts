import { expect, it, vi } from 'vitest';
import { StrokeOrderPlayer } from './StrokeOrderPlayer';

function playing(durations = [560, 560, 560]) {
  const player = new StrokeOrderPlayer();
  player.start(durations);
  return player;
}

function run(player: StrokeOrderPlayer, ms: number) {
  for (let left = ms; left > 0; left -= 20) player.tick(Math.min(20, left));
}

it('writes stroke after stroke, rests, and begins again', () => {
  const player = playing();
  run(player, 700);
  expect([player.index, player.progress(0) > 1, player.progress(1), player.progress(2) < 0]).toEqual([
    1,
    true,
    0,
    true,
  ]);
  run(player, 2400);
  expect([player.index, player.elapsed]).toEqual([2, 3100]);
  player.tick(20);
  expect([player.index, player.elapsed]).toEqual([0, 0]);
});

it('shows a sought stroke finished and waits, also at the ends', () => {
  const player = playing();
  for (const [wanted, found] of [
    [1, 1],
    [-1, 0],
    [9, 2],
  ] as const) {
    player.togglePlaying();
    player.seek(wanted);
    expect([player.index, player.progress(found), player.playing]).toEqual([found, 1, false]);
  }
  const heard = vi.fn();
  player.subscribe(heard);
  player.tick(50);
  expect(heard).not.toHaveBeenCalled();
});

it('keeps a half-drawn stroke half drawn when it slows down', () => {
  const player = playing();
  run(player, 980);
  player.toggleSlow();
  expect(player.progress(1)).toBeCloseTo(0.5);
  expect(player.startOf(2)).toBeCloseTo(2480);
  player.start([560]);
  expect(player.slow).toBe(true);
});

it('does not jump after a pause of the page, and stands still without strokes', () => {
  const player = playing();
  player.tick(5000);
  expect(player.elapsed).toBe(100);
  player.start([]);
  player.tick(50);
  player.seek(3);
  expect([player.elapsed, player.index, player.playing]).toEqual([0, 0, true]);
});
