import { expect, test, vi } from 'vitest';
import { fakeServer, refusal } from '../../../core/endpoints/fakeServer';
import { useLearner } from '../../../core/learner';
import { hasFailedLists } from '../player/tapePlace';
import { loadBookRows } from './bookPages';
import { radio } from './radioStore';
import { surroundWithBook } from './surroundWithBook';
import { retryLists } from './sync';
import { chooseSource } from './tape';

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
