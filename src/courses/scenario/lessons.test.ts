import { beforeAll, expect, test } from 'vitest';
import { setCantoneseContentPreference } from '../../core/cantonesePreference';
import { UI_LOCALES } from '../../core/language';
import { loadTraditional } from '../../i18n/traditional/chineseContent';
import {
  bundledLessonsForTheme,
  findBundledLesson,
  getGeneratedPracticalCourse,
  getLegacyPracticalCourse,
  themeHasBundledContent,
} from './bundledLessons';
import {
  catalogLessonTotal,
  getPracticalCourseCatalog,
  learnableThemes,
  loadPracticalCourse,
  practicalLessonRoute,
  themeLessonCount,
} from './catalog';
import { loadScenarioGate, scenarioGatePassed, scenarioGates } from './gates';
import { getPracticalLessonLookups, loadPracticalLesson } from './lessons';
import { linesOf, textOfLine } from './lines';
import {
  completedLessonCount,
  continueLessonTitle,
  continueTheme,
  markPracticalLessonCompleted,
} from './progress';

beforeAll(() => Promise.all(['kr', 'es'].map(loadPracticalCourse)));

test('a lesson comes in the interface language, with its own texts untouched and an answer for each word', async () => {
  const lesson = await loadPracticalLesson('ko', 'kr-life-lunch-01', 'en');
  const line = linesOf(lesson)[5];
  expect(line).toMatchObject({ isLearner: true, translation: 'I can’t eat spicy food very well.' });
  expect([false, true].map((casual) => line && textOfLine(line, casual))).toEqual([
    '저는 매운 걸 잘 못 먹어요.',
    '나는 매운 걸 잘 못 먹어.',
  ]);
  expect(lesson.vocabulary[3]).toMatchObject({ term: '맵다', passageCue: '매운', reading: 'maepda' });
  expect(lesson.questions[1]?.wordID).toBe('kr-life-lunch-01-v5');
  expect(lesson.lookups.find(({ form }) => form === '걸')).toMatchObject({ lemma: '것', meaning: 'thing' });
  await expect(loadPracticalLesson('kr', 'kr-life-lunch-99', 'en')).rejects.toThrow();
});

test('Simplified Cantonese is also quoted in Simplified characters, in every interface language', async () => {
  await loadPracticalCourse('yue');
  setCantoneseContentPreference({ script: 'hans', dialect: 'gz' });
  for (const locale of UI_LOCALES) {
    const lesson = await loadPracticalLesson('yue', 'yue-travel-way-01', locale);
    expect(linesOf(lesson)[8]?.target).toContain('三号月台');
    expect(lesson.questions[3]?.explanation).toContain('三号月台');
  }
  await loadTraditional('yue');
  const { questions } = await loadPracticalLesson('yue', 'yue-life-home-01', 'zh-TW');
  expect(questions[0]?.explanation).toBe('看這一句：“由寻晚开始冇热水”，意思是“從昨天晚上開始沒有熱水”。');
  setCantoneseContentPreference({ script: 'hant', dialect: 'hk' });
});

test('a theme counts its lessons, takes no other’s, and goes on with the first open one', () => {
  const catalog = getPracticalCourseCatalog('kr', 'en');
  const [theme, second] = catalog ? learnableThemes(catalog) : [];
  if (!catalog || !theme) throw new Error('no theme');
  markPracticalLessonCompleted(theme, 'th-travel-order');
  expect(completedLessonCount(theme)).toBe(0);
  markPracticalLessonCompleted(theme, 'kr-life-lunch-02');
  expect(completedLessonCount(theme)).toBe(1);
  expect(continueLessonTitle(theme)).toBe('Ask a colleague to lunch');
  markPracticalLessonCompleted(theme, 'kr-life-lunch-01');
  expect(continueLessonTitle(theme)).toBe(theme.stages[0]?.lessons[2]?.title);
  expect(continueTheme(catalog, { [theme.id]: 20 })).toBe(theme);
  expect(continueTheme(catalog, { [theme.id]: 21 })).toBe(second);
});

test('what is there to be learned is found by its language, theme and id', () => {
  const catalog = getPracticalCourseCatalog('kr');
  const course = getGeneratedPracticalCourse(' KO ');
  const [theme] = catalog?.themes ?? [];
  if (!catalog || !theme) throw new Error('no theme');
  expect(course?.lessonCount).toBe(catalogLessonTotal(catalog));
  expect(bundledLessonsForTheme('kr', theme.id)).toHaveLength(themeLessonCount(theme));
  expect(findBundledLesson('kr', 'kr-life-lunch-02')).toMatchObject({
    themeID: 'kr.life',
    stageID: 'kr-life-lunch',
  });
  expect([getLegacyPracticalCourse('kr'), getGeneratedPracticalCourse('ko-KR')]).toEqual([null, null]);
  expect(['kr.life', 'kr.moon'].map((id) => themeHasBundledContent('kr', id))).toEqual([true, false]);
});

test('Spanish themes are the academy’s, whose lessons open there', async () => {
  const theme = getPracticalCourseCatalog('es', 'en')?.themes[3];
  const last = theme?.stages.at(-1)?.lessons.at(-1);
  if (!theme || !last) throw new Error('no theme');
  expect(practicalLessonRoute(theme, last.id)).toMatchObject({
    screen: 'SpanishAcademyLesson',
    params: { section: 'scenario', lessonId: last.id },
  });
  expect(findBundledLesson('es', last.id)?.themeID).toBe(theme.id);
  expect(await getPracticalLessonLookups('es', last.id)).toEqual([]);
});

test('a gate has its scenes, and a theme without one none', async () => {
  expect(scenarioGates('kr', 'en')).toContainEqual({
    stationID: 'kr.life',
    title: 'From lunch to goodbye',
    goal: 'Find the right words for colleagues, neighbors and friends',
    contentLocale: 'en',
  });
  const gate = await loadScenarioGate('kr', 'kr.life', 'en');
  expect(gate?.variants.map(({ questions }) => questions.length)).toEqual([3, 3, 3]);
  expect(await loadScenarioGate('kr', 'kr.moon', 'en')).toBeNull();
});

test.each([
  [8, 10, 0.8, true],
  [7, 10, 0.8, false],
  [14, 25, 0.56, true],
  [0, 0, 0.8, false],
])('%i of %i points pass at %d: %s', (score, total, ratio, passes) => {
  expect(scenarioGatePassed(score, total, ratio)).toBe(passes);
});
