import type { Browser } from '@playwright/test';
import type { Figure } from './figure';
import { PHONE, withPages } from './pages';

async function measure(browser: Browser, [address = '']: string[]): Promise<number> {
  const page = await (await browser.newContext(PHONE)).newPage();
  await page.goto(address);
  await page.waitForFunction(() => 'compare' in globalThis);
  return page.evaluate(() => (globalThis as unknown as { compare(): Promise<number> }).compare());
}

export const figures: Figure[] = [
  {
    name: 'choosing an answer in a paper of 44 questions, against one of 4',
    limit: 1.5,
    measure: () => withPages(['bench/examPage'], measure),
  },
];
