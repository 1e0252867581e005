import { useMutation } from '@tanstack/react-query';
import type { HandwritingRecognitionRequest } from '../../core/records/ink';
import { recognizeHandwriting } from './recognizeHandwriting';

/**
 * Reads ink for a component that shows whether an answer is on its way.
 * @public So far, the pads call `recognizeHandwriting.ts` themselves.
 */
export const useRecognizeHandwriting = () =>
  useMutation({
    mutationFn: ({ trace, language, width, height }: HandwritingRecognitionRequest) =>
      recognizeHandwriting({ strokes: trace, width, height }, language),
  });
