import { classroomApi } from '../../core/endpoints/classroomApi';
import { useLearner } from '../../core/learner';
import type { InkTrace } from '../../core/records/ink';
import { getHandwritingLanguage } from '../../i18n/handwritingLanguage';

/**
 * Reads ink in the learning language, or in the one that is named. Resolves with the server's envelope: only a
 * successful one without a fitting text means that something else was written; any other says nothing about the ink.
 */
export function recognizeHandwriting({ strokes, width, height }: InkTrace, language?: string) {
  const guest = useLearner.getState().status === 'guest';
  return classroomApi.recognizeHandwriting(strokes, getHandwritingLanguage(language), width, height, {
    guest,
  });
}
