import type { Call } from '../call';
import { bookOfWord } from '../content/books';
import type { Input } from '../input';
import { save } from '../records';
import { noSuchWord, notInBook, Refusal } from '../refusal';
import { learnerWords } from '../study/learnerWords';
import type { Rating } from '../study/memory';
import { practise, WRONG_ANSWERS, withMistake } from '../study/practise';
import { bookIn } from './activeBook';

export function ratingIn(input: Input): Rating {
  const rating = input.number('rating', -1);
  if (rating !== 0 && rating !== 1 && rating !== 2) throw new Refusal(400, '评分无效');
  return rating;
}

/** The id of a word that the dictionary has. */
export function wordIdIn({ input, language }: Call): string {
  const id = input.text('wordId');
  if (!bookOfWord(language, id)) throw noSuchWord();
  return id;
}

/** Carries out the rating that a request brings. */
function rate({ learner, language, input, now }: Call, wordId: string, source: string): void {
  const rating = ratingIn(input);
  const actionId = input.maybeText('actionId');
  practise({ userId: learner.id, language, wordId, rating, source, actionId, now });
}

export function rateWord(call: Call): void {
  const book = bookIn(call);
  const wordId = call.input.text('wordId');
  if (!book.words.has(wordId)) throw notInBook();
  rate(call, wordId, book.bookId);
}

/** A rating in practice of the wrong answers. */
export const rateWrongAnswer = (call: Call): void => rate(call, wordIdIn(call), WRONG_ANSWERS);

/** Files a word without rating it. */
export function recordWrongAnswer(call: Call): void {
  const { learner, language, input, now } = call;
  const words = learnerWords(learner.id, language);
  const id = wordIdIn(call);
  save(words.put(id, withMistake(words.get(id) ?? {}, 0, input.maybeText('module') ?? 'classroom', now)));
}
