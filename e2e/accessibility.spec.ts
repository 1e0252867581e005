import AxeBuilder from '@axe-core/playwright';
import { expect, type Page, test } from '@playwright/test';
import { button, signIn } from './signedIn';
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
      await look(tab);
    }
    expect(found).toEqual([]);
  });
}
