import type { ClassroomWordClass } from '../../core/records/word';
import type { Translate } from '../../i18n/uiLocale';

const MOST = 6;

/** What a sense is called: its part of speech, or failing that its number. */
export const senseLabel = (
  { className, classCode }: ClassroomWordClass,
  index: number,
  t: Translate,
): string => className || classCode || t('study.partOfSpeechN', { n: index + 1 });

/** The label as it fits on a small chip. */
export function compactLabel(label: string): string {
  const plain = label.replace(/[(（][^)）]*[)）]/g, '').trim() || label;
  const first = plain.split(/[，。；,;、/（(]/)[0]?.trim() || plain;
  const letters = [...first];
  return letters.length > MOST ? `${letters.slice(0, MOST).join('')}…` : first;
}
