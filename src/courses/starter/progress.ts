import { academyProgress } from '../../core/academyProgress';
import { storage } from '../../core/storage/storage';
import { getOnboardingPurposes, resolveStarterTrackID } from '../learningGoals';
import { completeKoreanCourseLesson, readKoreanCompletionKeys } from './koreanProgress';
import { parsed, stagesOf, storedTexts } from './oldRecords';
import { progressLanguage } from './progressLanguage';
import { type CourseTrackId, isCourseTrackId, lessonProgressKey, TRACKS } from './tracks';

// What a learner has finished or marked in the starter course. All of it stands in one scope, under keys that begin
// with the kind: letter:, vocab:, grammar:, rule:, and <goal>:lesson: for the lessons of the course.

const SCOPE = 'starter';
const COURSE_LESSON =
  /^(?:(?:shared|core|listening|topik1|travel|kpop|jlpt|a2key|anime):)?lesson:(?<id>.+)$/s;

// Where earlier versions kept the finished letter lessons and all other marks.
const lettersKey = (code: string) =>
  code === 'ja' ? 'norvajp-kana-lessons-done' : `norvastarter-${code}-letters-done`;
const stageKey = (code: string) =>
  code === 'ja' ? 'norvajp-starter-stage-progress' : `norvastarter-${code}-stage-progress`;

const courseTrackKey = (code: string) => `norvastarter-${code}-course-track`;

const prefixOf = (stage: string) =>
  stage.startsWith('course:') ? `${stage.slice('course:'.length)}:lesson:` : `${stage}:`;

function readLetters(code: string): Set<string> {
  const key = lettersKey(code);
  return academyProgress.read(code, SCOPE, key, () => storedTexts(key).map((id) => `letter:${id}`));
}

function starterKeys(code: string): Set<string> {
  const key = stageKey(code);
  return academyProgress.read(code, SCOPE, key, () =>
    stagesOf(parsed(storage.getItem(key))).flatMap(([stage, ids]) =>
      // The Korean lessons were numbered anew since: their own migration brings them.
      code === 'kr' && stage.startsWith('course:') ? [] : ids.map((id) => prefixOf(stage) + id),
    ),
  );
}

const without = (keys: ReadonlySet<string>, prefix: string): Set<string> =>
  new Set([...keys].flatMap((key) => (key.startsWith(prefix) ? key.slice(prefix.length) : [])));

export const readDoneLessons = (language: string): Set<string> =>
  without(readLetters(progressLanguage(language)), 'letter:');

/** Returns the finished letter lessons. This one is missing if the device could not store it. */
export function markLessonDone(language: string, lessonId: string): Set<string> {
  const code = progressLanguage(language);
  readLetters(code);
  academyProgress.set(code, SCOPE, `letter:${lessonId}`);
  return readDoneLessons(code);
}

/** The marked words ("vocab"), notes ("grammar") or rules ("rule"). */
export const readDoneStage = (language: string, stage: string): Set<string> =>
  without(starterKeys(progressLanguage(language)), prefixOf(stage));

/** @public */
export const countDoneStage = (language: string, stage: string): number =>
  readDoneStage(language, stage).size;

export function toggleDoneStage(language: string, stage: string, id: string): Set<string> {
  const isDone = readDoneStage(language, stage).has(id);
  academyProgress.set(progressLanguage(language), SCOPE, prefixOf(stage) + id, !isDone);
  return readDoneStage(language, stage);
}

/** The finished lessons of the course. One that was finished for any goal counts for all of them. */
export function readCourseDone(language: string): Set<string> {
  const code = progressLanguage(language);
  const keys = code === 'kr' ? readKoreanCompletionKeys() : starterKeys(code);
  return new Set([...keys].flatMap((key) => COURSE_LESSON.exec(key)?.groups?.id ?? []));
}

/** @public */
export const countCourseDone = (language: string): number => readCourseDone(language).size;

/** Only the lessons that were finished for a goal of today; their reviews are kept for these. */
export function readAllCourseDone(language: string): Set<string> {
  if (progressLanguage(language) === 'kr') return readCourseDone(language);
  const stages = ['shared', ...Object.keys(TRACKS)].map((track) =>
    readDoneStage(language, `course:${track}`),
  );
  return new Set(stages.flatMap((done) => [...done]));
}

/** Answers the lessons that are done. It is among them unless the device did not keep it. */
export function markCourseLessonDone(
  language: string,
  track: string,
  lessonId: string,
  shared = false,
): Set<string> {
  const code = progressLanguage(language);
  if (code === 'kr') completeKoreanCourseLesson(lessonId, shared);
  else {
    starterKeys(code);
    academyProgress.set(code, SCOPE, lessonProgressKey(shared ? 'shared' : track, lessonId));
  }
  return readCourseDone(code);
}

/** The goal that the learner has chosen, else the one that suits why they learn. */
export function readCourseTrack(language: string): CourseTrackId {
  const code = progressLanguage(language);
  const stored = storage.getItem(courseTrackKey(code));
  return isCourseTrackId(stored) ? stored : resolveStarterTrackID(null, getOnboardingPurposes(), code);
}

export function writeCourseTrack(language: string, track: CourseTrackId): CourseTrackId {
  storage.setItem(courseTrackKey(progressLanguage(language)), track);
  return track;
}
