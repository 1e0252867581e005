import { useLearner } from '../../core/learner';
import { getLearningLanguage } from '../../core/learningLanguage';
import type { ClassroomWord, PlanWord } from '../../core/records/word';
import type { WordEntry } from '../../data/wordFile';
import {
  builtInEntry,
  builtInNames,
  builtInWord,
  isBuiltIn,
  oncePerWord,
} from '../../dictionary/builtInBook';
import { hasStarterBook, languageCodeOf } from '../../guest/starterLanguage';
import { toCantoneseGuestWord } from './cantoneseWords';
import { planWordToClassroom } from './planWordToClassroom';

/** Guests without a book to study see its first words, in groups of five that each make a first day. */
const FIRST_WORDS = 40;
const FIRST_CANTONESE_WORDS = 20;

const isCantonese = () => getLearningLanguage() === 'yue';

const wholeWord: (entry: WordEntry) => ClassroomWord = oncePerWord((entry) =>
  planWordToClassroom(builtInWord(entry)),
);
const shortWord: (entry: WordEntry) => ClassroomWord = oncePerWord((entry) =>
  toCantoneseGuestWord(builtInWord(entry)),
);

/** Guests see their few Cantonese words in a shorter form. */
const isShort = (id: string): boolean =>
  isCantonese() && useLearner.getState().status === 'guest' && guestWordIds('yue').includes(id);

/**
 * The words that a guest may study, by a language code or an edition's name. None for other editions than the running
 * one, whose words are never loaded.
 */
export function guestWordIds(language: string): string[] {
  if (languageCodeOf(language) !== getLearningLanguage()) return [];
  const names = builtInNames();
  const studied = hasStarterBook(language)
    ? names
    : names.slice(0, isCantonese() ? FIRST_CANTONESE_WORDS : FIRST_WORDS);
  return studied.map(([id]) => id);
}

/** The same words, as far as their themes are loaded. */
export const guestPreviewSeedsForLang = (language: string): ClassroomWord[] =>
  guestWordIds(language).flatMap((id) => {
    const word = guestWordDetail(id);
    return word ? { ...word, learningType: 'new' } : [];
  });

const GUEST_LANGUAGES = ['kr', 'ja', 'en', 'th', 'es', 'yue', 'fr', 'de', 'ru', 'vi'] as const;

/** Those of every language. @public */
export const guestPreviewSeeds = (): ClassroomWord[] => GUEST_LANGUAGES.flatMap(guestPreviewSeedsForLang);

/**
 * The words of the languages that have no book for guests and no second script, in the interface language.
 * @public
 */
export function multilingualGuestWords(language: string): PlanWord[] | undefined {
  if (!['fr', 'de', 'ru', 'vi'].includes(languageCodeOf(language))) return undefined;
  const words = guestWordIds(language).flatMap((id) => builtInEntry(id) ?? []);
  return words.length > 0 ? words.map(builtInWord) : undefined;
}

/** A built-in word by its id, or by its text where no id fits, once its theme is loaded. */
export function guestWordDetail(id: string, text?: string): ClassroomWord | undefined {
  const wordId = isBuiltIn(id) ? id : text && builtInNames().find(([, word]) => word === text)?.[0];
  const entry = wordId && builtInEntry(wordId);
  if (!entry) return undefined;
  return isShort(entry.id) ? shortWord(entry) : wholeWord(entry);
}
