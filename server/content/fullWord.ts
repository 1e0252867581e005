import type { PlanWord } from '../../src/core/records/word';
import type { WordEntry } from '../../src/data/wordFile';
import type { Call } from '../call';
import { bookOfWord } from './books';
import { planWord } from './planWord';
import { sentenceWord } from './sentenceWords';

export const entryOf = ({ language }: Call, id: string): WordEntry | undefined =>
  bookOfWord(language, id)?.words.get(id) ?? sentenceWord(language, id);

/** The dictionary's record of a word in the learner's language, if there is one. */
export function fullWord(call: Call, id: string): PlanWord | undefined {
  const entry = entryOf(call, id);
  return entry && planWord(entry, call);
}
