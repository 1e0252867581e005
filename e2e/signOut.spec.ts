import { expect, test } from '@playwright/test';
import { button, enter, startSignedIn } from './signedIn';

test('whoever signs out without a connection is told first what the account does not have, and finds it again', async ({
  page,
  request,
}) => {
  const { id, identifier, password } = await startSignedIn(page, request);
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
  // What a guest had learned is still on its way, and so is a review.
  await page.evaluate((account) => {
    const store = (name: string, item: object) =>
      localStorage.setItem(
        `norvaword-secure-v1:korean/academy-account:${account}:${name}`,
        JSON.stringify([item]),
      );
    store('brought-words-to-send', { bookId: 'krStarter001', wordId: 'word000001', isMarked: true });
    store('course-reviews-to-send', { language: 'kr', itemKey: 'letter:ㅏ', rating: 2 });
  }, id);
  await button(page, '我的').click();
  await button(page, '编辑个人资料').first().click();
  await button(page, '退出登录').click();
  const question = page.getByRole('dialog', { name: '退出登录？' });
  for (const waiting of ['考试作答还没有上传', '复习结果还没有上传', '单词还没有传到账号'])
    await expect(question).toContainText(waiting);
  await expect(question).toContainText('退出后会删除：语法收藏');
  await question.getByRole('button', { name: '取消' }).click();
  await button(page, '退出登录').click();
  await question.getByRole('button', { name: '退出登录' }).click();

  await page.unroute('**/bff/**');
  await enter(page, { identifier, password });
  await button(page, '更多学习方式').waitFor();
  await page.goto('/?tab=Academy&open=PaperRunner&paperId=topik1-p1');
  await expect(page.getByText('已答 2/20')).toBeVisible();
  await page.goto('/?tab=Profile&open=ProfileSettings');
  await button(page, '退出登录').click();
  await expect(question).toContainText('学习进度已保存在账号里');
});
