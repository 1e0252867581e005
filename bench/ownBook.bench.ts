import { mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Call } from '../server/call';
import { type Figure, ratio } from './figure';

process.env.NORVA_DATA = mkdtempSync(join(tmpdir(), 'norvaword-bench-'));
const { booksOf } = await import('../server/content/books');
const { list } = await import('../server/features/ownBooks/customWords');
const { Input } = await import('../server/input');
const { save } = await import('../server/records');
const { ownBooks, ownWords } = await import('../server/study/ownBooks');

const LEARNER = { id: '1001' };

/** A page of an own book that collects so many words of the dictionary, or what a search finds in it. */
function pageOfBook(size: number, keyword?: string): () => unknown {
  const [book] = booksOf('kr');
  const entries = [...(book?.words.values() ?? [])];
  // The dictionary is smaller than a diligent learner's book: its words stand under further ids.
  const words = Array.from({ length: size }, (_, i) => ({
    ...entries[i % entries.length],
    id: `${size}x${i}`,
  }));
  const shelf = book?.words as Map<string, object>;
  for (const word of words) shelf.set(word.id, word);
  const id = `book-of-${size}`;
  const own = ownWords(LEARNER.id, id);
  save(
    ownBooks(LEARNER.id).put(id, { id, languageCode: 'kr', name: id, bookType: 'custom' }),
    ...words.map((word) => own.put(word.id, {})),
  );
  const call = {
    learner: LEARNER,
    language: 'kr',
    locale: 'zh-CN',
    cantonese: { script: 'hant', dialect: 'hk' },
    input: new Input({ bookId: id, keyword }),
    now: Date.now(),
  } as unknown as Call;
  return () => list(call);
}

export const figures: Figure[] = [
  {
    name: 'a page of an own book with 9,000 words against one with 100',
    limit: 10,
    measure: () => ratio(pageOfBook(9000), pageOfBook(100)),
  },
  {
    name: 'a search in an own book with 9,000 words against its first page',
    limit: 5,
    measure: () => ratio(pageOfBook(9000, '가'), pageOfBook(9000)),
  },
];
