import { readFileSync } from 'node:fs';
import { basename } from 'node:path';
import { gzipSync } from 'node:zlib';
import { type APIRequestContext, expect, type Page, test } from '@playwright/test';
import { APP_CONFIGS } from '../src/core/edition';
import { button, makeLearner, startSignedIn } from './signedIn';
import { PAD, whenUsable } from './usable';

const LIMIT_KB = 450;

/** The file of each chunk, by the module that it was made for. */
function builtFiles(): [module: string, file: string][] {
  const manifest = JSON.parse(readFileSync('build/test/.vite/manifest.json', 'utf8')) as Record<
    string,
    { file: string }
  >;
  return Object.entries(manifest).map(([module, { file }]) => [module, basename(file)]);
}

/** How much code a start needs until the place can be used, and the languages whose content is in it. */
async function startAgain(page: Page, request: APIRequestContext, place: string) {
  await page.reload({ waitUntil: 'commit' });
  const { scripts } = await page.evaluate(whenUsable, place);
  // Every text that the first screens need has to come with them.
  expect(await page.content()).not.toMatch(/[>"](?:study|auth|common|nav)\.[a-zA-Z]/);
  const bodies = await Promise.all(scripts.map(async (file) => (await request.get(file)).body()));
  // A font's whole file is for rare characters.
  const resources = await page.evaluate(() => JSON.stringify(performance.getEntriesByType('resource')));
  const files = JSON.parse(resources) as PerformanceResourceTiming[];
  expect(files.filter(({ name, decodedBodySize }) => /woff2$/.test(name) && decodedBodySize > 1e6)).toEqual(
    [],
  );
  const names = scripts.map((file) => basename(file));
  const modules = builtFiles().flatMap(([module, file]) => (names.includes(file) ? module : []));
  return {
    kilobytes: bodies.reduce((sum, body) => sum + gzipSync(body).length, 0) / 1000,
    languages: new Set(modules.flatMap((module) => /\/data\/(\w+)\/words\//.exec(module)?.[1] ?? [])),
  };
}

for (const { variant, languageCode } of Object.values(APP_CONFIGS)) {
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

    for (const { kilobytes } of [signIn, guest, learner]) expect(kilobytes).toBeLessThan(LIMIT_KB);
    expect([...signIn.languages]).toEqual([]);
    // The first word can be on the screen before its book has come.
    for (const { languages } of [guest, learner]) {
      expect([...languages].filter((language) => language !== languageCode)).toEqual([]);
    }
  });
}

for (const [locale, agree, browse] of [
  ['zh-TW', '同意並繼續', '隨便逛逛'],
  ['en', 'Agree and continue', 'Browse as guest'],
] as const) {
  test.describe(() => {
    test.use({ locale });
    test(`a start in ${locale} loads as little`, async ({ page, request }) => {
      await page.goto('/?edition=korean');
      await button(page, agree).click();
      await button(page, browse).click();
      await page.locator(PAD).waitFor();
      expect((await startAgain(page, request, PAD)).kilobytes).toBeLessThan(LIMIT_KB);
    });
  });
}

test('fonts come one after the other, so that a slow line has room for the next page', async ({ page }) => {
  const asked: string[] = [];
  // None of them ever comes.
  await page.route('**/*.woff2', (route) => void asked.push(route.request().url()));
  await page.goto('/?edition=korean');
  await button(page, '同意并继续').click();
  await button(page, '随便逛逛').click();
  await page.locator(PAD).waitFor();
  // A family may come with the one that stands in for it.
  expect(asked.length).toBeLessThanOrEqual(2);
});

test.describe('in English', () => {
  test.use({ locale: 'en-US' });

  test('an apostrophe is as narrow as in an English font, though a Chinese one draws it', async ({
    page,
  }) => {
    await page.goto('/');
    const label = page.getByText('Don’t agree', { exact: true });
    await label.waitFor();
    const fontsHere = () =>
      page.evaluate(() =>
        [...document.fonts].filter(({ status }) => status === 'loaded').map(({ family }) => family),
      );
    await expect.poll(fontsHere).toContain('NotoSansSC-Regular');
    const share = await label.evaluate((element) => {
      const apostrophe = document.createRange();
      apostrophe.setStart(element.firstChild as Text, 3);
      apostrophe.setEnd(element.firstChild as Text, 4);
      return apostrophe.getBoundingClientRect().width / Number.parseFloat(getComputedStyle(element).fontSize);
    });
    expect(share).toBeLessThan(0.5);
  });

  test('a name on a tab is whole on a narrow phone, also when its font comes late', async ({
    page,
    request,
  }) => {
    await page.setViewportSize({ width: 320, height: 568 });
    let letFontsCome = () => {};
    const untilSeen = new Promise<void>((resolve) => {
      letFontsCome = resolve;
    });
    await page.route('**/*.woff2', async (route) => {
      await untilSeen;
      await route.continue();
    });
    const { identifier, password } = await makeLearner(request);
    await page.goto(`/?${new URLSearchParams({ learner: identifier, password })}`);
    await button(page, 'Academy').click();
    const name = button(page, 'Academy').getByText('Academy');
    await expect(name).toBeVisible();
    letFontsCome();
    const hasItsFont = (text: Element) => {
      const [family] = getComputedStyle(text).fontFamily.split(',');
      return [...document.fonts].some((font) => font.family === family && font.status === 'loaded');
    };
    await expect.poll(() => name.evaluate(hasItsFont)).toBe(true);
    await expect.poll(() => name.evaluate((text) => text.scrollWidth - text.clientWidth)).toBe(0);
  });
});
