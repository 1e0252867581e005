import { expect, type Page, test } from '@playwright/test';
import { writeKorean } from './handwriting';
import { button, signInAs, skipLastWord, skipWord, startSignedIn } from './signedIn';
import { MADE_UP } from './unanswered';

const corner = (page: Page) => page.getByTestId('study-phase-progress');
const wordInTitle = (page: Page) => page.getByRole('button', { name: /，点击复制$/ });

async function rate(page: Page, tier: string) {
  await button(page, '揭晓').click();
  await button(page, tier).click();
}

test('a learner studies five new words, and finds the forgotten ones first on the next day', async ({
  page,
  request,
}) => {
  await page.addInitScript(() =>
    localStorage.setItem('norvaword-secure-v1:korean/study-handwriting-recognition-wait-korean', 'fast'),
  );
  // Nobody notices a phone whose clock is wrong: the server tells the time.
  await page.clock.install({ time: Date.now() - 3 * 3_600_000 });
  const { id: user } = await startSignedIn(page, request);
  // Under a clock that was set, a sheet may look still while it moves, and a click then misses its button.
  const pressInSheet = (name: string) => button(page, name).press('Enter');
  const openQuests = async (count: number) => {
    await button(page, '学堂').click();
    await button(page, '任务与通知').click();
    await expect(page.getByText(`${count} 项待完成 · 点一项直接跳转`)).toBeVisible();
    await pressInSheet('关闭任务与通知');
  };
  const openPlan = async () => {
    await button(page, '更多学习方式').click();
    await pressInSheet('学习计划');
  };
  await openQuests(4);
  await button(page, '单词').click();
  await openPlan();
  await button(page, '减少每日新词').click();
  await page.keyboard.press('Escape');

  const words: string[] = [];
  for (let i = 1; i <= 5; i++) {
    await expect(corner(page)).toHaveAccessibleName(new RegExp(`^新学 · 学习 · ${i} / 5`));
    const word = (await wordInTitle(page).getAttribute('aria-label'))?.split('，')[0] ?? '';
    words.push(word);
    await writeKorean(page, word);
    await button(page, i < 5 ? '进入下一词' : '开始默写').click();
  }

  // A rating that no feature of the server takes is not saved, and does not look it.
  const path = '/api/classroom/rate-word';
  await page.route(`**${path}`, (route) => route.continue({ url: route.request().url() + MADE_UP }), {
    times: 1,
  });
  await rate(page, '记住了');
  await expect(page.getByText('暂时不支持这项功能，内容没有保存')).toBeVisible();

  // The server keeps the rating, but its answer is lost: the word waits, and is rated once more.
  await request.post('/test/disturb', { data: { path, user, drop: true } });
  await button(page, '记住了').click();
  await expect(page.getByText(/请求失败/)).toBeVisible();
  await expect(corner(page)).toHaveAccessibleName(/默写 · 1 \/ 5/);
  await button(page, '记住了').click();
  for (const tier of ['忘了', '记住了', '忘了', '记住了']) await rate(page, tier);
  await expect(page.getByText('60%', { exact: true })).toBeVisible();
  await expect(page.getByText('今日新词目标已达成')).toBeVisible();
  // What is done stays on the list of the day.
  await openPlan();
  await page.getByRole('dialog', { name: '学习计划' }).locator('[aria-current]').click();
  await expect(page.getByText('共 5 词')).toBeVisible();
  for (let sheet = 0; sheet < 2; sheet++) await page.keyboard.press('Escape');
  const posts = await (await request.get('/test/requests', { params: { path, user } })).json();
  expect(new Set(posts.map((post: { members: { actionId: string } }) => post.members.actionId)).size).toBe(5);
  await openQuests(3);

  await request.post('/test/clock', { data: { user, days: 1 } });
  await page.reload();
  for (const [i, word] of [words[1], words[3]].entries()) {
    await expect(corner(page)).toHaveAccessibleName(new RegExp(`默写 · ${i + 1} / 2`));
    await button(page, '揭晓').click();
    await expect(wordInTitle(page)).toHaveAccessibleName(`${word}，点击复制`);
    await button(page, '记住了').click();
  }
  await expect(corner(page)).toHaveAccessibleName(/^新学 · 学习 · 1 \/ 5/);
});

test('the day begins, too, when the learner leaves while it is being announced', async ({
  page,
  request,
}) => {
  await page.goto('/?edition=korean');
  await button(page, '同意并继续').click();
  await signInAs(page, request);
  await page.getByText(/词已就绪$/).waitFor();
  await button(page, '学堂').dispatchEvent('click');
  await expect(button(page, '学堂')).toHaveAttribute('aria-current', 'true');
  await button(page, '单词').click();
  await expect(wordInTitle(page)).toBeVisible();
});

test('a day that is begun anew while its first word stands written begins with an empty pad', async ({
  page,
  request,
}) => {
  await startSignedIn(page, request);
  await button(page, '清空手写').click();
  await writeKorean(page, '안녕');
  await expect(button(page, '进入下一词')).toBeVisible();
  await button(page, '更多学习方式').click();
  await button(page, '学习设置').click();
  await page.getByRole('button', { name: '重新开始今天的词' }).click();
  await button(page, '重新开始').click();
  await expect(button(page, '进入下一词')).toBeHidden();
  await expect(page.getByTestId('write-canvas')).toBeVisible();
});

test('the word on the page follows the chosen characters, and the place stays', async ({ page, request }) => {
  await startSignedIn(page, request, 'cantonese');
  for (let place = 1; place < 4; place += 1) await skipWord(page);
  await expect(wordInTitle(page)).toHaveAccessibleName('唔該，点击复制');
  await button(page, '我的').click();
  await button(page, '设置').click();
  await page.getByRole('button', { name: /^正文字形/ }).click();
  const simplified = page.getByRole('radio', { name: /^简体/ });
  await simplified.click();
  await expect(page.getByText('已更新')).toBeVisible();
  await expect(simplified).toBeHidden();
  await page.keyboard.press('Escape');
  await button(page, '单词').click();
  await expect(wordInTitle(page)).toHaveAccessibleName('唔该，点击复制');
  await expect(corner(page)).toHaveAccessibleName(/学习 · 4 \//);
  await page.reload();
  await expect(wordInTitle(page)).toHaveAccessibleName('唔该，点击复制');
});

test('a second tab follows the day in the first, so that no word is rated twice', async ({
  page,
  request,
}) => {
  const { id: user } = await startSignedIn(page, request);
  await button(page, '更多学习方式').click();
  await button(page, '学习计划').click();
  await button(page, '减少每日新词').click();
  await page.keyboard.press('Escape');
  const second = await page.context().newPage();
  await second.goto('/');
  await expect(corner(second)).toHaveAccessibleName(/学习 · 1 \/ 5/);
  for (let i = 0; i < 4; i++) await skipWord(page);
  await expect(corner(second)).toHaveAccessibleName(/学习 · 5 \/ 5/);
  await skipLastWord(second);

  await expect(corner(page)).toHaveAccessibleName(/默写 · 1 \/ 5/);
  await rate(page, '记住了');
  await expect(corner(second)).toHaveAccessibleName(/默写 · 2 \/ 5/);
  await rate(second, '忘了');
  await expect(corner(page)).toHaveAccessibleName(/默写 · 3 \/ 5/);
  const params = { path: '/api/classroom/rate-word', user };
  const posts = await (await request.get('/test/requests', { params })).json();
  expect(new Set(posts.map((post: { members: { wordId: string } }) => post.members.wordId)).size).toBe(2);
  expect(posts).toHaveLength(2);
});
