import { classroomApi } from '../../core/endpoints/classroomApi';
import { useLearner } from '../../core/learner';
import type { InkTrace } from '../../core/records/ink';
import { getHandwritingLanguage } from '../../i18n/handwritingLanguage';

/**
 * Reads ink in the learning language, or in the given one. Resolves to the server's envelope. Only a success without a
 * fitting text means that something else was written; a failure says nothing about the ink.
 */
export function recognizeHandwriting({ strokes, width, height }: InkTrace, language?: string) {
  const guest = useLearner.getState().status === 'guest';
  return classroomApi.recognizeHandwriting(strokes, getHandwritingLanguage(language), width, height, {
    guest,
  });
}
