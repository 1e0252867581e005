import type { BookListFilter } from '../../../core/endpoints/bookApi';
import type { WordPracticeSource } from '../../../core/records/study';
import type { MessageKey } from '../../../i18n/messages';
import { Brain, CalendarClock, type Icon, ListChecks } from '../../../ui/icons';

export type WrongFilter = Pick<WordPracticeSource, 'mastery' | 'lastRating' | 'dueOnly'>;

interface WrongPreset {
  id: string;
  icon: Icon;
  label: MessageKey;
  filter: WrongFilter;
}

export const WRONG_PRESETS: WrongPreset[] = [
  {
    id: 'due',
    icon: CalendarClock,
    label: 'study.wrongPreset.due',
    filter: { mastery: 'pending', lastRating: 'all', dueOnly: true },
  },
  {
    id: 'forgot',
    icon: Brain,
    label: 'study.wrongPreset.forgot',
    filter: { mastery: 'pending', lastRating: 'forgot', dueOnly: false },
  },
  {
    id: 'pending',
    icon: ListChecks,
    label: 'study.wrongPreset.pending',
    filter: { mastery: 'pending', lastRating: 'all', dueOnly: false },
  },
];

export const isSameFilter = (a: WrongFilter, b: WrongFilter): boolean =>
  a.mastery === b.mastery && a.lastRating === b.lastRating && a.dueOnly === b.dueOnly;

/** The lists of wrong answers use other names for the same categories. */
export const categoryOf = (mastery: WordPracticeSource['mastery']): BookListFilter['category'] =>
  mastery === 'pending' ? 'forget' : mastery === 'mastered' ? 'remember' : 'all';
