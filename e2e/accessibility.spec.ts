import AxeBuilder from '@axe-core/playwright';
import { expect, type Page, test } from '@playwright/test';
import { listen } from './listen';
import { button, signIn, skipLastWord, skipWord, startSignedIn } from './signedIn';
import { PAD } from './usable';

async function faults(page: Page): Promise<string[]> {
  const { violations } = await new AxeBuilder({ page })
    .withTags(['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa', 'best-practice'])
    .analyze();
  return violations.flatMap(({ id, nodes }) =>
    nodes.map(({ html, any }) => `${id}: ${html} ${any[0]?.message ?? ''}`),
  );
}

for (const colorScheme of ['light', 'dark'] as const) {
  test(`eyes, keys and screen readers find their way through the main pages, ${colorScheme}`, async ({
    page,
    request,
  }) => {
    await page.emulateMedia({ colorScheme, reducedMotion: 'reduce' });
    const found: string[] = [];
    const look = async (place: string) => {
      found.push(...(await faults(page)).map((fault) => `${place}: ${fault}`));
    };

    await page.goto('/?edition=korean');
    await button(page, '同意并继续').waitFor();
    await look('consent');
    await button(page, '同意并继续').click();
    await button(page, '随便逛逛').waitFor();
    await look('sign-in');
    await signIn(page, request);
    await page.locator(PAD).waitFor();
    await look('study');
    await button(page, '查词').click();
    await page.getByRole('textbox').waitFor();
    await look('dictionary');
    await page.keyboard.press('Escape');
    for (const tab of ['收听', '学堂', '我的']) {
      await button(page, tab).click();
      await page.getByRole('heading').first().waitFor();
      await expect(page).toHaveTitle(`${tab} · 诺瓦韩语`);
      await look(tab);
    }
    await page.getByText('学习路径').first().click();
    await expect(page).toHaveTitle('学习路径 · 诺瓦韩语');
    expect(found).toEqual([]);
  });
}

test('by keyboard alone, a word is recalled and rated, and the next one is at hand', async ({
  page,
  request,
}) => {
  await startSignedIn(page, request);
  const tab = (name: string) => page.getByRole('tab', { name, exact: true }).filter({ visible: true });
  // The detail's code comes with its first opening.
  await tab('详解').click();
  await tab('手写').press('Enter');
  await expect(tab('手写')).toBeFocused();
  await page.keyboard.press('ArrowRight');
  await expect(tab('详解')).toBeFocused();
  await page.keyboard.press('ArrowLeft');
  await button(page, '跳过当前词').focus();
  for (let word = 1; word < 10; word += 1) await skipWord(page, () => page.keyboard.press('Enter'));
  await skipLastWord(page);
  const next = async (name: string) => {
    await page.keyboard.press('Tab');
    await expect(button(page, name)).toBeFocused();
  };
  await button(page, '揭晓').focus();
  await page.keyboard.press('Enter');
  for (const tier of ['忘了', '模糊', '记住了']) await next(tier);
  await page.keyboard.press('Enter');
  // The next question is heard: what the word means.
  await expect(page.locator('body > [aria-live]')).toContainText('是；对');
  await expect(page.getByTestId('study-phase-progress')).toHaveAccessibleName(/默写 · 2 \/ 10/);
  await next('词书');
});

test('whoever cannot see the page hears which one has come, and is back where they were afterwards', async ({
  page,
  request,
}) => {
  await startSignedIn(page, request);
  const said = page.locator('body > [aria-live]');
  await button(page, '查词').press('Enter');
  await expect(said).toContainText('词典');
  await page.keyboard.press('Tab');
  await expect(button(page, '关闭词典')).toBeFocused();
  // An icon says nothing: it would be called an image.
  await expect(page.locator('svg:not([aria-hidden=true], [aria-hidden=true] *)')).toHaveCount(0);
  await page.keyboard.press('Enter');
  await expect(said).toContainText('单词');
  await expect(button(page, '查词')).toBeFocused();
});

test('whoever cannot see the marks hears what was right', async ({ page }) => {
  await page.goto('/?edition=french');
  await button(page, '同意并继续').click();
  await button(page, '随便逛逛').click();
  await button(page, '学堂').click();
  await page.getByRole('button', { name: /^第 1 课/ }).click();
  for (const step of [2, 3]) {
    await button(page, '继续').press('Enter');
    await expect(page.getByText(`${step}/3`, { exact: true })).toBeVisible();
    await expect(page.locator(':focus').getByRole('heading').first()).toBeVisible();
  }
  await expect(page.locator('body > [aria-live]')).toContainText('3/3');
  const question = page.getByRole('radiogroup').first();
  const verdict = page.getByRole('status').first();
  await expect(verdict).toBeEmpty();
  await question.getByRole('radio').nth(1).press('Enter');
  await expect(verdict).toHaveText(/^答错了。/);
  // The marks are Chinese, beside options that a French voice reads.
  await expect(question.getByRole('radio').nth(1)).toHaveAttribute('lang', 'fr');
  await expect(question.getByText('选错了', { exact: true })).toBeAttached();
  await question.getByRole('radio').nth(0).press('Enter');
  await expect(verdict).toHaveText(/^答对了。/);
  await expect(question.getByText('正确答案', { exact: true })).toBeAttached();
});

