import type { Locator } from '@playwright/test';

/**
 * Two taps on the same spot, the second 100 ms after the first, or later by as long as the page is busy in between.
 * The page makes them itself: from outside, the second comes whenever a loaded machine gets round to it.
 */
export async function doubleTap(target: Locator, busyMs = 0): Promise<void> {
  await target.click({ trial: true });
  await target.evaluate(async (element, busyFor) => {
    const { x, y, width, height } = element.getBoundingClientRect();
    const tap = () =>
      document
        .elementFromPoint(x + width / 2, y + height / 2)
        ?.dispatchEvent(new MouseEvent('click', { bubbles: true, cancelable: true }));
    const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

    tap();
    await wait(100);
    const end = performance.now() + busyFor;
    while (performance.now() < end);
    // Whatever the page had planned for the meantime comes first.
    await wait(0);
    tap();
  }, busyMs);
}
