import type { LanguageCode } from '../../src/core/language';
import { isOfAcademy } from '../content/grammarLibrary';
import { collection } from '../records';

export interface Completion {
  completed: boolean;
  /** When it was first told: days of learning and stickers go by it, also after the learner has begun it anew. */
  at?: number;
}

/** What the client keeps of its courses, by scope and item. */
export const completionsOf = (userId: string, language: LanguageCode) =>
  collection<Completion>(`academy/${userId}/${language}`);

/** When each chapter of the grammar library was first finished. */
export const finishedChapters = (userId: string, language: LanguageCode) =>
  collection<{ at: number }>(`grammar/${userId}/${language}`);

/** Grammar lessons of the Korean course, whose chapters are told, too; and answered questions of the Thai practice. */
const NO_LESSON = /^(kr_g_|dg-)/;

/** Rules and words that were ticked by hand stand beside the lessons, under keys of their own kind. */
function lessonOf(language: LanguageCode, place: string): string | undefined {
  const [scope = '', key = ''] = JSON.parse(place) as string[];
  // Other languages report the chapter as well, which is counted instead.
  if (scope === 'grammar-points' && !isOfAcademy(language)) return undefined;
  const [, lesson = key] = /^(?:letter:|(?:\w+:)?lesson:)(.+)$/.exec(key) ?? [];
  return lesson.includes(':') || NO_LESSON.test(lesson) ? undefined : lesson;
}

/** Each lesson and chapter that the learner has ever finished, once, with the first time. */
export function finishedLessons(userId: string, language: LanguageCode): Map<string, number> {
  const lessons = new Map<string, number>();
  for (const [id, { at }] of finishedChapters(userId, language).all()) lessons.set(id, at);
  for (const [place, { at }] of completionsOf(userId, language).all()) {
    const id = lessonOf(language, place);
    if (id && at !== undefined) lessons.set(id, Math.min(at, lessons.get(id) ?? at));
  }
  return lessons;
}
