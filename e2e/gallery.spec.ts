import { expect, test } from '@playwright/test';

const SECTIONS = ['theme', 'controls', 'cards', 'headers', 'states', 'layers'];
const RAW_KEY = /(^|\s)(common|nav|settings|auth)\.[a-z]\w+/;

for (const [language, colorScheme] of [
  ['简体', 'light'],
  ['繁體', 'dark'],
  ['English', 'dark'],
] as const) {
  test(`every component draws itself in ${language}, ${colorScheme}`, async ({ page }) => {
    const failures: Error[] = [];
    page.on('pageerror', (error) => failures.push(error));
    await page.emulateMedia({ colorScheme });
    await page.goto('/?gallery');
    await page.getByRole('tab', { name: language }).click();
    for (const section of SECTIONS) {
      await page.getByRole('tab', { name: section, exact: true }).click();
      await expect(page.getByRole('tab', { name: section, selected: true })).toBeVisible();
      expect(await page.locator('#root').innerText()).not.toMatch(RAW_KEY);
      const overflow = await page.evaluate(() => document.documentElement.scrollWidth - window.innerWidth);
      expect(overflow, section).toBeLessThanOrEqual(0);
    }
    expect(failures).toEqual([]);
  });
}

test('a list of 2000 rows builds fewer than a hundred, also far down', async ({ page }) => {
  await page.goto('/?gallery');
  await page.getByRole('tab', { name: 'layers' }).click();
  await page.getByRole('button', { name: 'LongList 2000' }).click();
  const rows = page.getByRole('dialog', { name: 'LongList' }).getByRole('radio');
  for (let pull = 0; pull < 8; pull++) {
    await rows.last().scrollIntoViewIfNeeded();
    await page.waitForTimeout(300);
    expect(await rows.count()).toBeLessThan(100);
  }
  await expect(rows.last()).toHaveAccessibleName(/^\d{3}$/);
});

test('a small control takes touches beside it too', async ({ page }) => {
  await page.goto('/?gallery');
  await page.getByRole('tab', { name: 'cards' }).click();
  const back = await page.getByRole('button', { name: '返回', exact: true }).boundingBox();
  if (back) await page.touchscreen.tap(back.x - 6, back.y - 6);
  await expect(page.getByRole('tab', { name: 'theme', selected: true })).toBeVisible();
});
