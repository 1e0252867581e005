import { expect, test } from 'vitest';
import { storage } from './storage';
import { readTable } from './storedJson';

test.each([
  ['{"a":{"n":1}}', { a: { n: 1 } }],
  ['{"a":{"n":1},"b":null,"c":5,"d":[]}', { a: { n: 1 } }],
  ['{"a":{"n"', {}],
  ['[{"n":1}]', {}],
  ['null', {}],
])('a table stored as %s reads as %j', (text, table) => {
  storage.setItem('table', text);
  expect(readTable('table')).toEqual(table);
  expect(storage.getItem('table') === null).toBe(Object.keys(table).length === 0);
});
