import type { ExamOption, ExamQuestion } from '../../../core/records/exam';
import { isSameAnswerKey } from '../../../courses/examQuestions';

/** An option as it is drawn. */
export interface Choice {
  key: string;
  text: string;
  imageUrl?: string;
  altText?: string;
  /** In the learning language. */
  isForeign: boolean;
}

const trimmed = (value: unknown): string => (typeof value === 'string' ? value.trim() : '');
const letter = (place: number): string => String.fromCharCode('A'.charCodeAt(0) + place);

function about({ imageUrl, altText, contentLocale }: ExamOption): Omit<Choice, 'key' | 'text'> {
  return {
    imageUrl: trimmed(imageUrl) || undefined,
    altText: trimmed(altText) || undefined,
    isForeign: !contentLocale,
  };
}

function fromList(option: string | ExamOption | null, place: number): Choice {
  if (typeof option === 'string') return { key: letter(place), text: option, isForeign: true };
  const { key, value, label, text } = option ?? {};
  const name = /^[A-H]$/i.test(trimmed(label)) ? trimmed(label).toUpperCase() : '';
  const ownKey = trimmed(key) || trimmed(value) || name || letter(place);
  const ownText = trimmed(text) || (trimmed(label) !== ownKey && trimmed(label)) || trimmed(value) || ownKey;
  return { key: ownKey, text: ownText, ...about(option ?? {}) };
}

function fromTable([key, option]: [string, string | ExamOption | null], place: number): Choice {
  const name = key || letter(place);
  if (typeof option !== 'object' || option === null)
    return { key: name, text: String(option ?? ''), isForeign: true };
  const drawing = about(option);
  const text = trimmed(option.text) || trimmed(option.label);
  return {
    key: trimmed(option.key) || name,
    text: text || (drawing.imageUrl ? '' : JSON.stringify(option)),
    ...drawing,
  };
}

/** Options come as a list or as a table by key. */
export function normalizeOptions(options: ExamQuestion['options']): Choice[] {
  if (!options || typeof options !== 'object') return [];
  return Array.isArray(options) ? options.map(fromList) : Object.entries(options).map(fromTable);
}

/** The right choice by its own key: a paper may name the second one B or 2. */
export const correctKeyOf = (choices: readonly Choice[], correctAnswer: string): string =>
  choices.find(({ key }) => isSameAnswerKey(key, correctAnswer))?.key ?? correctAnswer;
