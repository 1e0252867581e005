import { readFileSync } from 'node:fs';
import { beforeEach, expect, it, vi } from 'vitest';
import { loadStrokeOrderSource } from './loadStrokeOrderSource';

vi.mock('../../platform/thaiShaping', () => import('../../platform/thaiShaping.web'));
const places = readFileSync('web/public/strokes/thaiPlaces.json', 'utf8');

beforeEach(() => {
  vi.stubGlobal(
    'fetch',
    vi.fn(async () => new Response(places)),
  );
});

it('writes a Thai word letter by letter, its tone mark last', async () => {
  const source = await loadStrokeOrderSource('ข้าว', 'th');
  expect(source?.labels).toEqual(['ข้', 'า', 'ว']);
  expect(source?.parts.map(({ unit, label }) => `${unit}${label}`)).toEqual(['0ข', '1า', '2ว', '0◌้']);
  expect(source?.units[0]?.strokes.map(({ index }) => index)).toEqual([0, 3]);
});

it('keeps a vowel that stands before its letter apart, and one whose ring stands over it together', async () => {
  expect((await loadStrokeOrderSource('เก่า', 'th'))?.labels).toEqual(['เ', 'ก่', 'า']);
  expect((await loadStrokeOrderSource('น้ำ เย็น', 'th'))?.labels).toEqual(['น้ำ', 'เ', 'ย็', 'น']);
});

it('has nothing to show of a word that cannot be set', async () => {
  expect(await loadStrokeOrderSource('กA', 'th')).toBeNull();
});
