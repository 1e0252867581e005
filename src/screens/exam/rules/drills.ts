import type { ExamPaper, ExamQuestion } from '../../../core/records/exam';
import { normalizedDrillSkill } from '../../../courses/examQuestions';
import type { Translate } from '../../../i18n/uiLocale';

export type DrillSkill = 'listening' | 'reading' | 'writing';

export interface DrillQuestionRef {
  id: string;
  skill?: string;
}

/** The questions of each paper that drills are cut out of. */
export type DrillInventory = Record<string, DrillQuestionRef[]>;

export interface DrillSelection {
  paperId: string;
  questionIds: string[];
}

export const topikDrillSkillOptions = (examLevel: string): DrillSkill[] =>
  examLevel.toLowerCase() === 'topik2' ? ['listening', 'reading', 'writing'] : ['listening', 'reading'];

export const topikDrillSkillTitle = (skill: DrillSkill, t: Translate): string => t(`exam.skill.${skill}`);
export const topikDrillSkillDetail = (skill: DrillSkill, t: Translate): string =>
  t(`exam.skill.${skill}Detail`);

const MINUTE = 60;
/** The exam gives 50 minutes for four texts to write. */
const WRITING_TASK = 12.5 * MINUTE;

/** How long a drill takes; the paper that it is cut out of has its own time. */
export const drillSeconds = (skill: string, count: number): number =>
  count * (skill === 'writing' ? WRITING_TASK : MINUTE);

const isOf = (skill: string) => (question: { skill?: string }) =>
  normalizedDrillSkill(question.skill) === normalizedDrillSkill(skill);

/** How hard a paper is, by its place among the others. */
export function topikDifficultyLabel(index: number, count: number, t: Translate): string {
  const share = count > 1 ? Math.min(count - 1, Math.max(0, index)) / (count - 1) : 0.5;
  if (share < 0.34) return t('exam.diff.intro');
  return t(share < 0.72 ? 'exam.diff.standard' : 'exam.diff.sprint');
}

/** Only exams and their sections: drills that the server has made itself are not used to make others. */
export const isTopikDrillSourcePaper = ({ contentKind }: ExamPaper): boolean =>
  !contentKind || contentKind === 'full_mock' || contentKind === 'section_test';

const byNumber = new Intl.Collator(undefined, { numeric: true, sensitivity: 'base' });

/** A drill that the server has made itself. */
export const isSkillDrillPaper = ({ contentKind }: ExamPaper): boolean => contentKind === 'skill_drill';

export const sortedDrillPapers = (papers: ExamPaper[]): ExamPaper[] =>
  [...papers].sort(
    (a, b) =>
      byNumber.compare(a.session ?? '', b.session ?? '') ||
      (a.year ?? 0) - (b.year ?? 0) ||
      byNumber.compare(a.title, b.title),
  );

export const drillPoolQuestionIds = (inventory: DrillInventory, skill: string): Set<string> =>
  new Set(
    Object.values(inventory)
      .flat()
      .filter(isOf(skill))
      .map(({ id }) => id),
  );

interface Wish {
  papers: ExamPaper[];
  inventory: DrillInventory;
  skill: DrillSkill;
  requestedCount: number;
  seenQuestionIDs: ReadonlySet<string>;
  /** Missed questions come first. */
  priorityQuestionIDs: ReadonlySet<string>;
}

/** Unseen questions of one paper: the first that has enough of them, or else the first that has any. */
export function selectTopikExamDrill({
  papers,
  inventory,
  skill,
  requestedCount,
  seenQuestionIDs,
  priorityQuestionIDs,
}: Wish): DrillSelection | null {
  if (requestedCount <= 0) return null;
  const missedFirst = <Item>(items: Item[], isMissed: (item: Item) => boolean): Item[] => [
    ...items.filter(isMissed),
    ...items.filter((item) => !isMissed(item)),
  ];
  const ordered = missedFirst(sortedDrillPapers(papers), ({ id }) =>
    (inventory[id] ?? []).some((question) => priorityQuestionIDs.has(question.id)),
  );
  const selections = ordered.map(({ id: paperId }) => {
    const unseen = (inventory[paperId] ?? [])
      .filter(isOf(skill))
      .filter(({ id }) => !seenQuestionIDs.has(id));
    const questionIds = missedFirst(unseen, ({ id }) => priorityQuestionIDs.has(id)).map(({ id }) => id);
    return { paperId, questionIds: questionIds.slice(0, requestedCount) };
  });
  return (
    selections.find(({ questionIds }) => questionIds.length >= requestedCount) ??
    selections.find(({ questionIds }) => questionIds.length > 0) ??
    null
  );
}

export function questionsByDrillIds(questions: ExamQuestion[], skill: string, ids: string[]): ExamQuestion[] {
  const known = new Map(questions.filter(isOf(skill)).map((question) => [question.id, question]));
  return ids.flatMap((id) => known.get(id) ?? []);
}
