import { gzipSync } from 'node:zlib';
import { type APIRequestContext, expect, type Page, test } from '@playwright/test';
import { APP_CONFIGS } from '../src/core/edition';
import { button, startSignedIn } from './signedIn';
import { PAD, whenUsable } from './usable';

const LIMIT_KB = 450;

async function startAgain(page: Page, request: APIRequestContext, place: string) {
  await page.reload({ waitUntil: 'commit' });
  const { scripts } = await page.evaluate(whenUsable, place);
  const bodies = await Promise.all(scripts.map(async (file) => (await request.get(file)).body()));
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
