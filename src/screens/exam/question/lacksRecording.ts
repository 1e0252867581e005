import type { ExamQuestion } from '../../../core/records/exam';

/** A recording that the question needs and that nobody has made yet. */
export const lacksRecording = ({ audioUrl, visualSpec }: ExamQuestion): boolean =>
  !audioUrl && visualSpec?.audio?.status === 'unavailable' && visualSpec.audio.required === true;
