import type { ExamQuestion } from '../../../core/records/exam';

/** A recording that the question needs and that nobody has made yet. */
export const lacksRecording = ({ audioUrl, visualSpec }: ExamQuestion): boolean =>
  !audioUrl && visualSpec?.audio?.status === 'unavailable' && visualSpec.audio.required === true;

/** What is still to be answered. One without its recording cannot be, so nobody is led to it or asked about it. */
export const openQuestions = (questions: ExamQuestion[], answers: Record<string, string>): ExamQuestion[] =>
  questions.filter((question) => !answers[question.id] && !lacksRecording(question));
