import type { ClassroomWord } from '../../core/records/word';

export type Spelled = Pick<ClassroomWord, 'word' | 'reading' | 'romanization' | 'romajiReading'>;

/** How a word sounds, to stand beside its spelling: for one that is spelt as it sounds, in Latin letters. */
export const readingBeside = ({ word, reading, romanization, romajiReading }: Spelled): string | undefined =>
  [reading, romanization, romajiReading].find((sound) => sound && sound !== word);

/** What stands beside a reading in kana. */
export const latinBeside = ({ reading, romanization, romajiReading }: Spelled): string | undefined =>
  [romanization, romajiReading].find((latin) => latin && latin !== reading);

/** Both, for whatever shows them with `ReadingText`. */
export function soundBeside(word: Spelled): { reading?: string; latin?: string } {
  const reading = readingBeside(word);
  const latin = latinBeside(word);
  return { reading, latin: latin === reading ? undefined : latin };
}

/** Both in one line, where a plain text is wanted. */
export const soundText = (word: Spelled): string =>
  Object.values(soundBeside(word)).filter(Boolean).join(' ');
