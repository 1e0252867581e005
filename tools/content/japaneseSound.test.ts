import { expect, test } from 'vitest';
import { readJapanese } from '../../server/sound/japanese/speak.mjs';
import { expectedSound, heardSound } from './japaneseSound';

test.each([
  ['次の方、どうぞ。', { 方: 'かた' }, true],
  ['次の方、どうぞ。', { 方: 'ほう' }, false],
  ['家へ帰ります。', { 家へ: 'いえ', 帰ります: 'かえります' }, true],
  ['コーヒーは黒いです。', { 黒い: 'くろい' }, true],
  ['七時に日本へ行きます。', { 七時: 'しちじ', 日: 'ひ' }, true],
  ['飲み物は何にしますか。', { 何: 'なん' }, false],
])('%s with rows for %j agrees with the voice: %s', async (text, rows, agrees) => {
  const known = new Map(Object.entries(rows).map(([token, reading]) => [token, new Set([reading])]));
  expect(expectedSound(text, known).test(heardSound(await readJapanese(text)))).toBe(agrees);
});
