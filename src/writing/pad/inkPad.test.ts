import { expect, it, vi } from 'vitest';
import { createInkPad } from './inkPad';

function padWithOwner() {
  const owner = { onStrokeEnd: vi.fn(), onInkChange: vi.fn() };
  const pad = createInkPad(() => owner);
  pad.resize(300, 200.5);
  const write = (...points: [number, number][]) => {
    const [[x, y] = [0, 0], ...rest] = points;
    pad.began(x, y);
    for (const point of rest) pad.moved(...point);
    pad.ended();
  };
  return { ...owner, pad, write };
}

it('hands over all strokes after each one, in a list of its own', () => {
  const { pad, write, onStrokeEnd } = padWithOwner();
  write([1.5, 2.4], [-3.6, 400]);
  write([5, 5], [5, 5]);
  const second = [
    [5, 5],
    [5, 5],
  ];
  const first = [
    [2, -4],
    [2, 400],
  ];
  expect(onStrokeEnd.mock.calls).toEqual([
    [[first], 300, 200.5],
    [[first, second], 300, 200.5],
  ]);
  expect(pad.getInk()).toEqual({ strokes: [first, second], width: 300, height: 200.5 });
});

it('knows how large it was while it is put away', () => {
  const { pad, write } = padWithOwner();
  write([1, 1], [2, 9]);
  pad.resize(0, 0);
  expect(pad.getInk()).toMatchObject({ width: 300, height: 200.5 });
});

it('keeps the ink in its middle while the device is turned, and back', () => {
  const { pad, write } = padWithOwner();
  write([150, 100], [160, 120]);
  pad.resize(200.5, 300);
  expect(pad.getInk().strokes).toEqual([
    [
      [101, 111],
      [149, 169],
    ],
  ]);
  expect(pad.drawn.getState().finished[0]?.path).toBe('M101 149L111 169');
  pad.resize(300, 200.5);
  expect(pad.getInk().strokes).toEqual([
    [
      [150, 160],
      [100, 120],
    ],
  ]);
});

it('leaves ink alone that was there before the pad knew its size', () => {
  const pad = createInkPad(() => ({ onStrokeEnd() {} }));
  pad.began(150, 100);
  pad.moved(160, 120);
  pad.ended();
  pad.resize(300, 200);
  expect(pad.getInk()).toEqual({
    strokes: [
      [
        [150, 160],
        [100, 120],
      ],
    ],
    width: 300,
    height: 200,
  });
});

it('takes a tap beside other ink for a dot', () => {
  const { pad, write } = padWithOwner();
  write([1, 1], [2, 9]);
  write([5, 5]);
  expect(pad.getInk().strokes[1]).toEqual([
    [5, 5],
    [5, 5],
  ]);
  expect(pad.drawn.getState().finished[1]?.path).toBe('M5 5L5 5');
});

it('takes a tap on an empty pad for no stroke', () => {
  const { pad, write, onStrokeEnd, onInkChange } = padWithOwner();
  write([5, 5]);
  expect(onStrokeEnd).not.toHaveBeenCalled();
  expect(onInkChange.mock.calls).toEqual([[false], [true]]);
  expect(pad.isEmpty()).toBe(true);
});

it('drops the rest of a stroke that was cleared away', () => {
  const { pad, write, onStrokeEnd, onInkChange } = padWithOwner();
  pad.began(1, 1);
  pad.moved(2, 2);
  pad.clear();
  pad.moved(3, 3);
  pad.ended();
  expect(onInkChange.mock.calls).toEqual([[false], [true], [true]]);
  expect(onStrokeEnd).not.toHaveBeenCalled();
  write([1, 1], [2, 2]);
  expect(onStrokeEnd).toHaveBeenCalledOnce();
});

it('takes back the last finished stroke and leaves the one being written', () => {
  const { pad, write, onInkChange } = padWithOwner();
  write([1, 1], [2, 2]);
  pad.began(5, 5);
  pad.undo();
  expect(pad.getInk().strokes).toEqual([]);
  expect(onInkChange).toHaveBeenLastCalledWith(false);
  pad.moved(6, 6);
  pad.ended();
  pad.undo();
  expect(onInkChange).toHaveBeenLastCalledWith(true);
});
