import type { Browser, CDPSession, Locator, Page } from '@playwright/test';
import type { Figure } from './figure';
import { median, PHONE, withPages } from './pages';

const ROUNDS = 9;
/** Until every movement has come to rest. */
const CALM = 900;

interface Opening {
  /** Milliseconds from the touch to the frame in which the sheet begins to rise. */
  firstFrame: number;
  /** How often the page below was drawn anew while the sheet was dragged. */
  drawnBelow: number;
}

/** Milliseconds from the next touch until the page has drawn the frame with the sheet that it brings. */
export function nextSheet(): Promise<number> {
  let pressedAt = 0;
  // A press counts when the finger leaves. The stamp is that moment, also when the page was too busy to hear of it.
  addEventListener('touchend', ({ timeStamp }) => (pressedAt = timeStamp), { capture: true, once: true });
  return new Promise((resolve) => {
    const watch = new MutationObserver(() => {
      if (!document.querySelector('[role=dialog]')) return;
      watch.disconnect();
      const note = () => resolve(performance.now() - pressedAt);
      // What is most urgent comes right after the frame, before anything that had to wait for it.
      requestAnimationFrame(() => void scheduler.postTask(note, { priority: 'user-blocking' }));
    });
    watch.observe(document.body, { childList: true, subtree: true });
  });
}

const drawings = (page: Page) =>
  page.evaluate(() => (globalThis as unknown as { drawn: { times: number } }).drawn.times);

/** A finger that goes down, stays for a moment or moves by so much, and is lifted. */
export async function touch(browser: CDPSession, target: Locator, distance = 0): Promise<void> {
  const box = await target.boundingBox();
  const x = (box?.x ?? 0) + 20;
  let y = (box?.y ?? 0) + 10;
  const send = (type: 'touchStart' | 'touchMove') =>
    browser.send('Input.dispatchTouchEvent', { type, touchPoints: [{ x, y }] });
  await send('touchStart');
  for (let moved = 0; moved < distance; moved += 5) {
    y += 5;
    await send('touchMove');
  }
  await target.page().waitForTimeout(100);
  await browser.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
}

async function measure(browser: Browser, [address = '']: string[]): Promise<Opening> {
  const page = await (await browser.newContext(PHONE)).newPage();
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  await page.goto(address);
  const button = page.getByRole('button', { name: 'open' });
  const title = page.getByRole('heading', { name: 'sheet' });
  const times: number[] = [];
  let drawnBelow = 0;
  for (let round = 0; round < ROUNDS; round++) {
    await button.waitFor();
    const answered = page.evaluate(nextSheet);
    await touch(session, button);
    times.push(await answered);
    await page.waitForTimeout(CALM);
    const before = await drawings(page);
    await touch(session, title, 100);
    await page.waitForTimeout(CALM);
    drawnBelow += (await drawings(page)) - before;
    await page.keyboard.press('Escape');
    await page.waitForTimeout(CALM);
  }
  return { firstFrame: median(times), drawnBelow };
}

let opening: Promise<Opening> | undefined;
const opened = () => {
  opening ??= withPages(['bench/sheetPage'], measure);
  return opening;
};

export const figures: Figure[] = [
  {
    name: 'first frame of a sheet over 200 words, processor slowed 4 times',
    limit: 100,
    unit: 'ms',
    measure: async () => (await opened()).firstFrame,
  },
  {
    name: 'renders of the page below while the sheet is dragged',
    limit: 0,
    unit: 'renders',
    measure: async () => (await opened()).drawnBelow,
  },
];
