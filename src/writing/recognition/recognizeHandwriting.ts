import { classroomApi } from '../../core/endpoints/classroomApi';
import { useLearner } from '../../core/learner';
import type { InkTrace } from '../../core/records/ink';
import { within } from '../../core/within';
import { getHandwritingLanguage } from '../../i18n/handwritingLanguage';

/** An answer takes a moment. Whoever has written does not wait half a minute to hear that there is none. */
const PATIENCE_MS = 10_000;

/**
 * Reads ink in the learning language, or in the given one. Resolves to the server's envelope, undefined when none came in
 * time. Only a success without a fitting text means that something else was written; a failure says nothing about the ink.
 */
export function recognizeHandwriting({ strokes, width, height }: InkTrace, language?: string) {
  const guest = useLearner.getState().status === 'guest';
  const written = getHandwritingLanguage(language);
  return within(PATIENCE_MS, classroomApi.recognizeHandwriting(strokes, written, width, height, { guest }));
}
