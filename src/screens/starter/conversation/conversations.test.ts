import { expect, test } from 'vitest';
import {
  getStarterCourse,
  loadCourseLesson,
  loadLessonGoals,
  loadStarterCourse,
} from '../../../courses/starter/course';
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
    const lesson = await loadLessonGoals(language, await loadCourseLesson(language, id, 'zh-CN'));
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

test('a Korean lesson asks its written questions before the answer that would tell them, else two lines of its scene', async () => {
  const lesson = await loadCourseLesson('kr', 'kr_s1_l05', 'zh-CN');
  const whole = await loadLessonGoals('kr', lesson);
  const asked = [whole, lesson].map((each) => {
    const questions = each.skins.core ? listeningQuestions(each, 'core', each.skins.core) : [];
    return questions.slice(4).map(({ id, options, answerIndex }) => [id, options[answerIndex]]);
  });
  expect(asked).toEqual([
    [
      ['kr_s1_l05_core_e1', '네, 매일 빵을 먹어요.'],
      ['kr_s1_l05_core_e2', '저는 커피를 마셔요.'],
      ['kr_s1_l05_core_reply', '저는 커피를 마셔요.'],
    ],
    [
      ['kr_s1_l05_core_reply', '저는 커피를 마셔요.'],
      ['kr_s1_l05_core_heard', '빵도 있어요. 같이 먹어요.'],
      ['kr_s1_l05_core_heard2', '민수 씨는 아침을 먹어요?'],
    ],
  ]);
});
