import type { CourseLesson, LessonSkin } from '../../../courses/starter/courseRecords';
import { type LessonQuestion, lessonQuestions } from '../../../courses/starter/lessonQuestions';
import { lessonSkin, targetText } from '../../../courses/starter/skinLines';
import type { Translate } from '../../../i18n/uiLocale';
import { stableChoiceOrder } from '../../../lessons/questions/stableChoiceOrder';
import { wordsIn } from '../../../lessons/wordsIn';
import type { GlossaryWord } from './WordGlossaryCard';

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

/** The words to meet before a scene: those that stand in it, else whatever the lesson teaches. */
export function sceneWords(
  { wordGlossary, studyItems, sharedVocab }: CourseLesson,
  { dialogue }: LessonSkin,
  t: Translate,
): GlossaryWord[] {
  const explained = wordsIn(dialogue.map(targetText), wordGlossary);
  if (explained.length > 0) return explained;
  if (wordGlossary.length > 0) return wordGlossary;
  if (studyItems.length > 0) {
    return studyItems.map(({ front, detail = t('adv.coreWordDetail'), ...item }) => ({
      ...item,
      target: front,
      detail,
    }));
  }
  const words = sharedVocab?.newCommon ?? [];
  return words.map((target) => ({ target, meaning: t('adv.coreWord'), detail: t('adv.coreWordHint') }));
}
