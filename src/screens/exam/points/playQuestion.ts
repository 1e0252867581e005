import type { ExamQuestion } from '../../../core/records/exam';
import { tryPlayAudioUrl } from '../../../core/sound/audio';

/** Says when a recording does not play. */
export async function playQuestion({ audioUrl }: ExamQuestion, onFail: () => void): Promise<void> {
  if (!(await tryPlayAudioUrl(audioUrl))) onFail();
}
