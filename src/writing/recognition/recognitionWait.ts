import { getAppConfig } from '../../core/edition';
import { storage } from '../../core/storage/storage';
import type { MessageKey } from '../../i18n/messages';

export type HandwritingRecognitionWait = 'fast' | 'standard' | 'slow' | 'verySlow';

export const HANDWRITING_RECOGNITION_WAITS: { key: HandwritingRecognitionWait; labelKey: MessageKey }[] = [
  { key: 'fast', labelKey: 'handwriting.waitFast' },
  { key: 'standard', labelKey: 'handwriting.waitStandard' },
  { key: 'slow', labelKey: 'handwriting.waitSlow' },
  { key: 'verySlow', labelKey: 'handwriting.waitVerySlow' },
];

/** In milliseconds. Thai and Korean characters are made of parts, and a learner pauses between them. */
const SHORT = { fast: 400, standard: 900, slow: 1600, verySlow: 2600 };
const LONG = { fast: 700, standard: 1600, slow: 2200, verySlow: 3000 };

const storageKey = () => `study-handwriting-recognition-wait-${getAppConfig().variant}`;

const known = (option: string | null): HandwritingRecognitionWait =>
  option && Object.hasOwn(SHORT, option) ? (option as HandwritingRecognitionWait) : 'standard';

export const getHandwritingRecognitionWait = () => known(storage.getItem(storageKey()));

export function setHandwritingRecognitionWait(option: HandwritingRecognitionWait): void {
  storage.setItem(storageKey(), option);
}

export function handwritingRecognitionDelayMs(option: string = getHandwritingRecognitionWait()): number {
  const waits = ['th', 'kr'].includes(getAppConfig().languageCode) ? LONG : SHORT;
  return waits[known(option)];
}
