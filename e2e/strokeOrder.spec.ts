import { expect, test } from '@playwright/test';
import { button, startSignedIn } from './signedIn';

test('a word is written stroke by stroke, slower or step by step', async ({ page, request }) => {
  await startSignedIn(page, request, 'thai');
  await button(page, '查看书写步骤').click();
  const panel = page.getByTestId('stroke-order-panel');
  await button(page, '慢速').click();
  await panel.getByRole('button', { name: 'รั', exact: true }).click();
  await expect(page.getByText('第 2 字 · ร 第 1 笔')).toBeVisible();
  await button(page, '播放笔顺').click();
  await expect(page.getByText('第 3 字 · บ 第 1 笔')).toBeVisible();
  await button(page, '收起笔画').click();
  await expect(panel).toBeHidden();
  await button(page, '查看书写步骤').click();
  await expect(panel).toBeVisible();
  await page.goBack();
  await expect(button(page, '查看书写步骤')).toBeVisible();
});
