import type { MessageKey } from '../../../i18n/messages';
import type { ThemeColors } from '../../../ui/theme/colors';

const EXAMS: Record<string, string> = { fr: 'DELF', de: 'Goethe', ru: 'TORFL', vi: 'Bậc 1–6' };

/** What a section of the academy is called, and the colour that its lessons wear. */
export function sectionLook(section: string): { name: MessageKey; tint: 'blue' | 'amber' | 'olive' } {
  if (section === 'grammar') return { name: 'academy.grammar', tint: 'blue' };
  if (section === 'exam') return { name: 'exam.home', tint: 'amber' };
  return { name: 'academy.starter', tint: 'olive' };
}

export const sectionTint = (section: string, colors: ThemeColors): string =>
  colors[sectionLook(section).tint];

/** The exam that the lessons prepare for stands before the name of the section. */
export const sectionEyebrow = (language: string, section: string, name: string): string =>
  section === 'exam' && EXAMS[language] ? `${EXAMS[language]} · ${name}` : name;
