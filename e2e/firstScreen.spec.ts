import { gzipSync } from 'node:zlib';
import { type APIRequestContext, expect, type Page, test } from '@playwright/test';
import { APP_CONFIGS } from '../src/core/edition';
import { button, startSignedIn } from './signedIn';

const LIMIT_KB = 450;
const PAD = '[data-testid=write-canvas]';

/** Waits until nothing covers the place any more, and answers which scripts the page had asked for by then. */
function scriptsUntilUsable(place: string): Promise<string[]> {
  return new Promise((resolve) => {
    function look(): void {
      const wanted = document.querySelector(place);
      const { x = 0, y = 0, width = 0, height = 0 } = wanted?.getBoundingClientRect() ?? {};
      if (!wanted?.contains(document.elementFromPoint(x + width / 2, y + height / 2))) {
        requestAnimationFrame(look);
        return;
      }
      const now = performance.now();
      const files = performance.getEntriesByType('resource').filter(({ startTime }) => startTime <= now);
      resolve(files.map(({ name }) => name).filter((name) => name.endsWith('.js')));
    }
    look();
  });
}

async function startAgain(page: Page, request: APIRequestContext, place: string) {
  await page.reload({ waitUntil: 'commit' });
  const files = await page.evaluate(scriptsUntilUsable, place);
  const bodies = await Promise.all(files.map(async (file) => (await request.get(file)).body()));
  return bodies.reduce((sum, body) => sum + gzipSync(body).length, 0) / 1000;
}

for (const { variant } of Object.values(APP_CONFIGS)) {
  test(`the ${variant} edition loads little before its first screen, whoever starts it`, async ({
    page,
    request,
  }) => {
    await page.goto(`/?edition=${variant}`);
    await button(page, '同意并继续').click();
    await button(page, '随便逛逛').waitFor();
    const signIn = await startAgain(page, request, '[aria-label=随便逛逛]');
    await button(page, '随便逛逛').click();
    await page.locator(PAD).waitFor();
    const guest = await startAgain(page, request, PAD);

    await page.evaluate(() => localStorage.clear());
    await startSignedIn(page, request, variant);
    const learner = await startAgain(page, request, PAD);
    for (const kilobytes of [signIn, guest, learner]) expect(kilobytes).toBeLessThan(LIMIT_KB);
  });
}
