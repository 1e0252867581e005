import { fileURLToPath } from 'node:url';
import { expect, test } from '@playwright/test';
import { button, startSignedIn } from './signedIn';

const PHOTO = fileURLToPath(new URL('../src/assets/wallpapers/light/cherry-dawn.jpg', import.meta.url));

test('a learner changes their picture, and it is there on the next start', async ({ page, request }) => {
  await startSignedIn(page, request);
  await button(page, '我的').click();
  await button(page, '登录与账号').click();
  const chosen = page.waitForEvent('filechooser');
  await button(page, '更换头像').click();
  await (await chosen).setFiles(PHOTO);
  await expect(page.getByText('头像已更新')).toBeVisible();

  await page.reload();
  await button(page, '我的').waitFor();
  const picture = page.locator('img[src*="/pictures/"]').first();
  await expect
    .poll(() => picture.evaluate((image: HTMLImageElement) => image.naturalWidth))
    .toBeGreaterThan(0);
});
