import { expect, it } from 'vitest';
import { ORIGIN } from '../testing/client';

const clip = async (id: string) => fetch(`${ORIGIN}/media/exam/${id}.mp3`);

it.each(['topik1-p1-l13', 'cutfl-p1-l08'])(
  'plays all lines of the talk %s, one after the other',
  async (id) => {
    const talk = new Uint8Array(await (await clip(id)).arrayBuffer());
    const header = new DataView(talk.buffer);
    expect(header.getUint32(40, true)).toBe(talk.length - 44);
    const seconds = (talk.length - 44) / header.getUint32(28, true);
    expect(seconds).toBeGreaterThan(5);
    expect(seconds).toBeLessThan(15);
  },
);

it('has no clip for a question without a talk', async () => {
  expect((await clip('topik1-p1-r01')).status).toBe(404);
});
