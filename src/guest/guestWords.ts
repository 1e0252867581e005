import { contentPreferenceSnapshot, getCantoneseContentPreference } from '../core/cantonesePreference';
import { getLearningLanguage } from '../core/learningLanguage';
import type { ClassroomWord, PlanWord } from '../core/records/word';
import { toCantoneseWord } from './cantoneseWords';
import { builtInBook, builtInEntries } from './guestContent';
import { languageCodeOf } from './starterLanguage';
import { toClassroomWord } from './toClassroomWord';

/** Cantonese guests study the beginning of the lexicon. */
const CANTONESE_WORDS = 20;

function cantoneseWords(words: PlanWord[]): ClassroomWord[] {
  const preference = getCantoneseContentPreference();
  const entries = builtInEntries().slice(0, CANTONESE_WORDS);
  return entries.flatMap((entry, i) => (words[i] ? toCantoneseWord(entry, words[i], preference) : []));
}

interface Seeds {
  /** What the list was made for: the words in the interface language, the script and the dialect. */
  words: PlanWord[];
  form: string;
  list: ClassroomWord[];
  byId: ReadonlyMap<string, ClassroomWord>;
}

let made: Seeds | null = null;

/** Made once for each form of the content, since screens ask while they draw. */
function seeds(): Seeds {
  const words = builtInBook()?.words ?? [];
  const isCantonese = getLearningLanguage() === 'yue';
  const form = isCantonese ? contentPreferenceSnapshot() : '';
  if (made?.words === words && made.form === form) return made;
  const list = isCantonese
    ? cantoneseWords(words)
    : words.map((word) => toClassroomWord({ ...word, learningType: 'new' }));
  made = { words, form, list, byId: new Map(list.map((word) => [word.id, word])) };
  return made;
}

/** All words that a guest of the running edition may come to study. Another edition's are never loaded. */
export const guestPreviewSeeds = (): ClassroomWord[] => seeds().list;

/** The same for a language code or an edition's name: empty unless it is the running edition's. */
export const guestPreviewSeedsForLang = (language: string): ClassroomWord[] =>
  languageCodeOf(language) === getLearningLanguage() ? guestPreviewSeeds() : [];

/** A built-in word by its id, or by its text where no id fits. */
export const guestWordDetail = (id: string, text?: string): ClassroomWord | undefined =>
  seeds().byId.get(id) ?? (text ? seeds().list.find(({ word }) => word === text) : undefined);
