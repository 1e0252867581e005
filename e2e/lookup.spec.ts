import { expect, test } from '@playwright/test';

test('a word of an example is looked up, and its detail opened from the card', async ({ page }) => {
  await page.goto('/?edition=korean');
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  await button('同意并继续').click();
  await button('随便逛逛').click();
  await page.getByText('详解', { exact: true }).first().click();

  for (const close of [() => button('关闭查词').click(), () => page.keyboard.press('Escape')]) {
    await button('내일').first().click();
    await expect(page.getByText('明天', { exact: true })).toBeVisible();
    await close();
    await expect(page.getByText('明天', { exact: true })).toBeHidden();
  }

  // Keys go on inside the card, and back to the word.
  const word = button('내일').first();
  await word.press('Enter');
  await expect(page.getByRole('group', { name: '내일' })).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(word).toBeFocused();
  await word.press('Enter');
  const isWithinPage = await page.evaluate(() => document.documentElement.scrollWidth <= window.innerWidth);
  expect(isWithinPage).toBe(true);
  await button('查看详情').click();
  await expect(button('关闭').last()).toBeVisible();
  await expect(page.getByText('[naeil]').last()).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(button('关闭')).toBeHidden();
});
