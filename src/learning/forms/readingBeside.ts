import type { ClassroomWord } from '../../core/records/word';

type Spelled = Pick<ClassroomWord, 'word' | 'reading' | 'romanization' | 'romajiReading'>;

/** How a word sounds, to stand beside its spelling: for one that is spelt as it sounds, in Latin letters. */
export const readingBeside = ({ word, reading, romanization, romajiReading }: Spelled): string | undefined =>
  [reading, romanization, romajiReading].find((sound) => sound && sound !== word);

/** What stands beside a reading in kana. */
export const latinBeside = ({ reading, romanization, romajiReading }: Spelled): string | undefined =>
  [romanization, romajiReading].find((latin) => latin && latin !== reading);
