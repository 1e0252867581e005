import type { CourseGlossaryEntry, CourseLesson, LessonSkin } from '../../../courses/starter/courseRecords';
import { stableChoiceOrder } from '../../../lessons/questions/stableChoiceOrder';

export interface ListeningQuestion {
  id: string;
  /** The sentence that is spoken. */
  target: string;
  options: string[];
  answerIndex: number;
}

/** The scene for a goal, else the one that every course has, else any. */
export const skinFor = ({ skins }: CourseLesson, track: string): LessonSkin | undefined =>
  skins[track] ?? skins.core ?? skins.listening ?? Object.values(skins)[0];

const OPTIONS = 3;

/** Asks for two lines of the scene among others of it; a third one is there to be repeated. */
export function listeningQuestions(
  { id }: CourseLesson,
  track: string,
  { dialogue }: LessonSkin,
): ListeningQuestion[] {
  const lines = dialogue.map(({ target }) => target);
  return [1, lines.length - 1].map((place, i) => {
    const questionId = `${id}_${track}_e${i + 1}`;
    const options = Array.from({ length: OPTIONS }, (_, n) => lines[(place + n) % lines.length] ?? '');
    return {
      id: questionId,
      target: options[0] ?? '',
      ...stableChoiceOrder(options, 0, questionId),
    };
  });
}

const EDGES = /^[\p{P}\p{S}]+|[\p{P}\p{S}]+$/gu;

/** The explained words of some lines, each once, in the order in which they come. Only Korean sets blanks between them. */
export function wordsIn(
  lines: readonly string[],
  glossary: readonly CourseGlossaryEntry[],
): CourseGlossaryEntry[] {
  const byWord = new Map(glossary.map((entry) => [entry.target, entry]));
  const words = lines.flatMap((line) => line.split(/\s+/).map((word) => word.replace(EDGES, '')));
  return [...new Set(words)].flatMap((word) => byWord.get(word) ?? []);
}
