import type { ComponentType } from 'react';
import { loadAcademyCourse, multilingualLessons } from '../../courses/academyLessons';
import type { AcademyPaneKey } from '../../courses/academyPanes';
import { hasGrammarLibrary } from '../../courses/grammar/library';
import { loadGrammarOutline } from '../../courses/grammarPoints';
import { usesMultilingualAcademy } from '../../courses/multilingualAcademy';
import { hasOpenScenarios, loadPracticalCourse } from '../../courses/scenario/catalog';
import { hasSpecialtyLessons, registerBuiltInSpecialtyCourses } from '../../courses/specialty/course';
import { hasStarterCourse, loadStarterCourse } from '../../courses/starter/course';
import { hasStarterContent } from '../../courses/starter/letters/letterContent';

export interface CoursePaneProps {
  pane: AcademyPaneKey;
  /** The height that the tab bar covers. */
  bottomPad: number;
}

export type Owner =
  'multilingual' | 'spanish' | 'starter' | 'thaiPilot' | 'grammar' | 'specialty' | 'scenario' | 'exam';

type PaneLoader = (language: string, pane: AcademyPaneKey) => Promise<ComponentType<CoursePaneProps> | null>;

/**
 * A course adds one line here to show its pane: the loader fetches its code and its outline. A pane without any lesson
 * is not shown.
 */
export const coursePanes: Partial<Record<Owner, PaneLoader>> = {
  multilingual: async (language, pane) => {
    const [{ MultilingualAcademyPane }] = await Promise.all([
      import('./multilingual/MultilingualAcademyPane'),
      loadAcademyCourse(language),
    ]);
    return multilingualLessons(language, pane).length > 0 ? MultilingualAcademyPane : null;
  },
  spanish: async (language, pane) => {
    const [{ SpanishAcademyPane }] = await Promise.all([
      import('./spanish/SpanishAcademyPane'),
      loadAcademyCourse(language),
    ]);
    return multilingualLessons(language, pane).length > 0 ? SpanishAcademyPane : null;
  },
  starter: async (language) => {
    const [{ StarterOverview }] = await Promise.all([
      import('../starter/overview/StarterOverview'),
      loadStarterCourse(language),
    ]);
    return hasStarterCourse(language) || hasStarterContent(language) ? StarterOverview : null;
  },
  thaiPilot: async (language) => {
    const [{ ThaiStarterPane }] = await Promise.all([
      import('./thai/ThaiStarterPane'),
      loadStarterCourse(language),
    ]);
    return ThaiStarterPane;
  },
  grammar: async (language) => {
    const [{ AcademyGrammarPane }] = await Promise.all([
      import('../grammar/pane/AcademyGrammarPane'),
      loadGrammarOutline(language),
    ]);
    return hasGrammarLibrary(language) ? AcademyGrammarPane : null;
  },
  scenario: async (language) => {
    const [{ ScenarioPane }] = await Promise.all([
      import('../scenario/ScenarioPane'),
      loadPracticalCourse(language),
    ]);
    return hasOpenScenarios(language) ? ScenarioPane : null;
  },
  specialty: async (language, pane) => {
    const [{ KoreanSpecialtyPane }] = await Promise.all([
      import('../specialty/pane/KoreanSpecialtyPane'),
      registerBuiltInSpecialtyCourses(language),
    ]);
    return hasSpecialtyLessons(pane) ? KoreanSpecialtyPane : null;
  },
  exam: async () => (await import('../exam/pane/ExamPane')).ExamPane,
};

/** The course whose lessons a pane shows. */
export function paneOwner(language: string, pane: AcademyPaneKey): Owner {
  if (usesMultilingualAcademy(language) && pane !== 'scenario') return 'multilingual';
  if (language === 'es' && pane !== 'starter' && pane !== 'scenario') return 'spanish';
  if (language === 'th' && pane === 'starter') return 'thaiPilot';
  if (pane === 'exam' || pane === 'scenario' || pane === 'starter' || pane === 'grammar') return pane;
  return 'specialty';
}

/** Whether a pane has something to show, as far as its outline is loaded. */
export function isPaneBuilt(language: string, pane: AcademyPaneKey): boolean {
  const owner = paneOwner(language, pane);
  if (owner === 'starter') return hasStarterCourse(language) || hasStarterContent(language);
  if (owner === 'grammar') return hasGrammarLibrary(language);
  if (owner === 'scenario') return hasOpenScenarios(language);
  if (owner === 'specialty') return hasSpecialtyLessons(pane);
  return owner === 'multilingual' || owner === 'spanish'
    ? multilingualLessons(language, pane).length > 0
    : owner in coursePanes;
}
