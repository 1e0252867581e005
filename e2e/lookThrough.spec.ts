import { expect, type Page, test } from '@playwright/test';
import { button, startSignedIn } from './signedIn';

async function open(page: Page, way: string) {
  await button(page, '更多学习方式').click();
  const ways = page.getByRole('dialog', { name: '更多学习方式' });
  await ways.getByRole('button', { name: new RegExp(`^${way}`) }).click();
}

const wordInTitle = (page: Page) => page.getByRole('button', { name: /，点击复制$/ });
const count = (page: Page, text: string) => expect(page.getByText(text, { exact: true })).toBeVisible();

async function firstCards(page: Page) {
  const words: string[] = [];
  for (let i = 1; i <= 3; i++) {
    await expect(page.getByLabel(`浏览位置 ${i}/500`)).toBeVisible();
    words.push((await page.locator('[lang=ko]:visible').first().textContent()) ?? '');
    await button(page, '下一词').click();
  }
  return words;
}

test('mixed cards stay as they are, and a mastered word leaves study until it is wanted back', async ({
  page,
  request,
}) => {
  const { id: user } = await startSignedIn(page, request);
  await open(page, '刷单词');
  await button(page, '更多操作').click();
  await page.getByRole('radio', { name: '随机', exact: true }).click();
  const cards = await firstCards(page);
  await page.reload();
  await open(page, '刷单词');
  expect(await firstCards(page)).toEqual(cards);
  await button(page, '退出刷单词').click();

  await expect(wordInTitle(page)).toHaveAccessibleName(/^안녕，/);
  await open(page, '快速刷词');
  await count(page, '未掌握 · 500 个词');
  await button(page, '搜索').click();
  await page.getByRole('textbox').fill('annyeo');
  await count(page, '未掌握 · 4 个词');
  const asked = await request.get('/test/requests', {
    params: { path: '/api/words/vocabulary/quick-browse', user },
  });
  const searches = (await asked.json()).map(({ members }: { members: { query: string } }) => members.query);
  expect(searches).toEqual(['', 'annyeo']);
  await page.keyboard.press('Enter');
  await button(page, '안녕, 掌握了').click();
  await button(page, '确认掌握').click();
  await count(page, '未掌握 · 3 个词');
  await button(page, '返回').click();
  await expect(wordInTitle(page)).toHaveAccessibleName(/^네，/);

  await open(page, '快速刷词');
  const choose = async (filter: string) => {
    await button(page, '筛选单词').click();
    await page.getByRole('radio', { name: filter }).click();
  };
  await choose('已掌握');
  await button(page, '안녕, 重新学习').click();
  await count(page, '已掌握 · 0 个词');
  for (const filter of ['全部', '未掌握']) {
    await choose(filter);
    await count(page, `${filter} · 500 个词`);
  }
  await page
    .getByRole('button', { name: /, 掌握了$/ })
    .nth(15)
    .scrollIntoViewIfNeeded();
  await choose('全部');
  await expect(button(page, '안녕, 掌握了')).toBeInViewport();
  await button(page, '返回').click();
  await expect(wordInTitle(page)).toHaveAccessibleName(/^네，/);

  // The word leaves study even if the server confirms it when the learner is back there.
  await open(page, '快速刷词');
  const path = '/api/words/vocabulary/quick-browse/mastery';
  await request.post('/test/disturb', { data: { path, user, delay: 2000 } });
  await button(page, '네, 掌握了').click();
  await button(page, '确认掌握').click();
  await button(page, '返回').click();
  await expect(wordInTitle(page)).toHaveAccessibleName(/^(안녕|아니요)，/);
});

test('a long word is whole on both sides of its card, although the back is built while it turns', async ({
  page,
  request,
}) => {
  await page.setViewportSize({ width: 360, height: 640 });
  await startSignedIn(page, request, 'german');
  await open(page, '刷单词');
  const word = page.locator('[lang=de]:visible', { hasText: 'Entschuldigung' });
  await expect(async () => {
    if (!(await word.first().isVisible())) await button(page, '下一词').click();
    await expect(word.first()).toBeVisible({ timeout: 500 });
  }).toPass();
  await button(page, '翻面').click();
  await button(page, '返回单词').waitFor();
  const cut = () =>
    word.evaluateAll(
      (texts) => texts.filter(({ scrollWidth, clientWidth }) => scrollWidth > clientWidth).length,
    );
  await expect.poll(cut).toBe(0);
});
