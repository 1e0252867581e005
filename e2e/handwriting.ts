import type { Page } from '@playwright/test';
import type { InkStroke } from '../src/core/records/ink';
import { koreanStrokeScript, type StrokePoint } from '../src/writing/strokes/koreanStrokeScript';

const PIXELS_A_MOVE = 7;

/** The mouse's way along a line, in moves of about the same length. */
function wayAlong(points: StrokePoint[]): StrokePoint[] {
  const way = points.slice(0, 1);
  for (const [x, y] of points.slice(1)) {
    const [fromX, fromY] = way.at(-1) ?? [x, y];
    const moves = Math.round(Math.hypot(x - fromX, y - fromY) / PIXELS_A_MOVE);
    for (let move = 1; move <= moves; move++) {
      way.push([fromX + ((x - fromX) * move) / moves, fromY + ((y - fromY) * move) / moves]);
    }
  }
  return way;
}

/** Draws lines on the page, each in one go. A slow hand pauses after it. */
async function draw(page: Page, lines: StrokePoint[][], pauseMs: number): Promise<void> {
  const browser = await page.context().newCDPSession(page);
  const mouse = (type: 'mousePressed' | 'mouseMoved' | 'mouseReleased', [x, y]: StrokePoint) =>
    browser.send('Input.dispatchMouseEvent', { type, x, y, button: 'left', buttons: 1, clickCount: 1 });
  // All strokes are sent at once: waiting for each move would make pauses in which the pad begins to read.
  const sent: Promise<unknown>[] = [];
  for (const line of lines) {
    const way = wayAlong(line);
    const [start = [0, 0], end = start] = [way[0], way.at(-1)];
    sent.push(mouse('mousePressed', start), ...way.map((point) => mouse('mouseMoved', point)));
    sent.push(mouse('mouseReleased', end));
    if (pauseMs > 0) await page.waitForTimeout(pauseMs);
  }
  await Promise.all(sent);
  await browser.detach();
}

async function padBox(page: Page) {
  const pad = await page.getByTestId('write-canvas').boundingBox();
  if (!pad) throw new Error('There is no pad here');
  return pad;
}

/** Writes a Korean text on the pad, stroke after stroke, its syllables side by side. */
export async function writeKorean(page: Page, text: string, pauseMs = 0): Promise<void> {
  const script = koreanStrokeScript(text.replace(/[^가-힣]/g, ''));
  if (!script) throw new Error(`There is no way to write ${text} here`);
  const pad = await padBox(page);
  const side = Math.min((pad.width - 24) / script.syllables.length, pad.height - 40, 150);
  const left = pad.x + (pad.width - side * script.syllables.length) / 2;
  const top = pad.y + (pad.height - side) / 2;
  const lines = script.strokes.map(({ syllable, points }) =>
    points.map(([x, y]): StrokePoint => [left + side * (syllable + 0.04 + x / 109), top + (side * y) / 100]),
  );
  await draw(page, lines, pauseMs);
}

/** Writes ink that a hand has left, in the middle of the pad. */
export async function writeInk(page: Page, ink: InkStroke[], pauseMs = 0): Promise<void> {
  const pad = await padBox(page);
  const [xs, ys] = [ink.flatMap(([x]) => x), ink.flatMap(([, y]) => y)];
  const left = pad.x + (pad.width - Math.max(...xs) - Math.min(...xs)) / 2;
  const top = pad.y + (pad.height - Math.max(...ys) - Math.min(...ys)) / 2;
  const lines = ink.map(([x, y]) => x.map((at, i): StrokePoint => [left + at, top + (y[i] ?? 0)]));
  await draw(page, lines, pauseMs);
}
