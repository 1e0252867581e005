import * as v from 'valibot';
import { academyProgress } from './academyProgress';
import { classroomApi } from './endpoints/classroomApi';
import { vocabularyApi } from './endpoints/vocabularyApi';
import { createOutbox } from './outbox';
import type { ApiEnvelope } from './records/envelope';

const broughtWord = v.object({
  bookId: v.string(),
  wordId: v.string(),
  /** The last answer, and its study day; a word may have been marked without one. */
  answer: v.optional(v.object({ rating: v.picklist([0, 1, 2]), day: v.string() })),
  /** The learner has said that the word is known. */
  isMarked: v.boolean(),
});

/** Words that the server does not know it never will. */
const isDone = ({ code }: ApiEnvelope) => code === 200 || code === 404;

/** What somebody had learned as a guest, on its way to the account that goes on with it. */
export const broughtWords = createOutbox({
  recordName: () => 'brought-words-to-send',
  schema: broughtWord,
  nameOf: ({ wordId }) => wordId,
  // As many as a browser has connections to one server: a sign-in waits for hundreds of them.
  atOnce: 6,

  async send({ bookId, wordId, answer, isMarked }) {
    if (answer) {
      const userId = academyProgress.identity ?? '';
      const { rating, day: answeredOn } = answer;
      const reply = await classroomApi.rateWord({ userId, bookId, wordId, rating, answeredOn });
      if (!isDone(reply)) return false;
    }
    return !isMarked || isDone(await vocabularyApi.setQuickMastery({ bookId, wordId, mastered: true }));
  },
});
