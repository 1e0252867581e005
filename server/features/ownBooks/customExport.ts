import type { CustomBookWord } from '../../../src/core/records/customBook';
import { type Call, FileAnswer } from '../../call';
import { ownBookIn } from './customBooks';
import { allWords, type ExportedWord } from './customWords';

const FIELDS: Record<string, (word: ExportedWord) => string | number | undefined> = {
  word: ({ word }) => word,
  reading: ({ reading }) => reading,
  translation: ({ translation }) => translation,
  translationLong: ({ translationLong }) => translationLong,
  partOfSpeech: ({ partOfSpeech }) => partOfSpeech,
  example: ({ exampleSentence }) => exampleSentence,
  note: ({ userNote }) => userNote,
  // No word has tags yet, but the column can be asked for.
  tags: () => undefined,
  status: ({ status }) => status,
  reviewCount: ({ reviewCount }) => reviewCount,
};

const STATUSES: CustomBookWord['status'][] = ['new', 'learning', 'mastered'];

/** The book itself is in the order in which its words were added. */
const ORDERS: Record<string, (a: ExportedWord, b: ExportedWord) => number> = {
  word: (a, b) => a.word.localeCompare(b.word),
  status: (a, b) => STATUSES.indexOf(a.status) - STATUSES.indexOf(b.status),
  date: () => 0,
  custom: () => 0,
};

/** Spreadsheets run what begins like a formula. A leading hyphen stays: word endings are written that way. */
const cell = (content: string | number) => `"${`${content}`.replace(/^[=+@]/, "'$&").replaceAll('"', '""')}"`;

/** The words of a book as a file. A spreadsheet takes the same table as any other program. */
export function exportBook(call: Call): FileAnswer {
  const { input } = call;
  const { name } = ownBookIn(call);
  const fields = input.texts('includeFields').filter((field) => Object.hasOwn(FIELDS, field));
  const status = input.maybeText('filterStatus');
  const order = input.oneOf('sortBy', Object.keys(ORDERS)) ?? 'word';
  const words = allWords(call)
    .filter((word) => !status || word.status === status)
    .sort(ORDERS[order]);
  const rows = words.map((word) => fields.map((field) => FIELDS[field]?.(word) ?? ''));
  if (input.maybeText('format') === 'json') {
    const records = rows.map((row) => Object.fromEntries(row.map((content, i) => [fields[i], content])));
    return new FileAnswer(`${name}.json`, 'application/json', JSON.stringify(records, null, 2));
  }
  const table = [fields, ...rows].map((row) => row.map(cell).join(','));
  return new FileAnswer(`${name}.csv`, 'text/csv; charset=utf-8', `\ufeff${table.join('\r\n')}\r\n`);
}
