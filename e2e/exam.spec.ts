import { expect, type Page, test } from '@playwright/test';
import { button, signInAs, startSignedIn } from './signedIn';

async function handIn(page: Page): Promise<void> {
  await button(page, '打开答题卡').click();
  await page.getByRole('button', { name: /^提前交卷/ }).click();
  await confirm(page);
}

async function confirm(page: Page): Promise<void> {
  await page.getByRole('dialog').getByRole('button', { name: '交卷 · 生成复盘' }).click();
}

test('a paper keeps its answers until it is handed in once, and then has its score in the pane', async ({
  page,
  request,
}) => {
  const { id: user } = await startSignedIn(page, request);
  await button(page, '学堂').click();
  await page.getByRole('tab', { name: '考试', exact: true }).click();
  const paper = page.getByRole('button', { name: /^TOPIK I 第1回/ });
  await expect(paper).toHaveAccessibleName(/未开始$/);
  await button(page, '继续刷卷').click();

  // What a word means stands below the question, and comes out from under the bar.
  await button(page, '동생은').first().click();
  await expect(page.getByRole('group', { name: '동생은' })).toBeInViewport({ ratio: 1 });
  const options = page.getByRole('radio', { name: /^选项 B/ });
  for (const question of [0, 1, 2]) await options.nth(question).click();
  await expect(page.getByText('已答 3/20')).toBeVisible();
  const saved = page.getByText(/答案已存为草稿/);
  await expect(async () => {
    await button(page, '退出答题').click();
    if (!(await saved.isVisible())) await button(page, '继续作答').click();
    await expect(saved).toBeVisible({ timeout: 1000 });
  }).toPass();
  await button(page, '退出').click();
  await paper.click();
  await expect(page.getByRole('status').filter({ hasText: '已恢复 3 道题的草稿进度' })).toBeVisible();
  // What was said of them then is not said again.
  await expect(page.getByText(/^回答(正确|错误)/)).toHaveCount(3);
  await expect(page.getByRole('status').filter({ hasText: /^回答/ })).toHaveCount(0);

  // The server keeps the attempt, but its answer is lost: handing in again must not make a second one.
  await request.post('/test/disturb', {
    data: { path: '/api/exam/papers/topik1-p1/attempts/submit', user, drop: true },
  });
  await handIn(page);
  await expect(page.getByRole('alert')).toBeVisible();
  await handIn(page);
  await expect(page.getByRole('heading', { name: 'TOPIK I · 复盘已生成' })).toBeVisible();
  await button(page, '返回原创题库').click();

  await expect(paper).toHaveAccessibleName(/已完成$/);
  await expect(page.getByRole('button', { name: /^TOPIK I 第2回/ }).getByText('继续')).toBeVisible();
  await page.getByRole('button', { name: /^成绩报告/ }).click();
  await expect(page.getByRole('button', { name: /TOPIK I 第1回/ })).toHaveCount(1);
});

test('a word of a text above several questions is explained where it was pressed', async ({
  page,
  request,
}) => {
  await startSignedIn(page, request, 'english');
  await page.goto('/?edition=english&tab=Academy&open=PaperRunner&paperId=gaokao-p1');
  const word = page.locator('[role="button link"]', { hasText: /^clothes$/ }).first();
  await word.click();
  await expect(page.getByText('衣服', { exact: true })).toBeInViewport();
  await expect(word).toBeInViewport();
  await page
    .locator('[role="button link"]', { hasText: /^suitable$/ })
    .first()
    .click();
  await expect(page.getByText('衣服', { exact: true })).toBeHidden();
  await expect(page.getByText('合适的').first()).toBeInViewport();
});

test('the next question comes into sight, and so does what came of a review', async ({ page, request }) => {
  await startSignedIn(page, request);
  await page.goto('/?tab=Academy&open=PaperRunner&paperId=topik1-p1');
  const options = page.getByRole('radio', { name: /^选项 B/ });
  // Each answer brings its explanation, and the questions below move on.
  for (const question of [0, 1, 2, 3, 4, 5]) await options.nth(question).click();
  await button(page, '下一题').press('Enter');
  await expect(page.getByText('Q27', { exact: true })).toBeInViewport();
  // Whoever presses by a key or hears the page goes on there, not at its foot.
  await expect(page.locator(':focus')).toContainText('Q27');
  await handIn(page);
  await expect(page.getByRole('heading', { name: 'TOPIK I · 复盘已生成' })).toBeVisible();

  await page.goto('/?tab=Academy&open=ExamReview');
  for (const question of [0, 1, 2]) await options.nth(question).click();
  await button(page, '提交复习').first().click();
  await expect(page.getByText(/^(保持点亮|还没掌握)/).first()).toBeInViewport();
});

test('a guest who signs in to hand in finds the paper open again, with every answer', async ({
  page,
  request,
}) => {
  await page.goto('/?tab=Academy&open=PaperRunner&paperId=topik1-p1');
  await button(page, '同意并继续').click();
  await button(page, '随便逛逛').click();
  const options = page.getByRole('radio', { name: /^选项 B/ });
  for (const question of [0, 1]) await options.nth(question).click();
  await page.reload();
  await handIn(page);
  await signInAs(page, request);
  await expect(page.getByText(/^登录后就能交卷/)).toBeHidden();
  await expect(page.getByText('已答 2/20')).toBeVisible();
  await handIn(page);
  await expect(page.getByRole('heading', { name: 'TOPIK I · 复盘已生成' })).toBeVisible();
});

