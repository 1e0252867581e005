import { expect, test } from '@playwright/test';
import { button, startSignedIn } from './signedIn';

test('tabs that open side by side share the session instead of ending it', async ({ page, request }) => {
  await startSignedIn(page, request);
  const tabs = await Promise.all(Array.from({ length: 4 }, () => page.context().newPage()));
  for (let round = 0; round < 2; round++) {
    await Promise.all(tabs.map((tab) => tab.goto('/')));
    // Five pages at once take their time; only a lost session takes for ever.
    for (const tab of tabs) await button(tab, '更多学习方式').waitFor();
  }
  // A session that was lost on the way ends with the next start at the latest.
  await page.reload();
  await button(page, '更多学习方式').waitFor();
});

test('a tab follows when the learner signs out in another one', async ({ page, request }) => {
  await startSignedIn(page, request);
  const other = await page.context().newPage();
  await other.goto('/');
  await button(other, '更多学习方式').waitFor();

  await button(page, '我的').click();
  await button(page, '编辑个人资料').first().click();
  await button(page, '退出登录').click();
  await page.getByRole('dialog', { name: '退出登录？' }).getByRole('button', { name: '退出登录' }).click();
  await expect(button(other, '获取验证码')).toBeVisible();
});

test('who is led to the study page comes back to it, not to a second one', async ({ page, request }) => {
  await startSignedIn(page, request);
  await button(page, '查词').click();
  await page.getByLabel('韩文、罗马字或中文释义').fill('TOPIK');
  await button(page, 'TOPIK I 第1回（原创）').click();
  await button(page, '返回').click();
  await button(page, '我的').click();
  await page.getByText('学习路径').first().click();
  await button(page, '单词学习').click();
  await button(page, '更多学习方式').waitFor();
  await page.keyboard.press('Escape');
  await expect(page.getByText('TOPIK I 第1回（原创）')).toBeHidden();
  await expect(button(page, '单词')).toHaveAttribute('aria-current', 'true');
});

test('what is marked as known in one tab is known in the other', async ({ page, request }) => {
  await startSignedIn(page, request, 'japanese');
  const other = await page.context().newPage();
  await other.goto('/?edition=japanese');
  for (const tab of [page, other]) {
    await button(tab, '学堂').click();
    await button(tab, '发音').click();
    await button(tab, '标为掌握').waitFor();
  }
  await button(page, '标为掌握').click();
  await expect(button(other, '已掌握')).toBeVisible();
});
