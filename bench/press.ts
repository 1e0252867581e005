import type { Browser, CDPSession, Locator, Page } from '@playwright/test';
import { median, PHONE } from './pages';

/** Milliseconds of a press, and of the same press right after it on a page that has nothing else to do. */
export type Press = [ours: number, plain: number];

/** How many times longer they take: on a slower machine, both do. */
export const timesLonger = (presses: Press[]): number =>
  median(presses.map(([ours]) => ours)) / median(presses.map(([, plain]) => plain));

/** Makes the page as slow as on a cheap phone. */
export async function slowDown(page: Page): Promise<CDPSession> {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  return session;
}

/** A finger that goes down, stays for a moment or moves by so much, and is lifted. */
export async function touch(session: CDPSession, target: Locator, distance = 0): Promise<void> {
  const box = await target.boundingBox();
  const x = (box?.x ?? 0) + 20;
  let y = (box?.y ?? 0) + 10;
  const send = (type: 'touchStart' | 'touchMove') =>
    session.send('Input.dispatchTouchEvent', { type, touchPoints: [{ x, y }] });
  await send('touchStart');
  for (let moved = 0; moved < distance; moved += 5) {
    y += 5;
    await send('touchMove');
  }
  await target.page().waitForTimeout(100);
  await session.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
}

/** What the page answers at once, so that nobody presses before it listens. */
interface Waiting {
  time: Promise<number>;
}

/** Milliseconds from the next touch until the page has drawn the frame in which this place appears or has another label. */
function nextAnswer(place: string): Waiting {
  const label = () => document.querySelector(place)?.ariaLabel;
  const before = label();
  let liftedAt = 0;
  // A press counts when the finger leaves. The stamp is that moment, also when the page was too busy to hear of it.
  addEventListener('touchend', ({ timeStamp }) => (liftedAt = timeStamp), { capture: true, once: true });
  const time = new Promise<number>((resolve) => {
    const watch = new MutationObserver(() => {
      if (label() === before) return;
      watch.disconnect();
      const note = () => resolve(performance.now() - liftedAt);
      // What is most urgent comes right after the frame, before anything that had to wait for it.
      requestAnimationFrame(() => void scheduler.postTask(note, { priority: 'user-blocking' }));
    });
    watch.observe(document.body, { childList: true, subtree: true, attributeFilter: ['aria-label'] });
  });
  return { time };
}

export async function timeTouch(session: CDPSession, target: Locator, place: string): Promise<number> {
  const answer = await target.page().evaluateHandle(nextAnswer, place);
  await touch(session, target);
  return answer.evaluate(({ time }) => time);
}

/** Milliseconds from the next key press until the page has drawn the frame with its letter. */
function nextLetter(): Waiting {
  const time = new Promise<number>((resolve) => {
    const wait = ({ timeStamp }: KeyboardEvent) => {
      const note = () => resolve(performance.now() - timeStamp);
      requestAnimationFrame(() => void scheduler.postTask(note, { priority: 'user-blocking' }));
    };
    addEventListener('keydown', wait, { capture: true, once: true });
  });
  return { time };
}

export async function timeKey(page: Page, key: string): Promise<number> {
  const answer = await page.evaluateHandle(nextLetter);
  await page.keyboard.press(key);
  return answer.evaluate(({ time }) => time);
}

/** The page that presses are measured beside: `bench/emptyPage`, as slow as ours. */
export async function openPlain(browser: Browser, address: string) {
  const page = await (await browser.newContext(PHONE)).newPage();
  const session = await slowDown(page);
  await page.goto(address);
  return {
    page,
    touch: () => timeTouch(session, page.getByRole('button'), 'output'),
    async key(key: string) {
      await page.getByRole('textbox').focus();
      return timeKey(page, key);
    },
  };
}
