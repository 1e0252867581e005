import type { ClassroomExample } from '../../core/records/word';
import { stripFurigana } from '../../lang/japanese/furigana';
import { selectDetailExamples } from '../../learning/meaning/usableMeaning';

const IGNORED = /[\s.,!?"'。，！？…“”‘’]/g;

/** Two sentences are the same whatever their readings, spaces and punctuation. */
const sentenceKey = (sentence: string): string => stripFurigana(sentence).replace(IGNORED, '');

export const isSameSentence = (one: string, other: string): boolean =>
  sentenceKey(one) === sentenceKey(other);

/** The examples of a detail; the sentence that the learner came from leads. */
export function detailExamples<Example extends ClassroomExample>(
  examples: Example[],
  language: string,
  originSentence: string | null,
): Example[] {
  const selected = selectDetailExamples(examples, language, ({ jp }) => jp);
  const origin = originSentence && examples.find(({ jp }) => isSameSentence(jp, originSentence));
  if (!origin) return selected;
  return [origin, ...selected.filter(({ jp }) => !isSameSentence(jp, originSentence ?? ''))];
}
