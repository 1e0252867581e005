import { readdirSync, readFileSync } from 'node:fs';
import { expect, type Page, test } from '@playwright/test';
import { writeInk } from './handwriting';

const CLIPS = readdirSync('src/data/guest-study-audio/en').filter((name) => name.endsWith('.mp3')).length;

/** Notes the length of each sound that plays to its end. */
function followSounds() {
  const lengths: number[] = [];
  Object.assign(window, { lengths });
  const play = HTMLMediaElement.prototype.play;
  HTMLMediaElement.prototype.play = function () {
    this.onended = () => lengths.push(this.duration);
    return play.call(this);
  };
}
const heard = (page: Page) => page.evaluate(() => (window as unknown as { lengths: number[] }).lengths);

test('a guest hears built-in words and sentences, without a connection once one has been heard', async ({
  page,
  context,
}) => {
  const button = (name: string) => page.getByRole('button', { name, exact: true }).first();
  const kept = new Set<string>();
  page.on('requestfinished', (request) => {
    if (request.resourceType() === 'fetch' && request.url().includes('.mp3')) kept.add(request.url());
  });
  await page.addInitScript(followSounds);
  await page.goto('/?edition=english');
  await button('同意并继续').click();
  await button('随便逛逛').click();
  await page.getByText('详解', { exact: true }).click();
  await button('播放发音').click();
  await expect.poll(() => heard(page)).toHaveLength(1);
  await expect.poll(() => kept.size).toBe(CLIPS);

  await context.setOffline(true);
  await button('播放第 2 个例句').click();
  await expect.poll(() => heard(page)).toHaveLength(2);
  const [word = 0, sentence = 0] = await heard(page);
  expect(sentence).toBeGreaterThan(word);
  await expect(page.getByText('无法播放')).toBeHidden();
});

test('a lesson speaks the sentences that it teaches', async ({ page }) => {
  const button = (name: string | RegExp) => page.getByRole('button', { name }).first();
  await page.addInitScript(followSounds);
  await page.goto('/?edition=french');
  await button('同意并继续').click();
  await button('随便逛逛').click();
  await button('学堂').click();
  await button(/^第 1 课/).click();
  await button(/^继续$/).click();
  await button('播放例句').click();
  await expect.poll(() => heard(page)).toHaveLength(1);
});

test('a word that was written is heard to its end, and then a sentence with it', async ({ page }) => {
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  const written = JSON.parse(readFileSync('server/recognition/handwriting.fixture.json', 'utf8'));
  await page.addInitScript(followSounds);
  await page.goto('/?edition=english');
  await button('同意并继续').click();
  await button('随便逛逛').click();
  await button('清空手写').waitFor();
  await writeInk(page, written.find(({ text }: { text: string }) => text === 'hi').ink);
  // A sentence that talks over the word would be the only one to reach its end.
  await expect.poll(async () => new Set(await heard(page)).size).toBe(2);
});
