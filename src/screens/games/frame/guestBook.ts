import { builtInNames } from '../../../dictionary/builtInBook';
import { isKoreanGuestBook } from '../../../guest/starterBook';
import { chooseGuestWords } from '../../../learning/plan/previewWords';

/** The built-in words that a guest can browse: the whole book, or today's words where there is none. */
export const guestBookIds = (): string[] =>
  isKoreanGuestBook() ? builtInNames().map(([id]) => id) : chooseGuestWords().map(({ id }) => id);
