import type { RatedWord } from '../../../src/core/records/practice';
import type { Call } from '../../call';
import { bookOfWord } from '../../content/books';
import { entryOf } from '../../content/entries';
import { bookIn, dayIn, ratingIn, wordIdIn, writingIn } from '../../named';
import { save } from '../../records';
import { notInBook } from '../../refusal';
import { learnerWords } from '../../study/learnerWords';
import type { FormerMemory } from '../../study/memory';
import { bringWord, practise, WRONG_ANSWERS, withMistake } from '../../study/practise';

/** Carries out the rating that a request brings. */
function rate({ learner, language, input, now }: Call, wordId: string, source: string): void {
  const rating = ratingIn(input);
  const actionId = input.maybeShort('actionId');
  const isFirst = input.flag('firstToday');
  const writing = writingIn(input);
  practise({ userId: learner.id, language, wordId, rating, source, actionId, isFirst, ...writing, now });
}

/** What a guest knew of the word, if the request tells of that. */
function formerMemoryIn({ input }: Call): FormerMemory | undefined {
  const answeredOn = dayIn(input, 'answeredOn');
  if (answeredOn === undefined) return undefined;
  return {
    rating: ratingIn(input),
    answeredOn,
    learnedOn: dayIn(input, 'learnedOn'),
    dueOn: dayIn(input, 'dueOn'),
    interval: input.count('interval', 0) || undefined,
  };
}

/** Tells the rating that the word has now. */
export function rateWord(call: Call): RatedWord {
  const { learner, language, input, now } = call;
  const wordId = input.text('wordId');
  if (!entryOf(language, wordId)) throw notInBook();
  // Reviews come from every book that was begun: the request names the book that is studied, not the word's own. A word
  // that no book teaches has only that one.
  const bookId = bookOfWord(language, wordId)?.bookId ?? bookIn(call).bookId;
  const former = formerMemoryIn(call);
  // Only a word that a guest brings tells whether it is marked. Without an answer it is no rating either way.
  const isMarked = input.flag('mastered');
  if (former || isMarked !== undefined) {
    bringWord({
      userId: learner.id,
      language,
      wordId,
      bookId,
      former,
      isMarked: isMarked === true,
      now,
    });
  } else rate(call, wordId, bookId);
  return { rating: learnerWords(learner.id, language).get(wordId)?.memory?.rating };
}

/** A rating in practice of the wrong answers. */
export const rateWrongAnswer = (call: Call): void => rate(call, wordIdIn(call), WRONG_ANSWERS);

/** Files a word without rating it. */
export function recordWrongAnswer(call: Call): void {
  const { learner, language, input, now } = call;
  const words = learnerWords(learner.id, language);
  const id = wordIdIn(call);
  save(words.put(id, withMistake(words.get(id) ?? {}, 0, input.maybeShort('module') ?? 'classroom', now)));
}
