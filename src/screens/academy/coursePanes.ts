import type { ComponentType } from 'react';
import { loadAcademyCourse } from '../../courses/academyLessons';
import type { AcademyPaneKey } from '../../courses/academyPanes';
import { usesMultilingualAcademy } from '../../courses/multilingualAcademy';

export interface CoursePaneProps {
  pane: AcademyPaneKey;
  /** What the tab bar covers. */
  bottomPad: number;
}

export type Owner =
  'multilingual' | 'spanish' | 'starter' | 'thaiPilot' | 'grammar' | 'specialty' | 'scenario' | 'exam';

/** A course shows its pane by adding one line: the loader fetches its code, and the outline that it lists. */
export const coursePanes: Partial<
  Record<Owner, (language: string) => Promise<ComponentType<CoursePaneProps>>>
> = {
  multilingual: async (language) => {
    const [{ MultilingualAcademyPane }] = await Promise.all([
      import('./multilingual/MultilingualAcademyPane'),
      loadAcademyCourse(language),
    ]);
    return MultilingualAcademyPane;
  },
};

/** Whose lessons a pane shows. */
export function paneOwner(language: string, pane: AcademyPaneKey): Owner {
  if (usesMultilingualAcademy(language) && pane !== 'scenario') return 'multilingual';
  if (language === 'es' && pane !== 'starter') return 'spanish';
  if (pane === 'exam' || pane === 'scenario' || pane === 'starter' || pane === 'grammar') return pane;
  return 'specialty';
}

export const isPaneBuilt = (language: string, pane: AcademyPaneKey): boolean =>
  paneOwner(language, pane) in coursePanes;
