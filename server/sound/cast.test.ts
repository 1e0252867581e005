import { expect, it, test } from 'vitest';
import { conversationsOf } from '../content/conversations';
import { cast, castLines } from './cast';

const line = (speaker: string, text = '…') => ({ speaker, text });
const known = { 'Li Na': 'woman', Anna: 'woman', Tom: 'man' } as const;

test.each([
  [['Tom', 'Li Na'], 'Li Na: her, Tom: his'],
  [['Anna', 'Li Na'], 'Li Na: her, Anna: her higher'],
  [['Clerk', 'Li Na'], 'Li Na: her, Clerk: his'],
  [['Tom', 'Clerk'], 'Tom: his, Clerk: her'],
])('%j speak with voices of their own', (speakers, voices) => {
  const found = cast(
    speakers.map((name) => line(name)),
    { woman: 'her', man: 'his' },
    known,
  );
  expect([...found].map((pair) => pair.join(': ')).join(', ')).toBe(voices);
});

it('hears in Thai who is a woman and who is a man', () => {
  const lines = [line('A', 'ไปไหนคะ'), line('B', 'ไปตลาดครับ')];
  expect([...cast(lines, { woman: 'her', man: 'his' }, {}).values()]).toEqual(['her', 'his']);
});

it.each(['en', 'es', 'fr', 'de', 'ru', 'vi', 'kr', 'ja', 'th', 'yue'] as const)(
  'lets nobody share a voice in %s',
  (language) => {
    for (const lines of conversationsOf(language)) {
      const spoken = castLines(language, lines.map(({ text }) => text).join(' '));
      const speakers = new Set(lines.map(({ speaker }) => speaker));
      expect(new Set(spoken.map(([voice]) => voice)).size).toBe(speakers.size);
    }
  },
);
