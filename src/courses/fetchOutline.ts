import { getLearningLanguage } from '../core/learningLanguage';

// Every start loads the tables of routes, so a course's code is fetched only with the first of its screens.
const courses = {
  academy: async () => (await import('./academyLessons')).loadAcademyCourse,
  starter: async () => (await import('./starter/course')).loadStarterCourse,
  grammar: async () => (await import('./grammarPoints')).loadStarterGrammar,
  specialty: async () => (await import('./specialty/course')).registerBuiltInSpecialtyCourses,
  scenario: async () => (await import('./scenario/catalog')).loadPracticalCourse,
};

/** What lists of a course need, so that they have their titles from the first frame on. */
export async function fetchOutline(course: keyof typeof courses): Promise<void> {
  const load = await courses[course]();
  await load(getLearningLanguage());
}
