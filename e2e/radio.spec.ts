import { expect, type Page, test } from '@playwright/test';
import { button, startSignedIn } from './signedIn';

/** Plays faster than anybody listens, and keeps the players in sight. */
function hurry() {
  const players = new Set<HTMLMediaElement>();
  Object.assign(window, { players });
  const play = HTMLMediaElement.prototype.play;
  HTMLMediaElement.prototype.play = function () {
    players.add(this);
    this.playbackRate = 4;
    return play.call(this);
  };
}
const isSilent = (page: Page) =>
  page.evaluate(() =>
    [...(window as unknown as { players: Set<HTMLMediaElement> }).players].every(({ paused }) => paused),
  );
const openRadio = (page: Page) => button(page, '收听').click();

test('the learner’s words play on from where they were, and a lesson keeps a word and asks at its end', async ({
  page,
  request,
}) => {
  await page.addInitScript(hurry);
  await startSignedIn(page, request);
  await openRadio(page);
  await page.getByRole('button', { name: /^네 / }).first().click();
  const place = page.getByRole('img', { name: /^\d+ \/ \d+$/ }).first();
  await expect(place).toHaveAccessibleName('3 / 10');
  await expect(page.getByText('2/2')).toBeVisible();
  await button(page, '暂停').click();
  await page.reload();
  await openRadio(page);
  await expect(place).toHaveAccessibleName('3 / 10');

  await page.getByRole('tab', { name: '电台' }).click();
  await button(page, '打开节目文稿').last().click();
  await button(page, '점심').click();
  await button(page, '收进电台词书').click();
  await button(page, '已在电台词书').waitFor();
  await button(page, '关闭').click();

  await page.getByRole('button', { name: /^10 / }).click();
  await expect(page.getByRole('heading', { name: '听后小测' })).toBeVisible();
  for (const next of ['下一题', '下一题', '看结果']) {
    await page.getByRole('radio').first().click();
    await button(page, next).click();
  }
  await expect(page.getByText(/^\d \/ 3$/)).toBeVisible();
  await button(page, '关闭').click();

  await button(page, '播放').click();
  await expect.poll(() => isSilent(page)).toBe(false);
  await button(page, '收起').click();
  const station = page.getByRole('tab', { name: /^预设 / }).last();
  await station.click();
  for (const device of ['随身听', '电台']) await page.getByRole('tab', { name: device }).click();
  await expect(station).toBeInViewport();
  await button(page, '学堂').click();
  await expect.poll(() => isSilent(page)).toBe(true);
});
