import * as v from 'valibot';
import type { Call } from '../../call';
import type { Question } from '../../content/examPapers';
import { Refusal } from '../../refusal';

/** An essay of the highest level has some 700 characters. */
export const LONGEST_ANSWER = 10_000;

const answers = v.pipe(
  v.array(
    v.object({ questionId: v.string(), selectedAnswer: v.pipe(v.string(), v.maxLength(LONGEST_ANSWER)) }),
  ),
  v.minLength(1),
);

export interface GivenAnswer {
  question: Question;
  selectedAnswer: string;
}

/** The answers of a request. One that names a question twice, or one that was not asked, is refused as a whole. */
export function answersIn({ input }: Call, member: string, asked: readonly Question[]): GivenAnswer[] {
  const parsed = v.safeParse(answers, input.members[member]);
  const sent = parsed.success ? parsed.output : [];
  const questions = new Map(asked.map((question) => [question.id, question]));
  const given = sent.flatMap(({ questionId, selectedAnswer }) => {
    const question = questions.get(questionId);
    // A question that is answered twice is not found the second time.
    questions.delete(questionId);
    return question ? [{ question, selectedAnswer }] : [];
  });
  if (given.length === 0 || given.length < sent.length)
    throw new Refusal(400, {
      zh: '答案和题目对不上，没有保存',
      en: 'These answers don’t fit the questions. Nothing was saved.',
    });
  return given;
}
