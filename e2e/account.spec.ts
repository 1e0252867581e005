import { fileURLToPath } from 'node:url';
import { expect, test } from '@playwright/test';
import { button, startSignedIn } from './signedIn';

const PHOTO = fileURLToPath(new URL('../src/assets/wallpapers/light/cherry-dawn.jpg', import.meta.url));

test('a learner changes their picture, and it is there on the next start', async ({ page, request }) => {
  await startSignedIn(page, request);
  await button(page, '我的').click();
  await button(page, '编辑个人资料').first().click();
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

test('a shorter address takes the place of a long one at its full size', async ({ page, request }) => {
  const { id, password } = await startSignedIn(page, request);
  await button(page, '我的').click();
  await button(page, '编辑个人资料').first().click();
  await page.getByRole('button', { name: /^邮箱/ }).click();
  const address = `${id}@b.cn`;
  await page.getByLabel('新邮箱').fill(address);
  await page.getByLabel('当前密码').fill(password);
  await button(page, '保存').click();
  await expect(page.getByText('邮箱已更新')).toBeVisible();
  await expect(page.getByText(address, { exact: true })).toHaveCSS('font-size', '13px');
});
