import type { Browser } from '@playwright/test';
import type { Figure } from './figure';
import { median, PHONE, withPages } from './pages';

const ROUNDS = 9;
/** Until the list has drawn what it holds ready around the rows in sight. */
const CALM = 400;

interface ListPage {
  fill(count: number): void;
  scroll(): Promise<number>;
}

async function measure(browser: Browser, [address = '']: string[]): Promise<number> {
  const page = await (await browser.newContext(PHONE)).newPage();
  const session = await page.context().newCDPSession(page);
  await session.send('Performance.enable');
  /** Seconds in which the page was at work: scripts, layout and painting, without the waiting between frames. */
  const work = async () => {
    const { metrics } = await session.send('Performance.getMetrics');
    return metrics.find(({ name }) => name === 'TaskDuration')?.value ?? 0;
  };
  await page.goto(address);
  await page.waitForFunction(() => 'scroll' in globalThis);
  const times = { short: [] as number[], long: [] as number[] };
  for (let round = 0; round < ROUNDS; round++) {
    for (const [list, count] of [['short', 60] as const, ['long', 3000] as const]) {
      await page.evaluate((words) => (globalThis as unknown as ListPage).fill(words), count);
      await page.waitForTimeout(CALM);
      const before = await work();
      const way = await page.evaluate(() => (globalThis as unknown as ListPage).scroll());
      times[list].push((await work()) - before);
      if (way < 890) throw new Error(`The list of ${count} words scrolled by ${way} only`);
    }
  }
  return median(times.long) / median(times.short);
}

export const figures: Figure[] = [
  {
    name: 'scrolling through a tape of 3,000 words against one of 60',
    limit: 1.5,
    measure: () => withPages(['bench/wordListPage'], measure),
  },
];
