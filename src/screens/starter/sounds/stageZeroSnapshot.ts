import * as v from 'valibot';
import { readSnapshot, removeSnapshot, writeSnapshot } from '../../../lessons/runner/snapshot';
import { freshRun, SKILLS, type StageZeroRun } from './stageZeroRun';

const count = v.fallback(v.pipe(v.number(), v.integer(), v.minValue(0)), 0);
const flag = v.fallback(v.boolean(), false);
const ids = v.fallback(v.array(v.string()), []);

const form = v.object({
  phase: v.fallback(v.picklist(['study', 'done']), 'study'),
  itemIndex: count,
  skill: v.fallback(v.picklist(SKILLS), 'read'),
  correctCount: count,
  answeredCount: count,
  speakConfirmed: flag,
  writeConfirmed: flag,
  masteredIDs: ids,
  skippedIDs: ids,
  practisedIDs: ids,
});

/** What is stored to resume a lesson. */
type StageZeroSnapshot = v.InferOutput<typeof form>;

const keyOf = (language: string, lessonId: string) => `native-starter-course-v8-${language}-${lessonId}`;

export const readStageZero = (language: string, lessonId: string): StageZeroRun => ({
  ...freshRun,
  ...readSnapshot(keyOf(language, lessonId), form),
});

export function writeStageZero(language: string, lessonId: string, run: StageZeroRun): void {
  const snapshot: StageZeroSnapshot = v.parse(form, run);
  writeSnapshot(keyOf(language, lessonId), snapshot);
}

export const forgetStageZero = (language: string, lessonId: string): void =>
  removeSnapshot(keyOf(language, lessonId));
