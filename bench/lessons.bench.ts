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
    name: 'a list of 100 lessons with what is completed, against the bare list',
    limit: 1.2,
    measure: () => withPages(['bench/lessonsPage'], measure),
  },
  {
    name: 'the starter route with 156 lessons, against one with 30',
    limit: 1.5,
    measure: () => withPages(['bench/starterPage'], measure),
  },
  {
    name: 'the map with 366 scenarios and their marks, against the map without',
    limit: 1.3,
    measure: () => withPages(['bench/scenarioPage'], measure),
  },
];
