import type { ExamScope } from '../core/records/exam';
import {
  EXAM_TARGET_OPTIONS,
  type ExamTarget,
  getExamTargetsForLanguage,
  normalizeExamLanguageCode,
} from './examTargets';

/** The targets of one exam within a language. */
export interface ExamTargetGroup extends Pick<ExamTarget, 'examFamily' | 'familyTitle' | 'icon'> {
  options: ExamTarget[];
}

export function getExamTargetGroupsForLanguage(code: string): ExamTargetGroup[] {
  const groups = new Map<string, ExamTargetGroup>();
  for (const target of getExamTargetsForLanguage(code)) {
    const { examFamily, familyTitle, icon } = target;
    const group = groups.get(examFamily) ?? { examFamily, familyTitle, icon, options: [] };
    group.options.push(target);
    groups.set(examFamily, group);
  }
  return [...groups.values()];
}

/** @public */
export const getExamTargetOption = (id = ''): ExamTarget | undefined =>
  EXAM_TARGET_OPTIONS.find((target) => target.id === id.trim().toLowerCase());

/** @public */
export const findExamTargetByScope = (examFamily: string, examLevel: string): ExamTarget | undefined =>
  EXAM_TARGET_OPTIONS.find((target) => target.examFamily === examFamily && target.examLevel === examLevel);

type ScopeOfLanguage = ExamScope & { languageCode: string };

/** @public */
export const isSameExamScope = (a: ScopeOfLanguage, b: ScopeOfLanguage): boolean =>
  normalizeExamLanguageCode(a.languageCode) === normalizeExamLanguageCode(b.languageCode) &&
  a.examFamily === b.examFamily &&
  a.examLevel === b.examLevel;
