import type { Call } from '../call';
import { bookOfWord } from '../content/books';
import type { Input } from '../input';
import { save } from '../records';
import { Refusal } from '../refusal';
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
  if (!bookOfWord(language, id))
    throw new Refusal(404, { zh: '找不到这个单词', en: 'We can’t find this word' });
  return id;
}

export function rateWord(call: Call): void {
  const { learner, language, input, now } = call;
  const book = bookIn(call);
  const wordId = input.text('wordId');
  if (!book.words.has(wordId))
    throw new Refusal(404, { zh: '词书里没有这个单词', en: 'This word isn’t in the book' });
  practise({
    userId: learner.id,
    language,
    wordId,
    rating: ratingIn(input),
    source: book.bookId,
    module: 'classroom',
    actionId: input.maybeText('actionId'),
    now,
  });
}

/** A rating in practice of the wrong answers. */
export function rateWrongAnswer(call: Call): void {
  const { learner, language, input, now } = call;
  practise({
    userId: learner.id,
    language,
    wordId: wordIdIn(call),
    rating: ratingIn(input),
    source: WRONG_ANSWERS,
    module: 'classroom',
    actionId: input.maybeText('actionId'),
    now,
  });
}

/** Files a word without rating it. */
export function recordWrongAnswer(call: Call): void {
  const { learner, language, input, now } = call;
  const words = learnerWords(learner.id, language);
  const id = wordIdIn(call);
  save(words.put(id, withMistake(words.get(id) ?? {}, 0, input.maybeText('module') ?? 'classroom', now)));
}
