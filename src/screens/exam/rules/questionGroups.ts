import type { ExamQuestion, ExamSection } from '../../../core/records/exam';

export interface QuestionGroup {
  sectionId: string;
  section?: ExamSection;
  questions: ExamQuestion[];
}

/** The questions by section, in the order in which they are asked. */
export function groupQuestions(questions: ExamQuestion[], sections: ExamSection[] = []): QuestionGroup[] {
  const groups = new Map<string, QuestionGroup>();
  for (const question of questions) {
    const sectionId = question.sectionId || 'unknown';
    const section = sections.find(({ id }) => id === sectionId);
    const group = groups.get(sectionId) ?? { sectionId, section, questions: [] };
    group.questions.push(question);
    groups.set(sectionId, group);
  }
  for (const { questions: own } of groups.values()) {
    own.sort((a, b) => (a.orderNum ?? 0) - (b.orderNum ?? 0));
  }
  return [...groups.values()];
}

export interface PassageChunk {
  passage: string;
  questions: ExamQuestion[];
}

/** Neighbours about the same text are grouped under it. */
export function chunkByPassage(questions: ExamQuestion[]): PassageChunk[] {
  const chunks: PassageChunk[] = [];
  for (const question of questions) {
    const passage = question.passageText?.trim() ?? '';
    const last = chunks.at(-1);
    if (last && passage && last.passage === passage) last.questions.push(question);
    else chunks.push({ passage, questions: [question] });
  }
  return chunks;
}
