import { useMutation } from '@tanstack/react-query';
import { classroomApi } from '../../core/endpoints/classroomApi';
import { useLearner } from '../../core/learner';
import type { InkStroke } from '../../core/records/ink';
import { getHandwritingLanguage } from '../../i18n/handwritingLanguage';

interface HandwritingRecognitionRequest {
  trace: InkStroke[];
  /** The learning language. */
  language: string;
  width: number;
  height: number;
}

/**
 * Resolves with the server's envelope. Only a successful one without a fitting text means that something else
 * was written; any other says nothing about the ink.
 */
export function useRecognizeHandwriting() {
  const guest = useLearner(({ status }) => status === 'guest');
  return useMutation({
    mutationFn: ({ trace, language, width, height }: HandwritingRecognitionRequest) =>
      classroomApi.recognizeHandwriting(trace, getHandwritingLanguage(language), width, height, { guest }),
  });
}
