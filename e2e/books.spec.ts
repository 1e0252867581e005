import { expect, type Page, test } from '@playwright/test';
import { button, skipLastWord, skipWord, startSignedIn } from './signedIn';

/** Opens a sheet from the ways to learn more. */
async function openFrom(page: Page, name: string) {
  await button(page, '更多学习方式').click();
  // Until this sheet is there, the page below has a button of the same name.
  const ways = page.getByRole('dialog', { name: '更多学习方式' });
  await ways.getByRole('button', { name, exact: true }).click();
  return page.getByRole('dialog', { name });
}

test('a learner studies another book, in another order, and comes back to the first', async ({
  page,
  request,
}) => {
  await startSignedIn(page, request);
  const word = page.getByRole('button', { name: /，点击复制$/ });
  const first = await word.getAttribute('aria-label');

  const books = await openFrom(page, '词书');
  await books.getByRole('textbox').fill('厨房');
  await books.getByRole('button', { name: '厨房用词' }).click();
  await expect(books.getByText('使用中')).toBeVisible();
  await expect(books.getByRole('button', { name: '厨房用词' })).toBeHidden();
  await books.getByRole('button', { name: '随机' }).click();
  await expect(books.getByText('打乱顺序，每次都有新鲜感。')).toBeVisible();
  await books.getByRole('button', { name: '词书顺序' }).click();
  await page.keyboard.press('Escape');
  await expect(page.getByText('厨房用词').first()).toBeVisible();
  await expect(word).not.toHaveAttribute('aria-label', first ?? '');

  await page.reload();
  await page.getByText('厨房用词').first().waitFor();
  await openFrom(page, '词书');
  await books.getByRole('button', { name: /^韩语入门/ }).click();
  await page.keyboard.press('Escape');
  await expect(word).toHaveAttribute('aria-label', first ?? '');
});

test('the goal of the day is kept, and shown as it was when the server refuses it', async ({
  page,
  request,
}) => {
  const { id: user } = await startSignedIn(page, request);
  const plan = await openFrom(page, '学习计划');
  const more = plan.getByRole('button', { name: '增加每日新词' });
  const goal = plan.getByRole('status');
  await more.click();
  await expect(goal).toHaveText('15');
  await expect(more).toBeEnabled();

  const refuse = { code: 500, message: '稍后再试' };
  await request.post('/test/disturb', { data: { path: '/api/words/settings', user, refuse, delay: 500 } });
  await more.click();
  await expect(goal).toHaveText('20');
  await expect(goal).toHaveText('15');

  await plan.locator('[aria-current]').click();
  await expect(page.getByText(/^共 \d+ 词$/)).toBeVisible();
  await button(page, '继续今日批次').last().click();
  await expect(plan).toBeHidden();
});

test('after the last word of a book there is another to choose, and the old words come back in it', async ({
  page,
  request,
}) => {
  const { id: user } = await startSignedIn(page, request, 'japanese');
  const place = page.getByTestId('study-phase-progress');
  const books = await openFrom(page, '词书');
  await books.getByRole('button', { name: '厨房用词' }).click();
  await page.keyboard.press('Escape');
  const plan = await openFrom(page, '学习计划');
  for (const goal of ['15', '20']) {
    await plan.getByRole('button', { name: '增加每日新词' }).click();
    await expect(plan.getByRole('status')).toHaveText(goal);
  }
  await page.keyboard.press('Escape');
  await expect(place).toHaveAccessibleName(/学习 · 1 \/ 20/);
  for (let i = 1; i < 20; i++) await skipWord(page);
  await skipLastWord(page);
  for (let i = 1; i <= 20; i++) {
    await expect(place).toHaveAccessibleName(new RegExp(`默写 · ${i} / 20`));
    await button(page, '揭晓').click();
    await button(page, i === 7 ? '忘了' : '记住了').click();
  }

  await button(page, '选择词书').click();
  await request.post('/test/clock', { data: { user, days: 1 } });
  await books.getByRole('button', { name: /^日语入门/ }).click();
  await page.keyboard.press('Escape');
  await expect(place).toHaveAccessibleName(/默写 · 1 \/ 1/);
  await button(page, '揭晓').click();
  await button(page, '记住了').click();
  await expect(place).toHaveAccessibleName(/学习 · 1 \/ 20/);
});

test('a saved word keeps its star; a first one pressed twice makes a single book', async ({
  page,
  request,
}) => {
  const { id } = await startSignedIn(page, request);
  await button(page, '收藏当前单词').dblclick();
  await expect(button(page, '取消收藏当前单词')).toBeVisible();
  await page.reload();
  await button(page, '取消收藏当前单词').waitFor();
  const made = await request.get(`/test/requests?path=/api/words/custom-books&user=${id}`);
  expect(await made.json()).toHaveLength(1);
});

test('a guest finds the built-in book, and is asked to sign in for any other', async ({ page }) => {
  await page.goto('/');
  await button(page, '同意并继续').click();
  await button(page, '随便逛逛').click();
  const books = await openFrom(page, '词书');
  await expect(books.getByText('使用中')).toBeVisible();
  await books.getByRole('button', { name: '厨房用词' }).click();
  await expect(page.getByRole('dialog', { name: '登录后继续' })).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(books).toBeVisible();
});

test('the missed words are pulled down, and their search opens', async ({ page, request }) => {
  await startSignedIn(page, request);
  await button(page, '我的').click();
  await button(page, '错题词书').click();
  await button(page, '搜索单词、读音或释义').waitFor();
  const touch = await page.context().newCDPSession(page);
  const pullTo = (y: number) =>
    touch.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints: [{ x: 150, y }] });
  await touch.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [{ x: 150, y: 300 }] });
  for (let y = 300; y <= 340; y += 5) await pullTo(y);
  await expect(page.getByText('下拉搜索')).toBeVisible();
  for (let y = 345; y <= 380; y += 5) await pullTo(y);
  await expect(page.getByText('松开显示搜索')).toBeVisible();
  await touch.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  await expect(page.getByRole('textbox', { name: '搜索单词、读音或释义' })).toBeFocused();
});
