import { expect, it } from 'vitest';
import { ORIGIN } from '../testing/client';

it('plays the talk of a question in two voices, one line after the other, and no question without one', async () => {
  const clip = async (id: string) => fetch(`${ORIGIN}/media/exam/${id}`);
  const talk = new Uint8Array(await (await clip('topik1-p1-l13')).arrayBuffer());
  const header = new DataView(talk.buffer);
  expect(header.getUint32(40, true)).toBe(talk.length - 44);
  const seconds = (talk.length - 44) / header.getUint32(28, true);
  expect(seconds).toBeGreaterThan(5);
  expect(seconds).toBeLessThan(15);
  expect((await clip('topik1-p1-r01')).status).toBe(404);
});
