import type { PracticeWord } from '../../../core/records/practice';
import { soundBeside } from '../../../learning/forms/readingBeside';
import type { GameQueueItem } from './gameRecords';

/** A word in the list of a round. */
export const queueItem = (word: PracticeWord, status: GameQueueItem['status']): GameQueueItem => ({
  id: word.id,
  word: word.word,
  ...soundBeside({ ...word, reading: word.kanaReading || word.reading }),
  status,
});
