export interface Pen {
  isEmpty(): boolean;
  began(x: number, y: number): void;
  moved(x: number, y: number): void;
  ended(): void;
}

/**
 * A resting finger trembles, so only longer ways are writing. Beside other ink even a tiny one counts: it may be the
 * dot of an i or the mark under a letter.
 */
const TREMBLE = 1.5;

/** Follows the finger that touched first and ignores all others. */
export function trackPen(pen: Pen) {
  let finger: number | null = null;
  let start = { x: 0, y: 0 };
  /** Points that may only be trembling; kept back until the finger sets off. */
  let held: { x: number; y: number }[] = [];
  let resting = true;
  return {
    down(id: number, x: number, y: number): void {
      if (finger !== null) return;
      finger = id;
      start = { x, y };
      held = [];
      resting = pen.isEmpty();
      pen.began(x, y);
    },
    move(id: number, x: number, y: number): void {
      if (id !== finger) return;
      held.push({ x, y });
      if (resting && Math.hypot(x - start.x, y - start.y) < TREMBLE) return;
      resting = false;
      for (const point of held.splice(0)) pen.moved(point.x, point.y);
    },
    up(id: number): void {
      if (id !== finger) return;
      finger = null;
      pen.ended();
    },
  };
}
