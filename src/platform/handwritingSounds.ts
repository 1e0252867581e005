import { hostModule } from './hostModule';

export interface HandwritingFeedbackSound {
  play(name: 'handwriting_correct' | 'handwriting_wrong'): void;
  preload(): void;
}

export const handwritingSounds = (): HandwritingFeedbackSound | null =>
  hostModule<HandwritingFeedbackSound>('HandwritingFeedbackSound');
