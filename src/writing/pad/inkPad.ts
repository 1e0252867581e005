import { createStore } from 'zustand/vanilla';
import type { InkStroke, InkTrace } from '../../core/records/ink';
import type { Pen } from '../../platform/penTracker';

interface DrawnStroke {
  stroke: InkStroke;
  path: string;
}

interface InkOwner {
  /** Called after every finished stroke with all of them, the new one last. */
  onStrokeEnd(strokes: InkStroke[], width: number, height: number): void;
  onInkChange?(empty: boolean): void;
}

export interface InkPad extends Pen {
  drawn: ReturnType<typeof createDrawn>;
  resize(width: number, height: number): void;
  clear(): void;
  undo(): void;
  drop(count: number): void;
  isEmpty(): boolean;
  isWriting(): boolean;
  getInk(): InkTrace;
}

const createDrawn = () =>
  createStore<{ finished: DrawnStroke[]; live: string }>(() => ({ finished: [], live: '' }));

/** `stroke` stays the same object, because a reading that is under way checks whether it is still on the pad. */
function moveInk({ stroke }: DrawnStroke, right: number, down: number): DrawnStroke {
  const [xs, ys] = stroke;
  xs.forEach((x, i) => {
    xs[i] = x + right;
  });
  ys.forEach((y, i) => {
    ys[i] = y + down;
  });
  return { stroke, path: xs.map((x, i) => `${i === 0 ? 'M' : 'L'}${x} ${ys[i]}`).join('') };
}

/** The ink of one canvas. Drawn lines are in a store of their own, so that a moving finger redraws only one line. */
export function createInkPad(owner: () => InkOwner): InkPad {
  const drawn = createDrawn();
  let live: InkStroke | null = null;
  let size = { width: 0, height: 0 };

  const strokes = () => drawn.getState().finished.map(({ stroke }) => stroke);
  const tellInk = () => owner().onInkChange?.(isEmpty());
  const isEmpty = () => !live && drawn.getState().finished.length === 0;

  function addPoint([xs, ys]: InkStroke, x: number, y: number) {
    xs.push(Math.round(x));
    ys.push(Math.round(y));
    const path = `${drawn.getState().live}${xs.length === 1 ? 'M' : 'L'}${xs.at(-1)} ${ys.at(-1)}`;
    drawn.setState({ live: path });
  }

  return {
    drawn,
    isEmpty,
    isWriting: () => live !== null,
    began(x, y) {
      if (live) return;
      live = [[], []];
      addPoint(live, x, y);
      tellInk();
    },
    moved(x, y) {
      if (live) addPoint(live, x, y);
    },
    ended() {
      const stroke = live;
      // Beside other ink a tap is the dot of an i or a mark under a letter; alone it is an accident.
      if (stroke?.[0].length === 1 && drawn.getState().finished.length > 0) {
        addPoint(stroke, stroke[0][0] as number, stroke[1][0] as number);
      }
      const { finished, live: path } = drawn.getState();
      live = null;
      const accepted = stroke !== null && stroke[0].length > 1;
      drawn.setState({ live: '', finished: accepted ? [...finished, { stroke, path }] : finished });
      tellInk();
      if (accepted) owner().onStrokeEnd(strokes(), size.width, size.height);
    },
    resize(width, height) {
      // A hidden pad has no size. Its ink is then read with the last size.
      if (width <= 0) return;
      const before = size;
      size = { width, height };
      // On a busy device the first strokes are there before the first layout.
      if (before.width === 0) return;
      // When the device is turned, the ink moves with the centre, where the model text is.
      const right = Math.trunc((width - before.width) / 2);
      const down = Math.trunc((height - before.height) / 2);
      if (right === 0 && down === 0) return;
      drawn.setState(({ finished }) => ({ finished: finished.map((ink) => moveInk(ink, right, down)) }));
    },
    clear() {
      live = null;
      drawn.setState({ finished: [], live: '' });
      tellInk();
    },
    undo() {
      drawn.setState(({ finished }) => ({ finished: finished.slice(0, -1) }));
      tellInk();
    },
    drop(count) {
      drawn.setState(({ finished }) => ({ finished: finished.slice(count) }));
      tellInk();
    },
    getInk: () => ({ strokes: strokes(), ...size }),
  };
}
