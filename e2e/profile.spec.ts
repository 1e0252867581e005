import { type APIRequestContext, expect, type Page, test } from '@playwright/test';
import { writeKorean } from './handwriting';
import { button, skipLastWord, skipWord, startSignedIn } from './signedIn';

const LONG_NOTE = `${'字'.repeat(499)}😀`;

/** One of them is written, the others are skipped. */
async function studyFiveWords(page: Page) {
  await button(page, '更多学习方式').click();
  await button(page, '学习计划').click();
  await button(page, '减少每日新词').click();
  await page.keyboard.press('Escape');
  await expect(page.getByTestId('study-phase-progress')).toHaveAccessibleName(/学习 · 1 \/ 5/);
  await writeKorean(page, '안녕');
  await button(page, '进入下一词').click();
  for (let i = 0; i < 3; i++) await skipWord(page);
  await skipLastWord(page);
  for (let i = 0; i < 5; i++) {
    await button(page, '揭晓').click();
    await button(page, '记住了').click();
  }
  await expect(page.getByText('今日新词目标已达成')).toBeVisible();
}

const refuse = (request: APIRequestContext, user: string, path: string, code = 500) =>
  request.post('/test/disturb', { data: { path, user, refuse: { code } } });

test('a day of study shows on every page of 我的, and is celebrated once', async ({ page, request }) => {
  test.slow();
  const { id: user } = await startSignedIn(page, request);
  const asked = async (path: string) =>
    (await (await request.get('/test/requests', { params: { path, user } })).json()).length;
  // A page that leads to study stays open meanwhile.
  await button(page, '我的').click();
  await button(page, '学习路径').click();
  await page.getByRole('button', { name: /^继续/ }).click();
  await studyFiveWords(page);

  await button(page, '我的').click();
  await expect(page.getByText('学过', { exact: true }).locator('..')).toHaveText('5学过');
  await button(page, '返回').click();
  await expect(page.getByText('NEW STICKER')).toBeVisible();
  await button(page, '好的').click();
  // Whoever skips a word and has it shown has not written it.
  await expect(page.getByText('手写', { exact: true }).locator('..')).toHaveText('1手写');
  await page.getByRole('button', { name: '学习报告' }).click();
  await expect(page.getByText('5 / 5', { exact: true }).last()).toBeVisible();
  await button(page, '返回').click();

  // A sticker that the server refuses does not stay on the picture.
  await button(page, '成就与里程碑').click();
  await page.getByRole('button', { name: /^第一笔，/ }).click();
  await refuse(request, user, '/api/me/stickers/pin');
  await button(page, '贴到头像').click();
  await expect.poll(() => asked('/api/me/stickers/pin')).toBe(1);
  await expect(button(page, '贴到头像')).toBeEnabled();
  await button(page, '贴到头像').click();
  await expect(button(page, '已贴在头像上 · 点击取下')).toBeEnabled();
  await page.keyboard.press('Escape');
  await button(page, '返回').click();
  await expect(page.getByLabel('头像贴纸：第一笔')).toBeVisible();

  // An answer without a reward is none.
  await button(page, '经验与等级').click();
  const reward = button(page, '领取「学 5 个新词」的奖励');
  const day = new Date().toLocaleDateString('en-CA', { timeZone: 'Asia/Shanghai' });
  await refuse(request, user, `/api/user/quests/daily-new-words-${day}/claim`, 200);
  await reward.click();
  await expect(page.getByText('测试：服务器拒绝了请求')).toBeVisible();
  await reward.click();
  await expect(page.getByText('已领取 10 经验')).toBeVisible();
  await expect(reward).toBeHidden();

  const walls = await asked('/api/me/stickers');
  await page.reload();
  await button(page, '我的').click();
  await expect(page.getByLabel('头像贴纸：第一笔')).toBeVisible();
  await expect.poll(() => asked('/api/me/stickers')).toBeGreaterThan(walls);
  await expect(page.getByText('NEW STICKER')).toBeHidden();
  expect(await asked('/api/user/streak/record')).toBe(1);
});

test('notes and feedback outlast a bad connection, and nothing outlasts the account', async ({
  page,
  request,
}) => {
  test.slow();
  const { id: user } = await startSignedIn(page, request);
  await button(page, '收藏当前单词').click();
  await button(page, '我的').click();
  await button(page, '学习笔记').click();
  const entry = button(page, '안녕，单词');
  await entry.click();
  const note = page.getByRole('dialog', { name: '笔记' });
  await note.getByRole('textbox').fill(LONG_NOTE);
  await request.post('/test/disturb', { data: { path: '/api/notebook/entries/list', user, delay: 4000 } });
  await note.getByRole('button', { name: '保存笔记' }).click();
  await expect(note).toBeHidden();
  await entry.click();
  await expect(note.getByText('字'.repeat(499), { exact: true })).toBeVisible();
  await page.keyboard.press('Escape');
  await button(page, '返回').click();

  await button(page, '联系我们').click();
  const feedback = page.getByLabel('反馈内容');
  await feedback.fill('第三课的录音听不清楚。');
  await refuse(request, user, '/api/feedback/submit');
  await button(page, '提交反馈').click();
  await expect(page.getByText('测试：服务器拒绝了请求')).toBeVisible();
  await expect(feedback).toHaveValue('第三课的录音听不清楚。');
  await button(page, '提交反馈').click();
  await expect(page.getByText('提交成功，感谢你的反馈')).toBeVisible();
  await page.keyboard.press('Escape');

  // The wall is still being read when the account goes.
  await button(page, '编辑个人资料').first().click();
  await request.post('/test/disturb', { data: { path: '/api/me/stickers', user, delay: 3000 } });
  await button(page, '返回').click();
  await button(page, '编辑个人资料').first().click();
  await page.getByRole('button', { name: /^删除账号/ }).click();
  await page.getByRole('dialog').getByRole('button', { name: '删除账号' }).click();
  await expect(button(page, '获取验证码')).toBeVisible();
  await page.waitForLoadState('networkidle');
  const records = await page.evaluate(() => JSON.stringify(localStorage));
  expect(records).not.toContain(user);
});
