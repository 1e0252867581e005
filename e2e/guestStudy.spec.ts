import { expect, type Page, test } from '@playwright/test';
import { DAY } from '../src/core/time/dates';
import greetings from '../src/data/kr/words/greetings.json' with { type: 'json' };
import questions from '../src/data/kr/words/questions_adverbs.json' with { type: 'json' };
import { doubleTap } from './doubleTap';
import { writeKorean } from './handwriting';
import { signInAs } from './signedIn';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const corner = (page: Page) => page.getByTestId('study-phase-progress');

async function wordOnScreen(page: Page): Promise<string> {
  const label = await page.getByRole('button', { name: /，点击复制$/ }).getAttribute('aria-label');
  return label?.replace('，点击复制', '') ?? '';
}

// Twenty words by hand, each with a pause for the pad to read it.
test('a guest writes ten words, recalls them, and finds everything again after a reload and with an account', async ({
  page,
  request,
}) => {
  // The shortest pause after a stroke keeps the flow short.
  await page.addInitScript(() =>
    localStorage.setItem('norvaword-secure-v1:korean/study-handwriting-recognition-wait-korean', 'fast'),
  );
  await page.goto('/');
  await button(page, '同意并继续').click();
  await button(page, '随便逛逛').click();

  // A click waits until the opening movement is over; a pen would not.
  await button(page, '清空手写').click();

  const words: string[] = [];
  for (let i = 1; i <= 10; i++) {
    await expect(corner(page)).toHaveAccessibleName(new RegExp(`^新学 · 学习 · ${i} / 10`));
    const word = await wordOnScreen(page);
    words.push(word);
    await writeKorean(page, word);
    await button(page, i < 10 ? '进入下一词' : '开始默写').click();
  }
  expect(new Set(words).size).toBe(10);

  for (const [i, word] of words.entries()) {
    await expect(corner(page)).toHaveAccessibleName(new RegExp(`^书写中 · 默写 · ${i + 1} / 10`));
    await expect(page.locator('body')).not.toContainText(word);
    if (i === 3) {
      await page.reload();
      await expect(corner(page)).toHaveAccessibleName(/默写 · 4 \/ 10/);
    }
    if (i === 1) {
      await button(page, '提示').click();
      await button(page, '隐藏提示').click();
    }
    // However late a busy page hears of the second tap, it reveals the word and rates nothing.
    if (i === 2) await doubleTap(button(page, '揭晓'), { late: 400 });
    else await writeKorean(page, word);
    if (i === 0) {
      // In a contrast theme, one's own ink is as bright as text.
      await page.emulateMedia({ forcedColors: 'active' });
      const ink = page.getByTestId('written-ink').locator('path').first();
      await expect(ink).toHaveCSS('stroke', 'rgb(0, 0, 0)');
      await page.emulateMedia({ forcedColors: 'none' });
    }

    const recommended = i === 1 ? '模糊' : i === 2 ? '忘了' : '记住了';
    await expect(button(page, recommended)).toHaveAttribute('aria-current', 'true');
    // An impatient double tap rates one word, and leaves the next page alone.
    await doubleTap(button(page, recommended));
  }

  const result = page.getByRole('heading', { name: '本组 10 词已完成' });
  await expect(result).toBeVisible();
  const time = await page.getByText(/^用时/).textContent();
  await page.reload();
  await expect(result).toBeVisible();
  await expect(page.getByText('80%', { exact: true })).toBeVisible();
  await expect(page.getByText(time ?? '', { exact: true })).toBeVisible();
  await expect(page.getByText('已加入错题词书')).toBeHidden();

  await button(page, '再写没掌握的 2 词').click();
  await expect(corner(page)).toHaveAccessibleName(/重练 · 1 \/ 2/);

  await button(page, '我的').click();
  await signInAs(page, request, { isNew: true });
  // Ten words are enough for a day that ends with an account.
  await button(page, '再来一组 · 继续学').click();
  await expect(corner(page)).toHaveAccessibleName(/^新学 · 学习 · 1 \/ 10/);
  expect(words).not.toContain(await wordOnScreen(page));
  await button(page, '我的').click();
  await button(page, '编辑个人资料').first().click();
  await button(page, '退出登录').click();
  await page.getByRole('dialog', { name: '退出登录？' }).getByRole('button', { name: '退出登录' }).click();
  await button(page, '随便逛逛').click();
  await expect(page.getByText('今日计划词已清完')).toBeVisible();
});

test('what a guest has learned is on the account, also when the page is loaded anew in the middle of the sign-in', async ({
  page,
  request,
}) => {
  const [firstNew] = questions.words;
  const reviewedAt = Date.now() - 3 * DAY;
  const known = {
    ease: 2.5,
    interval: 42,
    repetitions: 2,
    rating: 2,
    reviewedAt,
    dueAt: reviewedAt + 42 * DAY,
  };
  const progress = Object.fromEntries(greetings.words.map(({ id }) => [id, known]));
  await page.goto('/');
  await button(page, '同意并继续').click();
  await button(page, '随便逛逛').click();
  await page.evaluate(
    (text) => localStorage.setItem('norvaword-secure-v1:korean/korean-starter-guest-progress-v1', text),
    JSON.stringify(progress),
  );

  await button(page, '我的').click();
  // The session is stored by then, and nobody knows yet whose it is.
  const isAsked = page.waitForRequest(/\/api\/auth\/info/);
  await signInAs(page, request, { isNew: true, nickname: '小满' });
  await isAsked;
  await page.reload();

  await expect(corner(page)).toHaveAccessibleName(/^新学 · 学习 · 1 \/ 10/);
  expect(await wordOnScreen(page)).toBe(firstNew?.word);
  await button(page, '我的').click();
  await expect(page.getByRole('heading', { name: '小满' })).toBeVisible();
});
