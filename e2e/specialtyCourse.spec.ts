import { expect, test } from '@playwright/test';
import { doubleTap } from './doubleTap';
import { button, startSignedIn } from './signedIn';

test('a lesson on sounds asks for the right answer and every line aloud, and then opens the next one', async ({
  page,
  request,
}) => {
  await startSignedIn(page, request);
  const pane = page.getByTestId('specialty-pane');
  await button(page, '学堂').click();
  await page.getByRole('tab', { name: '音变', exact: true }).click();
  await pane
    .getByRole('button', { name: /^第 1 课/ })
    .first()
    .click();

  const on = button(page, '继续');
  await expect(page.getByText('先听，再核对')).toHaveCount(3);
  await button(page, '核对读音与解释').first().click();
  await expect(page.getByText('[부억]', { exact: true })).toBeVisible();
  await on.click();

  const option = (name: string) => page.getByRole('radio', { name });
  await expect(on).toBeDisabled();
  await option('[꼳]').click();
  await expect(on).toBeEnabled();
  await option('[꼭]').click();
  await expect(on).toBeDisabled();
  await option('[꼳]').click();
  await on.click();

  const finish = button(page, '完成并下一课');
  for (let line = 0; line < 3; line += 1) {
    await expect(finish).toBeDisabled();
    await button(page, '我已跟读').first().click();
  }
  await expect(page.getByText('离开前，回想一下')).toBeVisible();
  // The second tap is not taken for one on the next lesson.
  await doubleTap(finish);
  await expect(page.getByRole('heading', { name: '连音', exact: true })).toBeVisible();
  await expect(page.getByText('1/3', { exact: true })).toBeVisible();
  await button(page, '退出课程').click();
  await expect(pane.getByText(/^1\/\d+ 课$/)).toBeVisible();
});
