import { expect, test } from '@playwright/test';

test('each edition opens by its address', async ({ page }) => {
  await page.goto('/?edition=japanese');
  await expect(page).toHaveTitle('诺瓦日语');
  await page.goto('/');
  await expect(page).toHaveTitle('诺瓦韩语');
});
