import { expect, type Page, test } from '@playwright/test';
import { doubleTap } from './doubleTap';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: typeof name === 'string' });

async function writeStroke(page: Page): Promise<void> {
  const { x = 0, y = 0 } = (await page.getByRole('group', { name: '在此书写' }).boundingBox()) ?? {};
  await page.mouse.move(x + 60, y + 60);
  await page.mouse.down();
  await page.mouse.move(x + 60, y + 160, { steps: 4 });
  await page.mouse.up();
}

test('a guest finishes a lesson of letters and a conversation, and finds both done after a reload', async ({
  page,
}) => {
  // Who knows the letters may begin with conversations, and still look back.
  await page.addInitScript(() => localStorage.setItem('norvaword-secure-v1:spanish/onboarding-level', 'mid'));
  await page.goto('/?edition=spanish');
  await button(page, '同意并继续').click();
  await button(page, '随便逛逛').click();
  await button(page, '学堂').click();
  await button(page, /^第 1 单元.*按水平跳过$/).click();
  await button(page, /^第 1 课，/).click();

  await button(page, '去听一听').click();
  await page.getByRole('tab', { name: '写', exact: true }).click();
  await expect(button(page, '写好了，下一个')).toBeDisabled();
  await writeStroke(page);
  await button(page, '写好了，下一个').click();
  await expect(page.getByText(/^1\/\d+$/).first()).toBeVisible();
  await page.reload();
  await button(page, '学堂').click();
  await button(page, /^第 1 单元/).click();
  await button(page, /^第 1 课，/).click();
  await button(page, '本课目录').click();
  const known = button(page, /^标为掌握 /);
  await known.first().waitFor();
  for (let left = await known.count(); left > 0; left--) await known.first().click();
  await button(page, '关闭目录').click();
  await doubleTap(button(page, '返回课程路线'));
  await expect(page.getByText(/^1\/\d+ 课$/).first()).toBeVisible();

  await button(page, /^继续学习/).click();
  for (const next of ['学核心表达', '写一写这些表达', '看句型', '去练一练']) await button(page, next).click();
  await expect(button(page, '去跟读')).toBeDisabled();
  for (const question of await page.getByRole('radiogroup').all()) {
    await question.getByRole('radio').first().click();
    // The mark stands in the name of a Chinese option, and beside one that another voice reads.
    const inName = question.getByRole('radio', { name: /, 正确答案$/ });
    await expect(inName.or(question.getByText('正确答案', { exact: true }))).toHaveCount(1);
  }
  for (const next of ['去跟读', '看小结']) await button(page, next).click();
  await button(page, '完成本课').click();
  await doubleTap(button(page, '返回课程路线'));
  const done = page.getByText(/^2\/\d+ 课$/).first();
  await expect(done).toBeVisible();
  await page.reload();
  await button(page, '学堂').click();
  await expect(done).toBeVisible();
});
