import type { StarterCourse } from '../../../courses/starter/courseRecords';
import type { StarterContent } from '../../../courses/starter/letters/letterRecords';
import { packWordId } from '../../../courses/starter/letters/packProgress';

export interface PackWord {
  /** The key under which the word is marked as mastered. */
  id: string;
  text: string;
  roman?: string;
  meaning: string;
  /** The text to speak, when it differs from the word as shown. */
  speakText?: string;
}

/** Words that are learned together. */
export interface WordPack {
  id: string;
  title: string;
  /** A character or two that stand for it. */
  mark: string;
  /** A line that says what is in it. */
  about: string;
  wordIds: string[];
  /** Missing when the words are loaded with their lesson. */
  words?: PackWord[];
}

const SHOWN_WORDS = 3;

/** The first words beside the letters, by theme. */
export const packsOfThemes = ({ vocabPacks }: StarterContent): WordPack[] =>
  vocabPacks.map(({ id, title, words }) => {
    const named = words.map((word) => ({ ...word, id: packWordId(id, word.text) }));
    const about = words.slice(0, SHOWN_WORDS).map(({ text }) => text);
    return {
      id,
      title,
      mark: title.slice(0, 2),
      about: about.join(' · '),
      wordIds: named.map((word) => word.id),
      words: named,
    };
  });

/** Without separate lessons for letters, each conversation brings its own words. */
export const packsOfLessons = ({ lessons }: StarterCourse): WordPack[] =>
  lessons
    .filter(({ stage }) => stage > 0)
    .map(({ id, title, subtitle, unitMark, fronts }) => ({
      id,
      title,
      mark: unitMark,
      about: subtitle,
      wordIds: fronts.map((front) => packWordId(id, front)),
    }));
