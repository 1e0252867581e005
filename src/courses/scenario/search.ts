import { currentUiLocale } from '../../core/currentUiLocale';
import { openInAcademy } from '../../core/openInTab';
import { type AcademyLocalEntry, addLessons } from '../lessonSearch';
import {
  findLessonOutline,
  findTheme,
  getPracticalCourseCatalog,
  learnableThemes,
  loadPracticalCourse,
  practicalLessonRoute,
} from './catalog';
import type { PracticalLessonOutline, PracticalStage, PracticalTheme } from './records';

function entryOf(
  language: string,
  themes: readonly PracticalTheme[],
  stages: readonly (PracticalStage | undefined)[],
  lesson: PracticalLessonOutline,
): AcademyLocalEntry {
  const themeId = themes[0]?.id ?? '';
  // Looked up each time, because the interface language may change after the index was made.
  const theme = () => findTheme(getPracticalCourseCatalog(language, currentUiLocale()), themeId);
  const outlines = themes.map((each) => findLessonOutline(each, lesson.id));
  return {
    hit: {
      id: `scenario:${themeId}:${lesson.id}`,
      kind: 'scenario',
      resourceId: lesson.id,
      get title() {
        const shown = theme();
        return (shown && findLessonOutline(shown, lesson.id)?.title) ?? lesson.title;
      },
      get subtitle() {
        const shown = theme();
        const stage = shown?.stages.find(({ id }) => id === stages[0]?.id);
        return [shown?.title, stage?.title].filter(Boolean).join(' · ');
      },
      navigate(navigation) {
        const shown = theme();
        if (!shown) return;
        const { screen, params } = practicalLessonRoute(shown, lesson.id);
        openInAcademy(navigation, screen, params);
      },
    },
    primary: outlines.map((outline) => outline?.title),
    secondary: [
      ...outlines.flatMap((outline) => [outline?.objective, outline?.scenario]),
      ...stages.map((stage) => stage?.title),
    ],
    tertiary: themes.flatMap(({ title, subtitle }) => [title, subtitle]),
  };
}

/** The lessons of the open themes, under their texts in both languages. */
function entriesOf(language: string): AcademyLocalEntry[] {
  const chinese = getPracticalCourseCatalog(language, 'zh-CN');
  const english = getPracticalCourseCatalog(language, 'en');
  if (!chinese) return [];
  return learnableThemes(chinese).flatMap((theme) => {
    const twin = findTheme(english, theme.id);
    const themes = twin ? [theme, twin] : [theme];
    return theme.stages.flatMap((stage, i) =>
      stage.lessons.map((lesson) => entryOf(language, themes, [stage, twin?.stages[i]], lesson)),
    );
  });
}

let isAdded = false;

/** Lets the lessons of the course be found. */
export async function loadScenarioSearch(language: string): Promise<void> {
  await loadPracticalCourse(language);
  if (!isAdded) addLessons(entriesOf);
  isAdded = true;
}
