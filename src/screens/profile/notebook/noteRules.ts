import { getLocalDateString } from '../../../core/time/dates';

export const LONGEST_NOTE = 500;

/** Cuts a long note without splitting a character that takes two units: half of one cannot be sent. */
export function cutNote(text: string): string {
  const cut = text.slice(0, LONGEST_NOTE);
  return text.length > LONGEST_NOTE && /[\uD800-\uDBFF]$/.test(cut) ? cut.slice(0, -1) : cut;
}

/** Empty for an invalid date. */
export function shortDate(time: string | undefined): string {
  const date = new Date(time ?? Number.NaN);
  return Number.isNaN(date.getTime()) ? '' : getLocalDateString(date);
}

/** Five pages around the open one. */
export function shownPages(page: number, totalPages: number): number[] {
  const first = Math.max(1, Math.min(page - 2, totalPages - 4));
  return Array.from({ length: Math.min(5, totalPages) }, (_, i) => first + i);
}

const SNIPPETS = ['text', 'example', 'sentence', 'note', 'body'];

/** What an entry shows of its content beside the note. */
export const snippetOf = (content: Record<string, unknown> = {}): string | undefined =>
  SNIPPETS.map((member) => content[member]).find(
    (value): value is string => typeof value === 'string' && value.trim() !== '',
  );
