import { GUEST_HANDWRITING_KEYS } from '../core/storage/guestHandwriting';
import { storage } from '../core/storage/storage';
import { getStudyDayString } from '../core/time/studyClock';
import { isKoreanGuestBook } from './starterBook';
import { GUEST_HANDWRITING_WORD_LIMIT } from './wordsADay';

const { used: USED, day: DAY, words: WORDS } = GUEST_HANDWRITING_KEYS;

function startNewDay(): void {
  const today = getStudyDayString();
  if (storage.getItem(DAY) === today) return;
  storage.setItem(DAY, today);
  storage.setItem(USED, '0');
  storage.setItem(WORDS, '');
}

const usedToday = () => Number(storage.getItem(USED)) || 0;
const wordsToday = () => (storage.getItem(WORDS) ?? '').split(',').filter(Boolean);

/** Whether the word may be written; it is counted once a day. */
export function consumeGuestHandwriting(wordId: string): boolean {
  if (isKoreanGuestBook()) return true;
  startNewDay();
  const words = wordsToday();
  if (words.includes(wordId)) return true;
  const used = usedToday();
  if (used >= GUEST_HANDWRITING_WORD_LIMIT) return false;
  storage.setItem(WORDS, [...words, wordId].join(','));
  storage.setItem(USED, String(used + 1));
  return true;
}

export function guestHandwritingRemaining(): number {
  if (isKoreanGuestBook()) return Number.MAX_SAFE_INTEGER;
  startNewDay();
  return Math.max(0, GUEST_HANDWRITING_WORD_LIMIT - usedToday());
}

/** Words that were counted today come before the last new one, so that the list never ends at a locked pad. */
export function countedFirst<Word extends { id: string }>(words: Word[]): Word[] {
  startNewDay();
  const counted = wordsToday();
  const isCounted = ({ id }: Word) => counted.includes(id);
  return [...words.filter(isCounted), ...words.filter((word) => !isCounted(word))];
}
