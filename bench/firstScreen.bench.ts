import { gzipSync } from 'node:zlib';
import type { Browser, CDPSession } from '@playwright/test';
import { PAD, whenUsable } from '../e2e/usable';
import type { Figure } from './figure';
import { median, PHONE, withPages } from './pages';

const ROUNDS = 25;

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

/** What a page is asked to do, and where it answers: in its address. */
interface Task {
  stored: { name: string; value: string }[];
  places: string[];
}

/** Runs in the page: remembers what an earlier start has stored, and tells when each place could be used. */
async function timeItself(whenPlaceUsable: typeof whenUsable): Promise<void> {
  if (!location.hash) return;
  const { stored, places }: Task = JSON.parse(decodeURIComponent(location.hash.slice(1)));
  for (const { name, value } of stored) localStorage.setItem(name, value);
  history.replaceState(null, '', '.');
  const starts = await Promise.all(places.map(whenPlaceUsable));
  history.replaceState(null, '', `#${starts.map(({ time }) => time).join()}`);
}

/**
 * Opens a page with nothing in its cache, in a context that Playwright does not know and so does not debug: for a
 * debugger, a page's code is parsed once more whenever it fetches something. That took a fifth of a start.
 */
async function startAlone(browser: CDPSession, address: string, task: Task): Promise<number[]> {
  const { browserContextId } = await browser.send('Target.createBrowserContext');
  const answer = new Promise<number[]>((resolve) => {
    browser.on('Target.targetInfoChanged', function listen({ targetInfo }) {
      const [, times] = /#([\d.,]+)$/.exec(targetInfo.url) ?? [];
      if (targetInfo.browserContextId !== browserContextId || !times) return;
      browser.off('Target.targetInfoChanged', listen);
      resolve(times.split(',').map(Number));
    });
  });
  const url = `${address}#${encodeURIComponent(JSON.stringify(task))}`;
  await browser.send('Target.createTarget', { url, browserContextId, ...PHONE.viewport });
  const times = await answer;
  await browser.send('Target.disposeBrowserContext', { browserContextId });
  return times;
}

async function measure(browser: Browser, [ours = '', empty = '']: string[]): Promise<Start> {
  const context = await browser.newContext({ ...PHONE, locale: 'zh-CN' });
  const page = await context.newPage();
  await page.goto(ours);
  await page.getByRole('button', { name: '同意并继续' }).click();
  await page.getByRole('button', { name: '随便逛逛' }).click();
  await page.locator(PAD).waitFor();
  const stored = (await context.storageState()).origins.flatMap(({ localStorage }) => localStorage);
  await page.reload({ waitUntil: 'commit' });
  const { scripts } = await page.evaluate(whenUsable, PAD);
  await context.close();

  const alone = await browser.newBrowserCDPSession();
  await alone.send('Target.setDiscoverTargets', { discover: true });
  const times: Record<'writing' | 'drawn' | 'empty', number[]> = { writing: [], drawn: [], empty: [] };
  for (let round = 0; round < ROUNDS; round++) {
    const [drawn = 0, writing = 0] = await startAlone(alone, ours, { stored, places: [DRAWN, PAD] });
    const [blank = 0] = await startAlone(alone, empty, { stored: [], places: [DRAWN] });
    times.drawn.push(drawn);
    times.writing.push(writing);
    times.empty.push(blank);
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
  start ??= withPages(['web', 'bench/emptyPage'], measure, `(${timeItself})(${whenUsable})`);
  return start;
};

export const figures: Figure[] = [
  {
    name: 'a later start until one can write against an empty page',
    limit: 5,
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
