import { readFileSync } from 'node:fs';
import { beforeEach, expect, it, vi } from 'vitest';
import { thaiTextShaping } from './thaiShaping.web';

const places = readFileSync('web/public/strokes/thaiPlaces.json', 'utf8');

beforeEach(() => {
  vi.stubGlobal(
    'fetch',
    vi.fn(async () => new Response(places)),
  );
});

const shape = async (text: string) => {
  const shaped = await thaiTextShaping()?.getWritingLayout?.(text);
  if (!shaped) throw new Error(`${text} is not set`);
  return shaped;
};

it('asks again for the places of the letters after a failure', async () => {
  vi.mocked(fetch).mockRejectedValueOnce(new Error('offline'));
  await expect(shape('กา')).rejects.toThrow('offline');
  expect((await shape('กา')).components).toHaveLength(2);
  await shape('ขา');
  expect(fetch).toHaveBeenCalledTimes(2);
});

it('sets marks over and under their letter, none on another', async () => {
  for (const text of ['น้ำ', 'ที่', 'ปี่', 'ผู้', 'กตัญญู', 'ฟ้า', 'ครั้ง']) {
    const { components, width, height } = await shape(text);
    const marks = components.filter(({ sourceUTF16Index: at }) => /\p{M}/u.test(text[at] ?? ''));
    for (const mark of marks) {
      expect([mark.x >= 0, mark.x + mark.w <= width, mark.y >= 0, mark.y + mark.h <= height]).toEqual(
        Array(4).fill(true),
      );
      const touched = marks.filter(
        (other) =>
          other !== mark &&
          Math.abs(mark.x + mark.w / 2 - other.x - other.w / 2) < (mark.w + other.w) / 2 &&
          Math.abs(mark.y + mark.h / 2 - other.y - other.h / 2) < (mark.h + other.h) / 2,
      );
      expect(touched, text).toEqual([]);
    }
  }
});

it('begins with a mark when its letter is written already', async () => {
  const [mark] = (await shape('้าว')).components;
  expect(mark?.x).toBe(0);
});

it('gives a guide letters in the shape they have on the line', async () => {
  for (const text of ['ก', 'ู', 'กำ']) {
    const { components } = await shape(text);
    const boxes = (await thaiTextShaping()?.getComponentLayout?.(text)) ?? [];
    const shapes = components.map(({ w, h }) => expect.closeTo(w / h));
    expect(boxes.map(({ w, h }) => w / h)).toEqual(shapes);
  }
});

it('does not set what it has no letter for', async () => {
  await expect(shape('กA')).rejects.toThrow('No place for A');
});
