import type { CourseLessonRef } from './courseRecords';

/** Under these names the server keeps what a learner reviews. They never change with what is shown. */
export type ReviewItemKey = string;

export const vocabReviewKey = (lessonId: string, front: string): ReviewItemKey =>
  `vocab:${lessonId}:${front}`;
export const grammarReviewKey = (pointId: string): ReviewItemKey => `grammar:${pointId}`;

/** What a finished lesson gives to review: its pattern, then each item that it taught. */
export function courseLessonReviewKeys(lesson: CourseLessonRef): ReviewItemKey[] {
  const hasPattern = lesson.stage > 0 && !lesson.isReview && lesson.pattern;
  return [
    ...(hasPattern ? [grammarReviewKey(lesson.id)] : []),
    ...lesson.fronts.map((front) => vocabReviewKey(lesson.id, front)),
  ];
}

/** Tells the words that a lesson has corrected since they were learned: they come back under their new names. */
export function correctedWords(lessons: readonly CourseLessonRef[]): (itemKey: ReviewItemKey) => boolean {
  const ids = new Set(lessons.map(({ id }) => id));
  const taught = new Set(lessons.flatMap(courseLessonReviewKeys));
  return (itemKey) => {
    const [kind, lessonId = ''] = itemKey.split(':');
    return kind === 'vocab' && ids.has(lessonId) && !taught.has(itemKey);
  };
}
