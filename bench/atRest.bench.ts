import type { Browser, Page } from '@playwright/test';
import { button } from '../e2e/signedIn';
import type { Figure } from './figure';
import { PHONE, signInSample, withPages } from './pages';
import { openPlain, type Press, slowDown, timesLonger, timeTouch } from './press';

const IDLE_SECONDS = 5;
/** Until a page has come to rest. */
const CALM = 3000;
const SHEETS = 9;

interface Rest {
  /** How often React drew while nothing happened, over all tabs and the panes of the Academy. */
  drawings: number;
  /** From the touch to the frame in which a lesson's sheet begins to rise over the map. */
  mapSheets: Press[];
}

/** React tells its developer tools of each drawing, in a released page, too. */
function countDrawings(): void {
  Object.assign(globalThis, {
    drawings: 0,
    __REACT_DEVTOOLS_GLOBAL_HOOK__: {
      supportsFiber: true,
      inject: () => 1,
      onCommitFiberUnmount: () => {},
      onCommitFiberRoot: () => (globalThis as unknown as { drawings: number }).drawings++,
    },
  });
}

const drawn = (page: Page) => page.evaluate(() => (globalThis as unknown as { drawings: number }).drawings);

async function drawingsAtRest(page: Page): Promise<number> {
  await page.waitForTimeout(CALM);
  const before = await drawn(page);
  await page.waitForTimeout(1000 * IDLE_SECONDS);
  return (await drawn(page)) - before;
}

async function measure(browser: Browser, [address = '', empty = '']: string[]): Promise<Rest> {
  const context = await browser.newContext({ ...PHONE, locale: 'zh-CN' });
  await context.addInitScript(countDrawings);
  const page = await context.newPage();
  await signInSample(page, address);
  await button(page, '揭晓').waitFor();
  let drawings = await drawingsAtRest(page);
  for (const tab of ['收听', '学堂']) {
    await button(page, tab).tap();
    drawings += await drawingsAtRest(page);
  }
  const panes = page.getByRole('tablist').first().getByRole('tab');
  for (const pane of await panes.all()) {
    await pane.tap();
    drawings += await drawingsAtRest(page);
  }

  // The map is the last of them.
  const plain = await openPlain(browser, empty);
  const session = await slowDown(page);
  const lesson = page.getByRole('button', { name: /开始$/ }).first();
  const mapSheets: Press[] = [];
  for (let sheet = 0; sheet < SHEETS; sheet++) {
    mapSheets.push([await timeTouch(session, lesson, '[role=dialog]'), await plain.touch()]);
    await page.waitForTimeout(CALM);
    await page.keyboard.press('Escape');
    await page.waitForTimeout(CALM);
  }
  return { drawings, mapSheets };
}

let rest: Promise<Rest> | undefined;
const atRest = () => {
  rest ??= withPages(['web', 'bench/emptyPage'], measure);
  return rest;
};

export const figures: Figure[] = [
  {
    name: 'drawings while nothing happens, on every tab and pane',
    limit: 0,
    unit: 'drawings',
    measure: async () => (await atRest()).drawings,
  },
  {
    name: 'first frame of a lesson’s sheet over the map against a press on an empty page',
    limit: 12,
    measure: async () => timesLonger((await atRest()).mapSheets),
  },
];
