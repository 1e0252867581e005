export const STROKE_MS = 560;
const GAP_MS = 140;
/** How long the whole drawing stays before it begins again. */
const REST_MS = 1000;
/** The longest step of the clock, so that a page that was busy continues where it stood. */
const LONGEST_STEP_MS = 100;
const SLOW = 1100 / 560;

const EXACT = 1e-9;

/** The clock of a stroke-order demonstration: it goes through the strokes again and again. */
export class StrokeOrderPlayer {
  elapsed = 0;
  index = 0;
  playing = true;
  slow = false;
  count = 0;
  private normal: number[] = [];
  private starts: number[] = [];
  private total = 0;
  private readonly listeners = new Set<() => void>();

  emit(): void {
    for (const listener of this.listeners) listener();
  }

  start(durations: number[]): void {
    this.count = durations.length;
    this.normal = durations;
    this.rebuild();
    this.elapsed = 0;
    this.index = 0;
    this.playing = true;
    this.emit();
  }

  togglePlaying(): void {
    this.playing = !this.playing;
    this.emit();
  }

  /** The current stroke keeps its share of what is drawn. */
  toggleSlow(): void {
    const drawn = Math.min(1, Math.max(0, this.progress(this.index)));
    this.slow = !this.slow;
    this.rebuild();
    this.elapsed = this.startOf(this.index) + drawn * this.duration(this.index);
    this.emit();
  }

  /** Shows the stroke finished, and waits there. */
  seek(i: number): void {
    if (this.count === 0) return;
    this.playing = false;
    this.index = Math.min(this.count - 1, Math.max(0, i));
    this.elapsed = this.startOf(this.index) + this.duration(this.index);
    this.emit();
  }

  /** Negative before the stroke has begun, above 1 after its end. */
  progress(i: number): number {
    const drawn = (this.elapsed - this.startOf(i)) / this.duration(i);
    return Math.abs(drawn - 1) < EXACT ? 1 : drawn;
  }

  tick(ms: number): void {
    if (!this.playing || this.count === 0) return;
    this.elapsed += Math.min(LONGEST_STEP_MS, Math.max(0, ms));
    if (this.elapsed > this.total + REST_MS) this.elapsed = 0;
    this.index = this.starts.findLastIndex((start) => start <= this.elapsed);
    this.emit();
  }

  duration(i: number): number {
    return (this.normal[i] ?? STROKE_MS) * (this.slow ? SLOW : 1);
  }

  startOf(i: number): number {
    return this.starts[i] ?? 0;
  }

  rebuild(): void {
    this.total = 0;
    this.starts = this.normal.map((_, i) => {
      const start = this.total;
      this.total += this.duration(i) + GAP_MS;
      return start;
    });
  }

  readonly subscribe = (listener: () => void): (() => void) => {
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  };
}
