import { expect, it, vi } from 'vitest';
import { loadThaiWritingGuideFor, thaiWritingGuideForLayout, thaiWritingLayout } from './thaiGuide';
import { loadThaiInk } from './thaiInk';

const getComponentLayout = vi.hoisted(() => vi.fn());
vi.mock('../../platform/thaiShaping', () => ({ thaiTextShaping: () => ({ getComponentLayout }) }));

it.each([
  ['กำ', 'ก 0 0.4875, ำ 0 1'],
  ['ก่', 'ก 0 1, ่ 0 1'],
  ['ก้า', 'ก 0 0.4875, า 0.5125 0.4875, ้ 0 0.4875'],
  ['เก่า', 'เ 0 0.3167, ก 0.3417 0.3167, า 0.6833 0.3167, ่ 0.3417 0.3167'],
  ['่ก a ข', '่ 0 0.4875, ก 0 0.4875, ข 0.5125 0.4875'],
  ['abc', ''],
])('gives each letter of %s a place, its marks with it', (text, places) => {
  const short = (value: number) => Number(value.toFixed(4));
  const found = thaiWritingLayout(text).map(({ char, box }) => `${char} ${short(box.x)} ${short(box.w)}`);
  expect(found.sort().join()).toBe(places.split(', ').sort().join());
});

it('moves the letters to where the device has them, as far as that lies within the frame', async () => {
  await loadThaiInk();
  const slots = thaiWritingGuideForLayout(thaiWritingLayout('กก'));
  getComponentLayout.mockResolvedValue([
    { sourceUTF16Index: 0, x: -0.1, y: 0.2, w: 0.5, h: 0.5 },
    { sourceUTF16Index: 1, x: 1.2, y: 0, w: 0.3, h: 1 },
  ]);
  const [first, second] = await loadThaiWritingGuideFor('กก');
  const ys = first?.commands.map(({ p }) => p[1] ?? 0) ?? [];
  expect(Math.min(...ys)).toBeGreaterThan(0.19);
  expect(Math.max(...ys)).toBeLessThan(0.71);
  expect(second).toEqual(slots[1]);
  getComponentLayout.mockRejectedValue(new Error('no font'));
  expect(await loadThaiWritingGuideFor('กก')).toEqual(slots);
});
