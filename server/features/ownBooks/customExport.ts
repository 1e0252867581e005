import type { CustomBookWord } from '../../../src/core/records/customBook';
import { type Call, FileAnswer } from '../../call';
import { ownBookIn } from './customBooks';
import { allWords } from './customWords';

const FIELDS: Record<string, (word: CustomBookWord) => string | undefined> = {
  word: ({ word }) => word,
  reading: ({ reading }) => reading,
  translation: ({ translation }) => translation,
  translationLong: ({ translationLong }) => translationLong,
  partOfSpeech: ({ partOfSpeech }) => partOfSpeech,
  example: ({ exampleSentence }) => exampleSentence,
  note: ({ userNote }) => userNote,
  status: ({ status }) => status,
};

/** Spreadsheets run what begins like a formula. A leading hyphen stays: word endings are written that way. */
const cell = (text = '') => `"${text.replace(/^[=+@]/, "'$&").replaceAll('"', '""')}"`;

/** The words of a book as a file. A spreadsheet takes the same table as any other program. */
export function exportBook(call: Call): FileAnswer {
  const { input } = call;
  const { name } = ownBookIn(call);
  const fields = input.texts('includeFields').filter((field) => Object.hasOwn(FIELDS, field));
  const status = input.maybeText('filterStatus');
  const words = allWords(call).filter((word) => !status || word.status === status);
  if ((input.maybeText('sortBy') ?? 'word') === 'word') words.sort((a, b) => a.word.localeCompare(b.word));
  const rows = words.map((word) => fields.map((field) => FIELDS[field]?.(word) ?? ''));
  if (input.maybeText('format') === 'json') {
    const records = rows.map((row) => Object.fromEntries(row.map((text, i) => [fields[i], text])));
    return new FileAnswer(`${name}.json`, 'application/json', JSON.stringify(records, null, 2));
  }
  const table = [fields, ...rows].map((row) => row.map(cell).join(','));
  return new FileAnswer(`${name}.csv`, 'text/csv; charset=utf-8', `\ufeff${table.join('\r\n')}\r\n`);
}
