import type { UiLocale } from '../../../core/language';
import type { ClassroomWord } from '../../../core/records/word';
import { guestWordDetail } from '../../../guest/guestWords';

/**
 * The run keeps the words that it began with. After a change of the interface language those that are known in the
 * new one, in today's list or built in, take the place of the old.
 */
export function wordsInLocale(
  words: ClassroomWord[],
  today: ClassroomWord[],
  locale: UiLocale,
): ClassroomWord[] {
  const fits = ({ contentLocale = 'zh-CN' }: ClassroomWord) => contentLocale === locale;
  if (words.every(fits)) return words;
  return words.map((word) => {
    if (fits(word)) return word;
    const other = today.find(({ id }) => id === word.id) ?? guestWordDetail(word.id);
    return other && fits(other) ? { ...other, learningType: word.learningType } : word;
  });
}
