import { currentUiLocale } from '../../core/currentUiLocale';
import type { LanguageCode } from '../../core/language';
import { openInAcademy } from '../../core/openInTab';
import { starterTexts } from '../../data/outlines/starterTexts';
import { type AcademyLocalEntry, addLessons, renewLessons } from '../lessonSearch';
import { getStarterCourse, loadStarterCourse } from './course';
import { resolveCourseTrack } from './goals';
import { readCourseTrack } from './progress';

/** What each lesson explains and teaches, by its id. */
const taught: Record<string, readonly string[]> = {};

function entriesOf(language: string): AcademyLocalEntry[] {
  const chinese = getStarterCourse(language, 'zh-CN')?.lessons ?? [];
  const english = getStarterCourse(language, 'en')?.lessons ?? [];
  return chinese.map((lesson, i) => {
    const both = [lesson, english[i]];
    const shown = () => getStarterCourse(language, currentUiLocale())?.lessons[i] ?? lesson;
    return {
      hit: {
        id: `starter:${lesson.id}`,
        kind: 'starter',
        resourceId: lesson.id,
        // The interface language may change after the index was made.
        get title() {
          return shown().title;
        },
        get subtitle() {
          return shown().subtitle;
        },
        navigate(navigation) {
          const course = getStarterCourse(language);
          const track = course ? resolveCourseTrack(course, readCourseTrack(language)) : undefined;
          openInAcademy(navigation, 'StarterCourseLesson', { lessonId: lesson.id, track });
        },
      },
      primary: both.map((each) => each?.title),
      secondary: both.flatMap((each) => [each?.subtitle, each?.unitTitle, each?.pattern]),
      tertiary: [...(taught[lesson.id] ?? lesson.fronts)],
    };
  });
}

/** Without these texts the lessons are still found by their titles. */
async function loadTaught(language: LanguageCode): Promise<void> {
  const { texts } = await starterTexts[language]().catch(() => ({ texts: undefined }));
  if (!texts) return;
  Object.assign(taught, texts);
  renewLessons();
}

let isAdded = false;

/** Lets the lessons of the course be found. */
export async function loadStarterSearch(language: string): Promise<void> {
  await loadStarterCourse(language);
  if (!isAdded) addLessons(entriesOf);
  isAdded = true;
  const course = getStarterCourse(language);
  if (course) await loadTaught(course.lang);
}
