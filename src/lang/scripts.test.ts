import { expect, test } from 'vitest';
import { extractKanji } from './scripts';

test('only the Chinese characters of a text are taken', () => {
  expect(extractKanji('食べ物 abc')).toEqual(['食', '物']);
});
