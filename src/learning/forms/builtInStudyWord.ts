import { useLearner } from '../../core/learner';
import type { ClassroomWord } from '../../core/records/word';
import { builtInEntry, builtInWord } from '../../dictionary/builtInBook';
import { guestWordDetail } from './guestWords';
import { planWordToClassroom } from './planWordToClassroom';

type Studied = Pick<ClassroomWord, 'id' | 'learningType' | 'audioUrl'>;

/** A word of the built-in book as it is written now, even if the run began with an older version. */
export function builtInStudyWord({ id, learningType, audioUrl }: Studied): ClassroomWord | undefined {
  const entry = builtInEntry(id);
  // Guests study some words in a shorter form.
  const isGuest = useLearner.getState().status === 'guest';
  const word = entry && (isGuest ? guestWordDetail(id) : planWordToClassroom(builtInWord(entry)));
  return word && { ...word, learningType, audioUrl: audioUrl ?? word.audioUrl };
}
