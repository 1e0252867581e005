import { getLearningLanguage } from '../../core/learningLanguage';
import type { ClassroomWord } from '../../core/records/word';
import type { WordEntry } from '../../data/wordFile';
import { builtInEntries, builtInEntry, builtInWord, oncePerWord } from '../../guest/guestContent';
import { languageCodeOf } from '../../guest/starterLanguage';
import { toCantoneseGuestWord } from './cantoneseWords';
import { planWordToClassroom } from './planWordToClassroom';

/** Cantonese guests study the beginning of the lexicon. */
const CANTONESE_WORDS = 20;

const isCantonese = () => getLearningLanguage() === 'yue';

const guestWord: (entry: WordEntry) => ClassroomWord = oncePerWord((entry) => {
  const word = builtInWord(entry);
  return isCantonese() ? toCantoneseGuestWord(word) : planWordToClassroom(word);
});

/** The built-in book, ready to be studied. */
export const builtInStudyWords = (): ClassroomWord[] => builtInEntries().map(guestWord);

/** All words that a guest of the running edition may come to study. Another edition's are never loaded. */
export const guestPreviewSeeds = (): ClassroomWord[] =>
  builtInEntries()
    .slice(0, isCantonese() ? CANTONESE_WORDS : undefined)
    .map(guestWord);

/** The same for a language code or an edition's name: empty unless it is the running edition's. */
export const guestPreviewSeedsForLang = (language: string): ClassroomWord[] =>
  languageCodeOf(language) === getLearningLanguage() ? guestPreviewSeeds() : [];

/** A built-in word by its id, or by its text where no id fits. */
export function guestWordDetail(id: string, text?: string): ClassroomWord | undefined {
  const entry = builtInEntry(id);
  if (entry) return guestWord(entry);
  return text ? guestPreviewSeeds().find(({ word }) => word === text) : undefined;
}
