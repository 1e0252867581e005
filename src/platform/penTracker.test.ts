import { expect, it } from 'vitest';
import { trackPen } from './penTracker';

function record(isEmpty = true) {
  const seen: string[] = [];
  const touch = trackPen({
    isEmpty: () => isEmpty,
    began: (x, y) => seen.push(`began ${x},${y}`),
    moved: (x, y) => seen.push(`${x},${y}`),
    ended: () => seen.push('ended'),
  });
  return { seen, ...touch };
}

it('follows the first finger alone', () => {
  const { seen, down, move, up } = record();
  down(4, 0, 0);
  move(4, 5, 0);
  down(7, 90, 90);
  move(7, 80, 80);
  up(7);
  move(4, 9, 0);
  up(4);
  expect(seen).toEqual(['began 0,0', '5,0', '9,0', 'ended']);
});

it('takes the trembling of a tap for no movement, and loses nothing of a stroke', () => {
  const { seen, down, move, up } = record();
  down(1, 10, 10);
  move(1, 10.8, 10.4);
  up(1);
  expect(seen.splice(0)).toEqual(['began 10,10', 'ended']);
  down(1, 10, 10);
  move(1, 11, 10);
  move(1, 12, 10);
  expect(seen).toEqual(['began 10,10', '11,10', '12,10']);
});

it('takes it for a dot beside other ink', () => {
  const { seen, down, move, up } = record(false);
  down(1, 10, 10);
  move(1, 10.8, 10.4);
  up(1);
  expect(seen).toEqual(['began 10,10', '10.8,10.4', 'ended']);
});
