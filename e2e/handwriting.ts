import type { Page } from '@playwright/test';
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

/** Writes a Korean text on the pad, stroke after stroke, its syllables side by side. A slow hand pauses in between. */
export async function writeKorean(page: Page, text: string, pauseMs = 0): Promise<void> {
  const script = koreanStrokeScript(text.replace(/[^가-힣]/g, ''));
  const pad = await page.getByTestId('write-canvas').boundingBox();
  if (!script || !pad) throw new Error(`There is no way to write ${text} here`);

  const side = Math.min((pad.width - 24) / script.syllables.length, pad.height - 40, 150);
  const left = pad.x + (pad.width - side * script.syllables.length) / 2;
  const top = pad.y + (pad.height - side) / 2;

  const browser = await page.context().newCDPSession(page);
  const mouse = (type: 'mousePressed' | 'mouseMoved' | 'mouseReleased', [x, y]: StrokePoint) =>
    browser.send('Input.dispatchMouseEvent', { type, x, y, button: 'left', buttons: 1, clickCount: 1 });
  // All strokes are sent at once: waiting for each move would make pauses in which the pad begins to read.
  const sent: Promise<unknown>[] = [];
  for (const { syllable, points } of script.strokes) {
    const way = wayAlong(
      points.map(([x, y]) => [left + side * (syllable + 0.04 + x / 109), top + (side * y) / 100]),
    );
    const start = way[0] ?? [left, top];
    sent.push(
      mouse('mousePressed', start),
      ...way.map((point) => mouse('mouseMoved', point)),
      mouse('mouseReleased', way.at(-1) ?? start),
    );
    if (pauseMs > 0) await page.waitForTimeout(pauseMs);
  }
  await Promise.all(sent);
  await browser.detach();
}
