import { gzipSync } from 'node:zlib';
import type { Browser } from '@playwright/test';
import { PAD, whenUsable } from '../e2e/usable';
import type { Figure } from './figure';
import { median, PHONE, withPages } from './pages';

const ROUNDS = 9;

/** Whatever takes the place of the page's own first word. */
const DRAWN = '#root > :not(.first)';

interface Start {
  /** Milliseconds until a guest of the last days can write. */
  writing: number;
  /** Until anything is drawn, and the same for a page with nothing but a word. */
  drawn: number;
  empty: number;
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

  const times: Record<'writing' | 'drawn' | 'empty', number[]> = { writing: [], drawn: [], empty: [] };
  let scripts: string[] = [];
  for (let round = 0; round < ROUNDS; round++) {
    for (const [kind, address, place] of [
      ['writing', ours, PAD],
      ['drawn', ours, DRAWN],
      ['empty', empty, DRAWN],
    ] as const) {
      // A context of its own has nothing in its cache.
      const context = await browser.newContext({ ...PHONE, locale: 'zh-CN', storageState });
      const start = await context.newPage();
      await start.goto(address, { waitUntil: 'commit' });
      const usable = await start.evaluate(whenUsable, place);
      times[kind].push(usable.time);
      if (kind === 'writing') scripts = usable.scripts;
      await context.close();
    }
  }
  const bodies = await Promise.all(scripts.map(async (file) => (await fetch(file)).arrayBuffer()));
  const scriptBytes = bodies.reduce((sum, body) => sum + gzipSync(body).length, 0);
  return {
    writing: median(times.writing),
    drawn: median(times.drawn),
    empty: median(times.empty),
    scriptKilobytes: scriptBytes / 1000,
  };
}

let start: Promise<Start> | undefined;
const laterStart = () => {
  start ??= withPages(['web', 'bench/emptyPage'], measure);
  return start;
};

export const figures: Figure[] = [
  {
    name: 'a later start until one can write against an empty page',
    limit: 4,
    measure: async () => {
      const { writing, empty } = await laterStart();
      return writing / empty;
    },
  },
  {
    name: 'a later start until its first screen is drawn against an empty page',
    limit: 1.5,
    measure: async () => {
      const { drawn, empty } = await laterStart();
      return drawn / empty;
    },
  },
  {
    name: 'JavaScript before one can write',
    limit: 450,
    unit: 'kB gzipped',
    measure: async () => (await laterStart()).scriptKilobytes,
  },
];
