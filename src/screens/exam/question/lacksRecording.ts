import type { ExamQuestion } from '../../../core/records/exam';

/** Whether the question needs a recording that nobody has made yet. */
export const lacksRecording = ({ audioUrl, visualSpec }: ExamQuestion): boolean =>
  !audioUrl && visualSpec?.audio?.status === 'unavailable' && visualSpec.audio.required === true;

/**
 * The questions that can still be answered. Those without their recording cannot, so nothing leads to them or asks
 * about them.
 */
export const openQuestions = (questions: ExamQuestion[], answers: Record<string, string>): ExamQuestion[] =>
  questions.filter((question) => !answers[question.id] && !lacksRecording(question));
