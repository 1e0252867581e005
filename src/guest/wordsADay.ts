import { hasStarterBook } from './starterLanguage';

/** New words a day for a guest who studies a built-in book. */
export const STARTER_WORDS_A_DAY = 10;

/** Words a day where the edition has no such book: so many are shown, and may be written. */
export const GUEST_HANDWRITING_WORD_LIMIT = 5;

/** The new words that a guest gets a day, for an edition's name or its language's code. */
export const guestWordsADay = (edition: string): number =>
  hasStarterBook(edition) ? STARTER_WORDS_A_DAY : GUEST_HANDWRITING_WORD_LIMIT;
