import type { Surroundings } from './radioStore';
import { surround } from './tape';

/** For tests: a learner who studies a book, on one day. */
export const surroundWithBook = (more: Partial<Surroundings> = {}): void =>
  surround({
    userId: 'u1',
    locale: 'zh-CN',
    studyDay: '2027-03-15',
    book: { id: 'book' },
    bookState: 'known',
    dayLists: {},
    listsState: 'ready',
    ...more,
  });
