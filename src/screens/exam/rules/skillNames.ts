import type { MessageKey } from '../../../i18n/messages';

/** What the skills of an exam are called. */
export const SKILL_NAMES = {
  language: 'exam.languageKnowledge',
  vocabulary: 'exam.ps.cat.vocabulary',
  grammar: 'exam.ps.cat.grammar',
  listening: 'exam.listen',
  reading: 'exam.read',
  writing: 'exam.write',
} as const satisfies Record<string, MessageKey>;

/** Undefined for a skill that only the server knows. */
export const skillName = (skill: string): MessageKey | undefined =>
  Object.hasOwn(SKILL_NAMES, skill) ? SKILL_NAMES[skill as keyof typeof SKILL_NAMES] : undefined;
