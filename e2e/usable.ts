/** Where a learner writes: the first thing that the study page is good for. */
export const PAD = '[data-testid=write-canvas]';

/**
 * To be run in a page that has just been opened: waits until nothing covers the place any more, and answers how many
 * milliseconds that took and which scripts it needed: those that the page fetches in the background from then on may
 * begin while the launch screen still fades.
 */
export function whenUsable(place: string): Promise<{ time: number; scripts: string[] }> {
  return new Promise((resolve) => {
    function look(): void {
      const wanted = document.querySelector(place);
      const { x = 0, y = 0, width = 0, height = 0 } = wanted?.getBoundingClientRect() ?? {};
      if (!wanted?.contains(document.elementFromPoint(x + width / 2, y + height / 2))) {
        requestAnimationFrame(look);
        return;
      }
      const time = performance.now();
      const [background] = performance.getEntriesByName('first-screen-stands');
      const needed = Math.min(time, background?.startTime ?? time);
      const files = performance.getEntriesByType('resource').filter(({ startTime }) => startTime <= needed);
      resolve({ time, scripts: files.map(({ name }) => name).filter((name) => name.endsWith('.js')) });
    }
    look();
  });
}
