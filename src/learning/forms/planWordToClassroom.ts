import type { DailyPlanWord } from '../../core/records/study';
import type { ClassroomWord, PlanWord } from '../../core/records/word';
import { getLocalDateString } from '../../core/time/dates';
import { builtInEntry } from '../../guest/guestContent';
import { senseId, wordClassName, wordMeaning } from '../../guest/wordBook';
import { toClassroomWord } from './toClassroomWord';

/** A word of the built-in book looks the same wherever it comes from: its first sense leads, with its short meaning. */
function asInStarterBook(word: PlanWord): PlanWord {
  const entry = builtInEntry(word.id);
  if (!entry) return word;
  const leading = senseId(entry.id, 0);
  const isLeading = ({ id }: { id?: string }) => id === leading;
  const classes = word.classes && [
    ...word.classes.filter(isLeading),
    ...word.classes.filter((sense) => !isLeading(sense)),
  ];
  // Texts that the server has written for another interface language stay.
  if (word.contentLocale && word.contentLocale !== 'zh-CN') return { ...word, classes };
  return {
    ...word,
    classes,
    translation: wordMeaning(entry, 'zh-CN'),
    wordType: wordClassName(entry, 'zh-CN'),
  };
}

export const planWordToClassroom = (word: PlanWord): ClassroomWord => toClassroomWord(asInStarterBook(word));

/** A study word from the summary of a plan day, without everything that only a full record tells. */
export function planBatchToClassroom(word: DailyPlanWord): ClassroomWord {
  const classes = word.classes ?? [];
  return {
    id: word.wordId,
    word: word.word,
    reading: word.kanaReading || word.reading,
    wordType: word.wordType,
    learningType: word.status === 'new' ? 'new' : 'review',
    translation: classes.flatMap(({ translation }) => translation || []).join('；'),
    classes: classes.map(({ className, translation = '', example, exampleCn }) => ({
      className,
      translation,
      examples: example ? [{ jp: example, cn: exampleCn }] : [],
      grammarPatterns: [],
      confusionPoints: [],
    })),
  };
}

/** The Chinese characters of a text, one by one. */
export const extractKanji = (text: string): string[] =>
  text.match(/[\u4e00-\u9fff\u3400-\u4dbf\uf900-\ufaff]/g) ?? [];

function hash(seed: string): number {
  let value = 0;
  for (let i = 0; i < seed.length; i++) value = (31 * value + seed.charCodeAt(i)) | 0;
  return value;
}

/** At most `count` of the items, as if by chance, and the same ones for the same seed. */
export function selectRandomItems<T>(items: T[] | null | undefined, count: number, seed: string): T[] {
  if (!items || items.length <= count) return items ?? [];
  const shuffled = [...items];
  let state = hash(seed);
  for (let i = shuffled.length - 1; i > 0; i--) {
    state = (state * 1103515245 + 12345) & 0x7fffffff;
    const j = state % (i + 1);
    [shuffled[i], shuffled[j]] = [shuffled[j] as T, shuffled[i] as T];
  }
  return shuffled.slice(0, count);
}

/** One choice a day. */
export const sessionSeed = (): string => getLocalDateString();
