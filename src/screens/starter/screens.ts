import { getLearningLanguage } from '../../core/learningLanguage';
import type { ScreenLoaders } from '../../core/screenLoaders';
import { fetchOutline } from '../../courses/fetchOutline';

/** Loads the titles first, so that lists of lessons have them from the first frame on. */
async function withOutline<Screen>(screen: Promise<Screen>): Promise<Screen> {
  await fetchOutline('starter');
  return screen;
}

// A line a route: Flip: () => import('./FlipScreen').then((file) => file.FlipScreen),
export const screens: ScreenLoaders = {
  StarterCourseLesson: () => import('./lesson/StarterLessonRunner').then((file) => file.StarterLessonRunner),
  CourseHandwriting: () =>
    import('./handwriting/CourseHandwritingScreen').then((file) => file.CourseHandwritingScreen),
  StarterStageLessons: () =>
    withOutline(import('./stage/StarterStageLessonsScreen').then((file) => file.StarterStageLessonsScreen)),
  StarterTrackSelect: () =>
    withOutline(import('./goal/StarterTrackSelectScreen').then((file) => file.StarterTrackSelectScreen)),
  StarterLessons: () =>
    withOutline(import('./letters/StarterLetterListScreen').then((file) => file.StarterLetterListScreen)),
  StarterLesson: () =>
    withOutline(
      import('./letterLesson/StarterLetterLessonScreen').then((file) => file.StarterLetterLessonScreen),
    ),
  StarterReference: () =>
    withOutline(import('./charts/StarterReferenceScreen').then((file) => file.StarterReferenceScreen)),
  StarterComposer: () =>
    withOutline(import('./composer/StarterComposerScreen').then((file) => file.StarterComposerScreen)),
  StarterPronunciation: () =>
    withOutline(
      import('./basics/StarterPronunciationScreen').then((file) => file.StarterPronunciationScreen),
    ),
  StarterVocabulary: () =>
    withOutline(import('./basics/StarterVocabularyScreen').then((file) => file.StarterVocabularyScreen)),
  StarterGrammar: async () => {
    await fetchOutline('grammar');
    // Grammar points link to the lessons on forms, but also work without them.
    if (getLearningLanguage() === 'ja') await fetchOutline('specialty').catch(() => {});
    return withOutline(import('./basics/StarterGrammarScreen').then((file) => file.StarterGrammarScreen));
  },
  ReviewSession: () => import('./review/ReviewSessionScreen').then((file) => file.ReviewSessionScreen),
};
