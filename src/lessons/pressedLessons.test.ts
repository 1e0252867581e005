import { beforeEach, expect, test, vi } from 'vitest';
import { examLibrary } from '../../server/content/examPapers';
import { APP_CONFIGS } from '../core/edition';

beforeEach(() => {
  vi.resetModules();
});

const EDITIONS = Object.values(APP_CONFIGS).map(({ variant }) => variant);

// An edition is chosen once for all modules, so each one loads them anew.
test.each(EDITIONS)(
  'every word of the %s starter and grammar lessons means what its row says, and those of the exam texts have an answer',
  async (edition) => {
    const { activateAppVariant, getAppConfig } = await import('../core/edition');
    activateAppVariant(edition);
    const { fetchGrammarOutline, grammarOutline, loadPointFile } = await import('../courses/grammar/outline');
    const { pointLookups } = await import('../courses/grammar/pointRows');
    const { getStarterCourse, loadCourseLesson, loadStarterCourse } = await import(
      '../courses/starter/course'
    );
    const { loadKnowledge } = await import('../dictionary/knowledge/knowledgeAtHand');
    const { faultsOnPressing } = await import('../words/lookup/answers/pressedTextsFixture');
    const { termsOf } = await import('../words/lookup/studyLookups');
    const { starterLessonLookups } = await import('./lessonLookups');
    const { languageCode: language } = getAppConfig();
    await Promise.all([loadKnowledge(), loadStarterCourse(language), fetchGrammarOutline(language)]);

    const faults: string[] = [];
    for (const { id } of getStarterCourse(language)?.lessons ?? []) {
      const lesson = await loadCourseLesson(language, id, 'zh-CN');
      const rows = lesson.wordGlossary.map(({ target, meaning }) => ({ token: target, meaning }));
      for (const skin of Object.values(lesson.skins)) {
        const lookups = starterLessonLookups(lesson, skin);
        const lines = [
          ...lesson.grammarExamples.map(({ text }) => text),
          ...lesson.studyItems.flatMap(({ example }) => example?.text ?? []),
          ...(skin?.dialogue ?? []).map(({ target }) => target),
        ];
        const texts = lines.map((text) => ({ text, rows }));
        faults.push(...faultsOnPressing(language, texts, { lookups, terms: termsOf(lookups, language) }));
      }
    }
    for (const { id } of grammarOutline(language)?.outline ?? []) {
      const point = await loadPointFile(language, id);
      if (!point) continue;
      const rows = point.words.map(({ token, meaning }) => ({ token, meaning: meaning.zh }));
      const lookups = pointLookups(point, language, 'zh-CN');
      const lines = [
        ...point.examples.map(({ text }) => text),
        ...(point.scene?.dialogue ?? []).map(({ target }) => target),
      ];
      const texts = lines.map((text) => ({ text, rows }));
      faults.push(...faultsOnPressing(language, texts, { lookups, terms: termsOf(lookups, language) }));
    }
    const { papers, mockSets } = examLibrary(language);
    const passages = [...papers, ...mockSets]
      .flatMap(({ file }) => Object.values(file.passages ?? {}))
      .flatMap((text) => (typeof text === 'string' ? text : [text.hant, text.hans]));
    const unexplained = [...new Set(passages)].map((text) => ({ text, rows: [] }));
    faults.push(...faultsOnPressing(language, unexplained, { terms: [] }));
    expect(faults).toEqual([]);
  },
);
