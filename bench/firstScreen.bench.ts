import { gzipSync } from 'node:zlib';
import type { Browser } from '@playwright/test';
import { PAD, whenUsable } from '../e2e/usable';
import type { Figure } from './figure';
import { median, PHONE, withPages } from './pages';

const ROUNDS = 9;

interface Start {
  /** Milliseconds until a guest of the last days can write, and until a page with nothing but a word is drawn. */
  times: [ours: number, empty: number];
  scriptKilobytes: number;
}

async function measure(browser: Browser, [ours = '', empty = '']: string[]): Promise<Start> {
  const first = await browser.newContext({ ...PHONE, locale: 'zh-CN' });
  const page = await first.newPage();
  await page.goto(ours);
  await page.getByRole('button', { name: '同意并继续' }).click();
  await page.getByRole('button', { name: '随便逛逛' }).click();
  await page.locator(PAD).waitFor();
  const storageState = await first.storageState();
  await first.close();

  const times: [number[], number[]] = [[], []];
  let scripts: string[] = [];
  for (let round = 0; round < ROUNDS; round++) {
    for (const [side, address] of [ours, empty].entries()) {
      // A context of its own has nothing in its cache.
      const context = await browser.newContext({ ...PHONE, locale: 'zh-CN', storageState });
      const start = await context.newPage();
      await start.goto(address, { waitUntil: 'commit' });
      const usable = await start.evaluate(whenUsable, side === 0 ? PAD : '#root > *');
      times[side as 0 | 1].push(usable.time);
      if (side === 0) scripts = usable.scripts;
      await context.close();
    }
  }
  const bodies = await Promise.all(scripts.map(async (file) => (await fetch(file)).arrayBuffer()));
  const scriptBytes = bodies.reduce((sum, body) => sum + gzipSync(body).length, 0);
  return { times: [median(times[0]), median(times[1])], scriptKilobytes: scriptBytes / 1000 };
}

let start: Promise<Start> | undefined;
const laterStart = () => {
  start ??= withPages(['web', 'bench/emptyPage'], measure);
  return start;
};

export const figures: Figure[] = [
  {
    name: 'a later start until one can write against an empty page',
    limit: 6,
    measure: async () => {
      const { times } = await laterStart();
      return times[0] / times[1];
    },
  },
  {
    name: 'JavaScript before one can write',
    limit: 450,
    unit: 'kB gzipped',
    measure: async () => (await laterStart()).scriptKilobytes,
  },
];
