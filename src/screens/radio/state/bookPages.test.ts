import { expect, test, vi } from 'vitest';
import { fakeServer, refusal } from '../../../core/endpoints/fakeServer';
import { useLearner } from '../../../core/learner';
import { persistQueryCache, restorePersistedQueryCache } from '../../../core/queries/persistence';
import { queryClient } from '../../../core/queries/queryClient';
import { storage } from '../../../core/storage/storage';
import { hasFailedLists } from '../player/tapePlace';
import { loadBookRows } from './bookPages';
import { downloadCurrent } from './download';
import { radio, setRadio } from './radioStore';
import { surroundWithBook } from './surroundWithBook';
import { retryLists } from './sync';
import { chooseSource, shuffleTape } from './tape';

test('after a failure the rows that the learner looks at are asked for again, wherever the tape plays', async () => {
  useLearner.setState({ status: 'authenticated', user: { id: 'u1' } });
  let isDown = false;
  fakeServer(({ body }) => {
    if (isDown) throw refusal(500);
    return { total: 200, words: Array.from({ length: 25 }, (_, i) => ({ wordId: `${body.offset + i}` })) };
  });
  surroundWithBook();
  chooseSource('all');
  await vi.waitFor(() => expect(radio().queue).toHaveLength(200));
  isDown = true;
  loadBookRows(95, 105);
  await vi.waitFor(() => expect(hasFailedLists(radio())).toBe(true), 5000);
  isDown = false;
  retryLists();
  await vi.waitFor(() => expect(radio().queue[95]?.id).toBe('95'));
  expect(radio().queue[105]?.id).toBe('105');
  expect(hasFailedLists(radio())).toBe(false);
});

test('a book that was downloaded in a mixed order is there after a restart offline, in its own order', async () => {
  storage.clear();
  queryClient.clear();
  storage.writeFor('u1');
  useLearner.setState({ status: 'authenticated', user: { id: 'u1' } });
  const answer = ({ order, offset }: { order: string; offset: number }) => ({
    total: 30,
    words: Array.from({ length: Math.min(25, 30 - offset) }, (_, i) => ({
      wordId: `${order} ${offset + i}`,
      word: '',
    })),
  });
  fakeServer(({ body }) => answer(body));
  surroundWithBook();
  chooseSource('all');
  shuffleTape(true);
  await vi.waitFor(() => expect(radio().queue[0]?.id).toBe('random 0'));
  await downloadCurrent();
  persistQueryCache(queryClient);

  queryClient.clear();
  restorePersistedQueryCache(queryClient);
  fakeServer(() => {
    throw refusal(500);
  });
  setRadio({ loadedScope: '', shuffled: false });
  surroundWithBook({ dayLists: undefined, listsState: 'failed' });
  loadBookRows(0, 29);
  expect(radio().queue.map(({ id }) => id)).toEqual(Array.from({ length: 30 }, (_, i) => `forward ${i}`));
  expect(queryClient.getQueryCache().getAll()).toHaveLength(2);
  // Better with its Chinese meanings than not at all.
  surroundWithBook({ dayLists: undefined, listsState: 'failed', locale: 'en' });
  await vi.waitFor(() => expect(radio().queue[0]?.id).toBe('forward 0'), 5000);
});
