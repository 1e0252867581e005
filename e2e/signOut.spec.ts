import { expect, test } from '@playwright/test';
import { button, startSignedIn } from './signedIn';

test('whoever signs out without a connection is told first what gets lost, and may stay', async ({
  page,
  request,
}) => {
  await startSignedIn(page, request);
  await button(page, '学堂').click();
  await page.getByRole('tab', { name: '语法', exact: true }).click();
  const pane = page.getByTestId('grammar-pane');
  await pane.getByRole('button', { name: /^第 1 课，/ }).click();
  await button(page, '收藏本章').click();
  await button(page, '返回').click();
  await page.getByRole('tab', { name: '考试', exact: true }).click();
  await button(page, '继续刷卷').click();
  const options = page.getByRole('radio', { name: /^选项 B/ });
  await options.first().waitFor();

  // The pages of the app still come: a phone has them on board.
  await page.route('**/bff/**', (route) => route.abort());
  for (const question of [0, 1]) await options.nth(question).click();
  await button(page, '退出答题').click();
  await button(page, '退出').click();
  await button(page, '我的').click();
  await button(page, '编辑个人资料').first().click();
  await button(page, '退出登录').click();
  const question = page.getByRole('dialog', { name: '退出登录？' });
  await expect(question).toContainText('有考试作答还没有上传');
  await expect(question).toContainText('退出后会删除：语法收藏');
  await question.getByRole('button', { name: '取消' }).click();

  await page.unroute('**/bff/**');
  await button(page, '退出登录').click();
  await expect(question).toContainText('学习进度已保存在账号里');
});
