import { storage } from '../../core/storage/storage';
import { handwritingSounds } from '../../platform/handwritingSounds';

const STORAGE_KEY = 'handwriting-feedback-sound';

export const isHandwritingFeedbackSoundEnabled = (): boolean => storage.getItem(STORAGE_KEY) !== '0';

export function setHandwritingFeedbackSoundEnabled(on: boolean): void {
  storage.setItem(STORAGE_KEY, on ? '1' : '0');
  if (on) handwritingSounds()?.preload();
}

export function playHandwritingFeedbackSound(kind: 'correct' | 'wrong'): void {
  if (isHandwritingFeedbackSoundEnabled()) handwritingSounds()?.play(`handwriting_${kind}`);
}
