import type { Browser, Page } from '@playwright/test';
import type { Figure } from './figure';
import { PHONE, withPages } from './pages';
import { openPlain, type Press, slowDown, timesLonger, timeTouch, touch } from './press';

const ROUNDS = 9;
/** Until every movement has come to rest. */
const CALM = 900;

interface Opening {
  /** From the touch to the frame in which the sheet begins to rise. */
  firstFrames: Press[];
  /** How often the page below was drawn anew while the sheet was dragged. */
  drawnBelow: number;
}

const drawings = (page: Page) =>
  page.evaluate(() => (globalThis as unknown as { drawn: { times: number } }).drawn.times);

async function measure(browser: Browser, [address = '', empty = '']: string[]): Promise<Opening> {
  const plain = await openPlain(browser, empty);
  const page = await (await browser.newContext(PHONE)).newPage();
  const session = await slowDown(page);
  await page.goto(address);
  const button = page.getByRole('button', { name: 'open' });
  const title = page.getByRole('heading', { name: 'sheet' });
  const firstFrames: Press[] = [];
  let drawnBelow = 0;
  for (let round = 0; round < ROUNDS; round++) {
    await button.waitFor();
    firstFrames.push([await timeTouch(session, button, '[role=dialog]'), await plain.touch()]);
    await page.waitForTimeout(CALM);
    const before = await drawings(page);
    await touch(session, title, 100);
    await page.waitForTimeout(CALM);
    drawnBelow += (await drawings(page)) - before;
    await page.keyboard.press('Escape');
    await page.waitForTimeout(CALM);
  }
  return { firstFrames, drawnBelow };
}

let opening: Promise<Opening> | undefined;
const opened = () => {
  opening ??= withPages(['bench/sheetPage', 'bench/emptyPage'], measure);
  return opening;
};

export const figures: Figure[] = [
  {
    name: 'first frame of a sheet over 200 words against a press on an empty page',
    limit: 10,
    measure: async () => timesLonger((await opened()).firstFrames),
  },
  {
    name: 'renders of the page below while the sheet is dragged',
    limit: 0,
    unit: 'renders',
    measure: async () => (await opened()).drawnBelow,
  },
];
