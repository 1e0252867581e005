import type { Locator } from '@playwright/test';

let rested = 0;

/**
 * Two taps of a finger on the same spot, `apart` ms from each other. A busy page hears of the second one later, by
 * `late` ms. Both tell their own time, so that neither a busy machine nor a quick test makes a difference.
 */
export async function doubleTap(target: Locator, { apart = 100, late = 0 } = {}): Promise<void> {
  await target.click({ trial: true });
  const { x = 0, y = 0, width = 0, height = 0 } = (await target.boundingBox()) ?? {};
  const page = target.page();
  const browser = await page.context().newCDPSession(page);
  // The hand has rested since whatever was pressed before.
  const begun = Math.max(Date.now(), rested) + 1000;
  rested = begun;
  const tap = async (after: number) => {
    const timestamp = (begun + after) / 1000;
    const touchPoints = [{ x: x + width / 2, y: y + height / 2 }];
    await browser.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints, timestamp });
    await browser.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [], timestamp });
  };
  await tap(0);
  await new Promise((resolve) => setTimeout(resolve, apart + late));
  await tap(apart);
  await browser.detach();
}
