import type { CourseLesson, LessonSkin } from '../../../courses/starter/courseRecords';
import { type LessonQuestion, lessonQuestions } from '../../../courses/starter/lessonQuestions';
import { lessonSkin } from '../../../courses/starter/skinLines';
import { stableChoiceOrder } from '../../../lessons/questions/stableChoiceOrder';

export interface ListeningQuestion extends LessonQuestion {
  answerIndex: number;
}

/** The scene for a goal, else the one that every course has, else any. */
export const sceneToPlay = (lesson: CourseLesson, track: string): LessonSkin | undefined =>
  [track, 'core', 'listening', ...Object.keys(lesson.skins)]
    .map((each) => lessonSkin(lesson, each))
    .find((skin) => skin !== undefined);

/** The questions with their options in an order of their own, the same on every visit. */
export const listeningQuestions = (
  lesson: CourseLesson,
  track: string,
  skin: LessonSkin,
): ListeningQuestion[] =>
  lessonQuestions(lesson, track, skin).map((question) => ({
    ...question,
    ...stableChoiceOrder(question.options, 0, question.id),
  }));
