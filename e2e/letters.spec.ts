import { expect, type Page, test } from '@playwright/test';
import { doubleTap } from './doubleTap';
import { show } from './show';
import { button, startSignedIn } from './signedIn';

/** Draws a line through places of the pad, given as shares of its width and height. */
async function write(page: Page, way: [x: number, y: number][]) {
  const pad = await page.getByTestId('write-canvas').boundingBox();
  if (!pad) throw new Error('There is no pad');
  for (const [i, [x, y]] of way.entries()) {
    await page.mouse.move(pad.x + x * pad.width, pad.y + y * pad.height, { steps: 12 });
    if (i === 0) await page.mouse.down();
  }
  await page.mouse.up();
}

test('letters that were read, written and asked for come back for review on the next study day', async ({
  page,
  request,
}) => {
  await page.clock.install();
  const { id: user } = await startSignedIn(page, request, 'english');
  await button(page, '学堂').click();
  await button(page, '字母表').click();
  await page.getByRole('button', { name: /去字母课/ }).click();
  await page.getByRole('button', { name: /S–Z/ }).click();
  await page.getByRole('radio', { name: 'T', exact: true }).click();
  await button(page, '去书写').click();
  await write(page, [
    [0.36, 0.12],
    [0.64, 0.12],
  ]);
  // Half of a letter is not called wrong.
  await expect(page.getByText('正在识别')).toBeVisible();
  await expect(page.getByText('写一写 T')).toBeVisible();
  await write(page, [
    [0.5, 0.12],
    [0.5, 0.88],
  ]);
  await expect(page.getByText('写对了：T')).toBeVisible();
  await button(page, '上一步').click();
  await page.getByRole('radio', { name: 'Z', exact: true }).click();
  await button(page, '去书写').click();
  await button(page, '去小测').click();
  await page.getByRole('radio', { name: 's', exact: true }).click();
  await expect(button(page, '下一题')).toBeVisible();
  await doubleTap(button(page, '完成本课'));
  await expect(page.getByText('字母与发音 8/26')).toBeVisible();
  const enrolled = { params: { path: '/api/words/starter-review/enroll', user } };
  await expect
    .poll(async () => (await (await request.get('/test/requests', enrolled)).json()).length)
    .toBe(1);

  // The page of the letters, and below it the chart.
  await button(page, '返回').click();
  await button(page, '返回').click();
  await request.post('/test/clock', { data: { user, days: 1 } });
  await page.clock.setSystemTime(Date.now() + 24 * 3_600_000);
  await expect(async () => {
    await show(page, 'hidden');
    await page.clock.fastForward(600_000);
    await show(page, 'visible');
    await expect(button(page, '复习, 8')).toBeVisible({ timeout: 2000 });
  }).toPass();
  await button(page, '复习, 8').click();
  await button(page, '先想一想，再看答案').click();
  await expect(page.getByText('读作 s')).toBeVisible();
  await button(page, '记住').click();
  await expect(page.getByText('2/8')).toBeVisible();
  await button(page, '退出复习').click();
  await expect(button(page, '复习, 7')).toBeVisible();

  // Without a connection a rating counts here, and the server hears of it at the next start.
  await page.route('**/starter-review/rate', (route) => route.abort());
  await button(page, '复习, 7').click();
  await button(page, '先想一想，再看答案').click();
  await button(page, '记住').click();
  await button(page, '退出复习').click();
  await expect(button(page, '复习, 6')).toBeVisible();
  await page.unroute('**/starter-review/rate');
  await page.reload();
  const rated = { params: { path: '/api/words/starter-review/rate', user } };
  await expect
    .poll(async () => (await (await request.get('/test/requests', rated)).json()).length)
    .toBeGreaterThan(1);
});
