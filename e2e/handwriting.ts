import type { Page } from '@playwright/test';
import { koreanStrokeScript } from '../src/screens/writing/koreanStrokeScript';

/** The syllables of a Korean text, as a learner writes them. */
const syllables = (text: string) => text.replace(/[^가-힣]/g, '');

/** Writes a Korean text on the pad, stroke after stroke, its syllables side by side. */
export async function writeKorean(page: Page, text: string): Promise<void> {
  const script = koreanStrokeScript(syllables(text));
  const pad = await page.getByTestId('write-canvas').boundingBox();
  if (!script || !pad) throw new Error(`There is no way to write ${text} here`);

  const side = Math.min((pad.width - 24) / script.syllables.length, pad.height - 40, 150);
  const left = pad.x + (pad.width - side * script.syllables.length) / 2;
  const top = pad.y + (pad.height - side) / 2;
  for (const { syllable, points } of script.strokes) {
    const [first, ...rest] = points.map(
      ([x, y]) => [left + side * (syllable + 0.04 + x / 109), top + (side * y) / 100] as const,
    );
    if (!first) continue;
    await page.mouse.move(...first);
    await page.mouse.down();
    for (const [x, y] of rest) await page.mouse.move(x, y, { steps: rest.length > 8 ? 1 : 4 });
    await page.mouse.up();
  }
}
