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