test('the answers of a guest’s mock exam are there after signing in, too', async ({ page, request }) => {
  await page.goto('/?tab=Academy&open=MockSet&mockSetId=topik1-m1');
  await button(page, '同意并继续').click();
  await button(page, '随便逛逛').click();
  await page
    .getByRole('radio', { name: /^选项 B/ })
    .first()
    .click();
  await button(page, '交卷').click();
  await confirm(page);
  await signInAs(page, request);
  await expect(page.getByText('已答 1/20')).toBeVisible();
  await button(page, '交卷').click();
  await confirm(page);
  await expect(button(page, '查看成绩报告')).toBeVisible();
});

test('a mock exam is there after a reload, its clock runs on, and two tabs hand in one attempt', async ({
  page,
  context,
  request,
}) => {
  await startSignedIn(page, request);
  await page.goto('/?tab=Academy&open=MockSet&mockSetId=topik1-m1');
  const options = page.getByRole('radio', { name: /^选项 B/ });
  for (const question of [0, 1, 2, 3, 4]) await options.nth(question).click();
  await button(page, '限时 20 分钟').click();
  await expect(page.getByRole('timer')).toHaveText(/^19:5/);
  await page.reload();
  await expect(page.getByText('已答 5/20')).toBeVisible();
  await expect(page.getByRole('timer')).toHaveText(/^19:[45]/);

  const other = await context.newPage();
  await other.goto('/?tab=Academy&open=MockSet&mockSetId=topik1-m1');
  await expect(other.getByText('已答 5/20')).toBeVisible();
  for (const tab of [page, other]) {
    await button(tab, '交卷').click();
    await expect(tab.getByRole('dialog')).toContainText('还有 15 题没有作答');
    await confirm(tab);
    await expect(button(tab, '查看成绩报告')).toBeVisible();
  }
  await page.goto('/?tab=Academy&open=ExamHistory');
  await expect(page.getByRole('button', { name: /模拟卷/ })).toHaveCount(1);
  await page.goto('/?tab=Academy&open=MockSet&mockSetId=topik1-m1');
  await expect(page.getByText('已答 0/20')).toBeVisible();
});

test('a timed paper is timed again after a reload; out of time and connection, it is handed in afterwards', async ({
  page,
  context,
  request,
}) => {
  await startSignedIn(page, request);
  await page.clock.install();
  await page.goto('/?tab=Academy&open=PaperRunner&paperId=topik1-p1');
  await page.getByRole('radio', { name: /^限时模考/ }).click();
  await page
    .getByRole('radio', { name: /^选项 B/ })
    .first()
    .click();
  await page.reload();
  await expect(page.getByRole('timer')).toBeVisible();
  await expect(page.getByText('已答 1/20')).toBeVisible();
  await expect(page.getByText(/^回答(正确|错误)/)).toHaveCount(0);
  await button(page, '退出答题').click();
  await expect(page.getByText('退出答题？')).toBeVisible();
  await context.setOffline(true);
  await page.clock.fastForward('40:00');
  await expect(page.getByText('退出答题？')).toBeHidden();
  await expect(page.getByText(/^时间到了，试卷还没有交上去/)).toBeVisible();
  await context.setOffline(false);
  await button(page, '交卷 · 生成复盘').click();
  await expect(page.getByRole('heading', { name: 'TOPIK I · 复盘已生成' })).toBeVisible();
});

test('by keyboard and by ear, whatever becomes of a mock exam is told once, and the page goes on there', async ({
  page,
  request,
}) => {
  const { id: user } = await startSignedIn(page, request);
  const path = '/api/exam/mock-sets/topik1-m1/attempts/submit';
  await page.goto('/?tab=Academy&open=MockSet&mockSetId=topik1-m1');
  await button(page, '限时 20 分钟').press('Enter');
  await page.keyboard.press('Tab');
  await expect(button(page, '交卷')).toBeFocused();

  await request.post('/test/disturb', { data: { path, user, refuse: { code: 500 } } });
  await page.keyboard.press('Enter');
  const toHandIn = page.getByRole('dialog').getByRole('button', { name: '交卷 · 生成复盘' });
  await toHandIn.press('Enter');
  await expect(page.getByRole('alert')).toBeVisible();
  await expect(button(page, '交卷')).toBeFocused();

  let isLost = true;
  await page.route(/\/attempts\/[^/]+\/review/, (route) => (isLost ? route.abort() : route.continue()));
  await page.keyboard.press('Enter');
  await toHandIn.press('Enter');
  const told = page.getByRole('status').filter({ hasText: '已交卷，复盘暂时读不出来' });
  await expect(told).toBeVisible();
  isLost = false;
  await page.keyboard.press('Tab');
  await expect(button(page, '重试')).toBeFocused();
  await page.keyboard.press('Enter');
  await expect(page.locator('body > [aria-live]')).toContainText('客观题答对 0 题，错误 20 题。 0 / 200');
  for (const next of ['退出答题', '打开答题卡', '查看成绩报告']) {
    await page.keyboard.press('Tab');
    await expect(button(page, next)).toBeFocused();
  }
});
