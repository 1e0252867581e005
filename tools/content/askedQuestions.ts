import { join } from 'node:path';
import type { LanguageCode } from '../../src/core/language';
import { type AskedLesson, lessonQuestions } from '../../src/courses/starter/lessonQuestions';
import type { StarterGoalsFile, StarterLessonFile } from '../../src/data/starterFile';
import { DATA, readFolder } from './files';

/** A lesson as Chinese learners read it. */
const inChinese = (file: unknown) =>
  JSON.parse(JSON.stringify(file), (_, value) => value?.zh ?? value) as AskedLesson & {
    skins?: Record<string, Parameters<typeof lessonQuestions>[2]>;
  };

/** The written questions, which stand in a file of their own. */
const writtenIn = (goals: StarterGoalsFile): AskedLesson['exercisePool'] =>
  Object.entries(goals.exercises).flatMap(([track, { heard }]) =>
    heard.map(({ options, answer }) => ({
      id: '',
      skins: [track],
      skill: 'listen',
      type: 'listen_choose',
      prompt: '',
      options,
      answerIndex: answer,
    })),
  );

/** What the conversations of a starter course ask, the right option first, for whoever judges if only that one is right. */
export function printQuestions(language: LanguageCode): void {
  const printed = new Set<string>();
  const files = readFolder(join(DATA, language, 'starter'), () => {});
  for (const file of files.values()) {
    const { id, studyItems, skins } = file as StarterLessonFile;
    if (!studyItems || !skins) continue;
    const goals = files.get(`${id}/goals`) as StarterGoalsFile | undefined;
    const lesson = { ...inChinese(file), exercisePool: goals && writtenIn(goals) };
    for (const [track, skin] of Object.entries(lesson.skins ?? {})) {
      for (const { prompt = '（听）', line, options } of lessonQuestions(lesson, track, skin)) {
        const asked = typeof prompt === 'string' ? prompt : `“${prompt.meaning}”`;
        const text = [lesson.id, line && `${line.target} →`, asked, options.join(' | ')]
          .filter(Boolean)
          .join('  ');
        if (!printed.has(text)) console.log(text);
        printed.add(text);
      }
    }
  }
}
