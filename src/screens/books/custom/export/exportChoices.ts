import type { CustomBookExportOptions } from '../../../../core/endpoints/customBooksApi';
import type { CustomBook } from '../../../../core/records/customBook';
import type { MessageKey } from '../../../../i18n/messages';
import { type CustomWordStatus, wordCounts } from '../bookRules';

type Format = NonNullable<CustomBookExportOptions['format']>;
type Order = NonNullable<CustomBookExportOptions['sortBy']>;

export const FORMATS: { key: Format; name: string; description: MessageKey }[] = [
  { key: 'csv', name: 'CSV', description: 'profile.csvDesc' },
  { key: 'excel', name: 'Excel', description: 'profile.excelDesc' },
  { key: 'json', name: 'JSON', description: 'profile.jsonDesc' },
];

export const FIELDS: { key: string; label: MessageKey; isRequired?: boolean }[] = [
  { key: 'word', label: 'profile.typeWord', isRequired: true },
  { key: 'reading', label: 'profile.readingLabel' },
  { key: 'translation', label: 'profile.meaningLabel', isRequired: true },
  { key: 'translationLong', label: 'profile.detailedMeaning' },
  { key: 'partOfSpeech', label: 'profile.posLabel' },
  { key: 'example', label: 'profile.blockExamples' },
  { key: 'note', label: 'profile.notes' },
  { key: 'tags', label: 'profile.tags' },
  { key: 'status', label: 'profile.status' },
  { key: 'reviewCount', label: 'profile.reviewTimes' },
];

export const FILTERS: { value: CustomWordStatus | 'all'; label: MessageKey }[] = [
  { value: 'all', label: 'profile.allWords' },
  { value: 'new', label: 'profile.newWord' },
  { value: 'learning', label: 'profile.statusLearning' },
  { value: 'mastered', label: 'profile.statusMastered' },
];

export const ORDERS: { value: Order; label: MessageKey }[] = [
  { value: 'word', label: 'profile.sortByWord' },
  { value: 'date', label: 'profile.sortByDate' },
  { value: 'status', label: 'profile.sortByStatus' },
  { value: 'custom', label: 'profile.bookCustom' },
];

export interface ExportChoices {
  format: Format;
  /** In the order in which they were chosen; the columns of the file follow it. */
  fields: string[];
  status: CustomWordStatus | 'all';
  order: Order;
}

export const USUAL_CHOICES: ExportChoices = {
  format: 'csv',
  fields: ['word', 'reading', 'translation', 'partOfSpeech'],
  status: 'all',
  order: 'word',
};

export const toggled = (fields: string[], field: string): string[] =>
  fields.includes(field) ? fields.filter((one) => one !== field) : [...fields, field];

export const exportedWords = (book: CustomBook, { status }: ExportChoices): number =>
  wordCounts(book)[status];
