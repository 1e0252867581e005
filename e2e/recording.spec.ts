import { expect, test } from '@playwright/test';
import { button, startSignedIn } from './signedIn';

const TAKES = '/api/words/recordings';

test('a learner records a word, compares it with the original, and finds the take on the wall', async ({
  page,
  request,
}) => {
  const { id: user } = await startSignedIn(page, request, 'english');
  // The take is stored, but nobody hears of it. A browser tries again by itself on each connection that it has kept,
  // which are six at most.
  await request.post('/test/disturb', { data: { path: TAKES, user, drop: true, times: 8 } });
  await button(page, '跟读录音，最长10秒').press('Enter');
  // Played again, a shorter one is over before a busy machine looks.
  await expect(page.getByText(/^[3-9]\.\ds$/)).toBeVisible();
  await page.keyboard.press('Tab');
  await expect(button(page, '停止录音并保存')).toBeFocused();
  await page.keyboard.press('Enter');
  await expect(page.getByRole('alert')).toHaveText('网络连接失败，请检查网络后重试');
  const retry = button(page, '重试保存');
  await expect(async () => {
    if (await retry.isVisible()) await retry.click();
    await expect(button(page, '交替播放')).toBeVisible({ timeout: 1000 });
  }).toPass();

  await button(page, '交替播放').click();
  await expect(page.getByRole('button', { name: '标准', pressed: true })).toBeVisible();
  await expect(page.getByRole('button', { name: '我的', pressed: true })).toBeVisible();
  await expect(page.getByRole('button', { name: '交替播放', pressed: false })).toBeVisible();
  await expect(page.getByRole('alert')).toBeHidden();

  await button(page, '录音墙').click();
  await expect(page.getByText('1 个词 · 1 条录音 · 按最近一次录音分组')).toBeVisible();
  await button(page, 'hi 1 次').click();
  await button(page, '删除录音').click();
  await button(page, '删除').click();
  await expect(page.getByText('还没有录音，试着录一次吧')).toBeVisible();
  await button(page, '返回').click();
  await expect(page.getByText('这里还没有录音')).toBeVisible();
});
