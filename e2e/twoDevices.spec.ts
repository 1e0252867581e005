import { expect, type Page, test } from '@playwright/test';
import { show } from './show';
import { button, makeLearner, openAs, skipLastWord, skipWord } from './signedIn';

const place = (page: Page) => page.getByTestId('study-phase-progress');

async function wake(page: Page) {
  await show(page, 'hidden');
  await show(page, 'visible');
}

test('what a learner does on a tablet is known to the phone when it is taken up again', async ({
  browser,
  request,
}) => {
  const learner = await makeLearner(request);
  const phone = await browser.newPage();
  await openAs(phone, learner);
  for (let word = 0; word < 3; word++) await skipWord(phone);

  const tablet = await browser.newPage();
  await openAs(tablet, learner);
  for (let word = 1; word < 10; word++) await skipWord(tablet);
  await skipLastWord(tablet);
  for (let word = 2; word <= 4; word++) {
    await button(tablet, '揭晓').click();
    await button(tablet, '记住了').click();
    await expect(place(tablet)).toHaveAccessibleName(new RegExp(`默写 · ${word} / 10`));
  }
  await wake(phone);
  await expect(place(phone)).toHaveAccessibleName(/学习 · 1 \/ 7/);

  await button(tablet, '更多学习方式').click();
  const ways = tablet.getByRole('dialog', { name: '更多学习方式' });
  await ways.getByRole('button', { name: '词书', exact: true }).click();
  await tablet.getByRole('textbox').fill('厨房');
  await tablet.getByRole('button', { name: '厨房用词' }).click();
  await expect(tablet.getByText('使用中')).toBeVisible();
  await wake(phone);
  await expect(place(phone)).toHaveAccessibleName(/学习 · 1 \/ 10 · 厨房用词/);
});
