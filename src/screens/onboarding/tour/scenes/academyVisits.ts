import type { FingerKeyframe } from '../fingerTrack';

const TAB_WIDTH = 50;

/** The four panes that the finger opens, one after the other, by their place among so many. */
export function visitedPanes(count: number): [number, number, number, number] {
  const last = count - 1;
  return [0, Math.min(2, last), Math.min(4, last), last];
}

/** The places of the line under the open tab. */
export function underlineStops(count: number): [position: number, x: number][] {
  const x = visitedPanes(count).map((pane) => 16 + TAB_WIDTH * pane) as [number, number, number, number];
  return [
    [39, x[0]],
    [42, x[1]],
    [59, x[1]],
    [62, x[2]],
    [79, x[2]],
    [82, x[3]],
  ];
}

/** Drags the thumb over to the Academy, then taps three tabs. */
export function academyFingerTrack(count: number): FingerKeyframe[] {
  const [, first, second, third] = visitedPanes(count).map((pane) => 15 + TAB_WIDTH * pane) as [
    number,
    number,
    number,
    number,
  ];
  return [
    [0, 40, 628, 1, 0],
    [4, 40, 628, 1, 1],
    [15, 140, 628, 1, 1],
    [19, 140, 628, 1, 0],
    [33, first, 4, 1, 0],
    [36, first, 4, 1, 1],
    [39, first, 4, 0.8, 1],
    [42, first, 4, 1, 1],
    [56, second, 4, 1, 1],
    [59, second, 4, 0.8, 1],
    [62, second, 4, 1, 1],
    [76, third, 4, 1, 1],
    [79, third, 4, 0.8, 1],
    [82, third, 4, 1, 1],
    [88, third, 4, 1, 0],
  ];
}
