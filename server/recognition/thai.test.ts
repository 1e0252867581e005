import { expect, it } from 'vitest';
import type { InkStroke } from '../../src/core/records/ink';
import letters from '../../src/data/strokes/thai.json';
import { recognize } from './recognize';

const TAUGHT = 'กขฃคฅฆงจฉชซฌญฎฏฐฑฒณดตถทธนบปผฝพฟภมยรฤลวศษสหฬอฮะาำเแโใไๆ';
const SCALE = 1.3;

it('reads each letter first that follows its guide, also those that no word begins with', async () => {
  const guides: Record<string, { strokes: number[][] }> = letters;
  const misread: string[] = [];
  for (const letter of TAUGHT) {
    const ink = guides[letter]?.strokes.map((numbers): InkStroke => {
      const axis = (place: number) =>
        numbers.filter((_, i) => i % 3 === place).map((at) => Math.round(at * SCALE));
      return [axis(0), axis(1)];
    });
    const [best] = await recognize(ink ?? [], 'th');
    if (best !== letter) misread.push(`${letter}: ${best}`);
  }
  expect(misread).toEqual([]);
});
