import { gzipSync } from 'node:zlib';
import type { Browser } from '@playwright/test';
import type { Figure } from './figure';
import { median, PHONE, withPages } from './pages';

const ROUNDS = 9;

interface Start {
  /** Milliseconds of the two pages' first contentful paints, their medians. */
  paints: [ours: number, empty: number];
  scriptKilobytes: number;
}

async function measure(browser: Browser, addresses: string[]): Promise<Start> {
  const paints: [number[], number[]] = [[], []];
  let scriptBytes = 0;

  for (let round = 0; round < ROUNDS; round++) {
    for (const [side, address] of addresses.entries()) {
      const context = await browser.newContext(PHONE);
      const page = await context.newPage();
      const scripts: Promise<Buffer>[] = [];
      const isCounted = side === 0 && round === 0;
      if (isCounted) {
        page.on('response', (response) => {
          if (response.request().resourceType() !== 'script') return;
          // One that is still under way when the page closes comes after the first screen.
          scripts.push(response.body().catch(() => Buffer.of()));
        });
      }
      await page.goto(address);
      await page.waitForFunction(() => performance.getEntriesByName('first-contentful-paint').length > 0);
      // The first paint is a name in the page itself; the screen with its buttons needs the code.
      if (isCounted) await page.getByRole('button').first().waitFor();
      const paint = await page.evaluate(
        () => performance.getEntriesByName('first-contentful-paint')[0]?.startTime ?? 0,
      );
      paints[side as 0 | 1].push(paint);
      for (const script of await Promise.all(scripts)) scriptBytes += gzipSync(script).length;
      await context.close();
    }
  }
  return { paints: [median(paints[0]), median(paints[1])], scriptKilobytes: scriptBytes / 1000 };
}

let start: Promise<Start> | undefined;
const firstStart = () => {
  start ??= withPages(['web', 'bench/emptyPage'], measure);
  return start;
};

export const figures: Figure[] = [
  {
    name: 'first contentful paint against an empty page',
    limit: 1.5,
    measure: async () => {
      const { paints } = await firstStart();
      return paints[0] / paints[1];
    },
  },
  {
    name: 'JavaScript before the first screen',
    limit: 450,
    unit: 'kB gzipped',
    measure: async () => (await firstStart()).scriptKilobytes,
  },
];