test('whoever cannot see a grammar question hears once what is said about the answer', async ({
  page,
  request,
}) => {
  await startSignedIn(page, request);
  await button(page, '学堂').press('Enter');
  await page.getByRole('tab', { name: '语法', exact: true }).press('Enter');
  await page
    .getByTestId('grammar-pane')
    .getByRole('button', { name: /^第 1 课，/ })
    .press('Enter');
  // The lesson and its practice have the same title, and each reads it out.
  const said = (text: string) => ({ text, lang: 'zh-CN', isRegionNew: false });
  const title = said('动词放在最后');
  await expect(page.locator('body > [aria-live]')).toContainText(title.text);
  const heard = await listen(page);
  await button(page, '进入语法练习页').press('Enter');
  await expect.poll(heard).toContainEqual(title);
  const option = page.getByRole('radio').first();
  await expect(option).toHaveAttribute('lang', 'ko');
  await option.press('Enter');
  await expect
    .poll(async () => (await heard()).slice(-2))
    .toEqual([said('正确'), said('마셔요 是动词，放在最后。')]);
  await page.keyboard.press('Escape');
  await expect(button(page, '进入语法练习页')).toBeFocused();
});

test('by keyboard alone, a checkpoint leads on into its next question', async ({ page }) => {
  await page.goto('/?edition=french');
  await button(page, '同意并继续').click();
  await button(page, '随便逛逛').click();
  await button(page, '学堂').click();
  await page.getByRole('tab', { name: '场景', exact: true }).click();
  await button(page, '开始闯关').click();
  await button(page, '开始闯关').press('Enter');
  for (let question = 1; question <= 2; question += 1) {
    await page.keyboard.press('Tab');
    await expect(page.getByRole('radio').first()).toBeFocused();
    await page.keyboard.press('Enter');
    await button(page, '确定').press('Enter');
    await button(page, '下一题').press('Enter');
  }
});

test('by keyboard, whoever leaves an exam is back at its row; an answer that is shown is heard, and typed next', async ({
  page,
  request,
}) => {
  await startSignedIn(page, request);
  await button(page, '学堂').click();
  await page.getByRole('tab', { name: '考试', exact: true }).click();
  const paper = page.getByRole('button', { name: /^TOPIK I 第1回/ });
  await paper.press('Enter');
  await expect(page.locator('body > [aria-live]')).toContainText('TOPIK I 第1回');
  const option = page.getByRole('radio', { name: /^选项 B/ }).first();
  await option.waitFor();
  const heard = await listen(page);
  await option.press('Enter');
  const verdict = { text: '回答错误 · 正确答案 A', lang: 'zh-CN', isRegionNew: false };
  await expect.poll(heard).toEqual([verdict]);
  await button(page, '退出答题').press('Enter');
  await button(page, '退出').press('Enter');
  await expect(paper).toBeFocused();

  await page.goto('/?open=Game&game=typing');
  await button(page, '显示答案').press('Enter');
  await expect(page.locator('body > [aria-live]')).toContainText('안녕');
  await page.keyboard.press('Tab');
  await expect(page.getByRole('textbox')).toBeFocused();
});

test('who has letters enlarged on the narrowest phone reads the labels of small buttons whole', async ({
  page,
  request,
}) => {
  await page.setViewportSize({ width: 320, height: 568 });
  const enlarge = () => page.addStyleTag({ content: 'html { text-size-adjust: 130% }' });
  const expectWhole = async (label: string) => {
    const text = page.getByText(label, { exact: true }).filter({ visible: true });
    await expect.poll(() => text.evaluate((node) => node.scrollWidth - node.clientWidth)).toBeLessThan(1);
  };
  await page.goto('/?edition=korean');
  await enlarge();
  await button(page, '不同意').click();
  await expectWhole('查看隐私政策');

  await startSignedIn(page, request);
  await enlarge();
  await button(page, '学堂').click();
  await page.getByRole('tab', { name: '考试', exact: true }).click();
  for (const label of ['专项训练', '错题复习', '考点地图', '成绩报告']) await expectWhole(label);
});
