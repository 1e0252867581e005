import type { CourseLesson, LessonSkin } from '../../../courses/starter/courseRecords';
import { type LessonQuestion, lessonQuestions } from '../../../courses/starter/lessonQuestions';
import { stableChoiceOrder } from '../../../lessons/questions/stableChoiceOrder';

export interface ListeningQuestion extends LessonQuestion {
  answerIndex: number;
}

/** The scene for a goal, else the one that every course has, else any. */
export const lessonSkin = ({ skins }: CourseLesson, track: string): LessonSkin | undefined =>
  skins[track] ?? skins.core ?? skins.listening ?? Object.values(skins)[0];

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
