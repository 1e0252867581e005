import { expect, test } from 'vitest';
import { getStarterCourse, loadCourseLesson, loadStarterCourse } from '../../../courses/starter/course';
import { type ListeningQuestion, listeningQuestions } from './lessonTexts';
import { type ConversationRun, choose, freshConversation, hasOpenQuestion } from './steps';

/** Answers question after question until the lesson goes on. A device without a voice lets go what is only heard. */
function answersOf(questions: readonly ListeningQuestion[], hasVoice: boolean): number {
  const isAsked = ({ prompt }: ListeningQuestion) => hasVoice || prompt !== undefined;
  const unheard = new Set(questions.filter((question) => !isAsked(question)).map(({ id }) => id));
  let run: ConversationRun = { ...freshConversation, step: 'listen' };
  for (const { id, answerIndex } of questions.filter(isAsked)) {
    expect(hasOpenQuestion(run, questions, unheard)).toBe(true);
    run = choose(run, id, answerIndex);
  }
  expect(hasOpenQuestion(run, questions, unheard)).toBe(false);
  return Object.keys(run.listenSelections).length;
}

/** Whether the right option is the only one with a question mark, or the only one without. */
function isFoundByItsMark({ prompt, options, answerIndex }: ListeningQuestion): boolean {
  const marks = options.map((option) => /[?？]$|か。$/.test(option));
  return typeof prompt === 'object' && marks.filter((mark) => mark === marks[answerIndex]).length === 1;
}

test.each([
  ['kr', 48],
  ['ja', 22],
  ['en', 22],
  ['th', 22],
  ['es', 22],
  ['yue', 22],
])('each conversation in %s asks for what it taught, with and without a voice', async (language, count) => {
  await loadStarterCourse(language);
  const refs = getStarterCourse(language)?.lessons.filter(({ stage }) => stage > 0) ?? [];
  expect(refs).toHaveLength(count);
  for (const { id, tracks } of refs) {
    const lesson = await loadCourseLesson(language, id, 'zh-CN');
    for (const track of tracks) {
      const skin = lesson.skins[track];
      const questions = skin ? listeningQuestions(lesson, track, skin) : [];
      for (const { options } of questions) expect(new Set(options).size, id).toBeGreaterThanOrEqual(3);
      expect(questions.filter(isFoundByItsMark), id).toEqual([]);
      expect(
        questions.filter(({ prompt }) => prompt === undefined),
        id,
      ).toHaveLength(2);
      expect(answersOf(questions, true), id).toBeGreaterThanOrEqual(5);
      expect(answersOf(questions, false), id).toBeGreaterThanOrEqual(3);
    }
  }
});
