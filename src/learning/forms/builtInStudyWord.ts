import type { ClassroomWord } from '../../core/records/word';
import { guestWordDetail } from './guestWords';

type Studied = Pick<ClassroomWord, 'id' | 'learningType' | 'audioUrl'>;

/** A word of the built-in book as it is written now, even if the run began with an older version. */
export function builtInStudyWord({ id, learningType, audioUrl }: Studied): ClassroomWord | undefined {
  const word = guestWordDetail(id);
  return word && { ...word, learningType, audioUrl: audioUrl ?? word.audioUrl };
}
