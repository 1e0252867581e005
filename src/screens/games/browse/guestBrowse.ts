import type { QuickBrowseItem } from '../../../core/records/study';
import { isKoreanGuestBook, koreanStarterWords } from '../../../guest/starterBook';
import { starterGuestProgress } from '../../../guest/starterProgress';
import { meaningsOf } from '../../../learning/forms/meaningsOf';
import { soundText } from '../../../learning/forms/readingBeside';
import { guestPreviewWords } from '../../../learning/plan/previewWords';
import { type BrowseFilter, passesFilter, QUICK_BROWSE_PAGE_SIZE, type QuickBrowsePage } from './browseRules';

const guestWords = () =>
  isKoreanGuestBook()
    ? koreanStarterWords().map(({ audio, classes, ...word }) => ({
        ...word,
        translation: word.translation || meaningsOf(classes),
        audioUrl: word.audioUrl || audio,
      }))
    : guestPreviewWords();

/** One page of the words that are built into the client, once they are loaded. */
export function guestBrowsePage(query: string, filter: BrowseFilter, page: number): QuickBrowsePage {
  const progress = starterGuestProgress();
  const statusOf = (id: string): QuickBrowseItem['status'] => {
    if (progress[id]?.manuallyMastered) return 'mastered';
    return progress[id] ? 'learning' : 'new';
  };
  const wanted = query.toLocaleLowerCase();
  const found = guestWords().filter(
    ({ id, word, reading = '', translation = '' }) =>
      passesFilter(statusOf(id), filter) &&
      [word, reading, translation].join('\n').toLocaleLowerCase().includes(wanted),
  );
  const items = found
    .slice((page - 1) * QUICK_BROWSE_PAGE_SIZE, page * QUICK_BROWSE_PAGE_SIZE)
    .map((spelled) => {
      const { id, word, translation, audioUrl, contentLocale } = spelled;
      return {
        id,
        systemWordId: id,
        word,
        reading: soundText(spelled),
        translation,
        audioUrl,
        contentLocale,
        status: statusOf(id),
      };
    });
  return { total: found.length, items };
}
