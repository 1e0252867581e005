import { randomUUID } from 'node:crypto';
import type { LanguageCode } from '../../src/core/language';
import type { WordResult } from '../../src/core/records/practice';
import { addDays } from '../../src/core/time/dates';
import { dayOf } from '../clock';
import { entryOf } from '../content/entries';
import { type Change, collection, save } from '../records';
import { type LearnerWord, learnerWords } from './learnerWords';
import { withMistake } from './practise';

/** Under these names the history of a word knows the games. */
export type GameModule = 'eliminate' | 'match' | 'typing' | 'write' | 'origami';

/** What one post of a game brought. */
export interface GameRound {
  module: GameModule;
  language: LanguageCode;
  /** The study day. */
  day: string;
  answers: number;
  right: number;
}

interface Played {
  userId: string;
  language: LanguageCode;
  module: GameModule;
  results: WordResult[];
  /** Wrong tries at words that were found in the end. */
  mistakes?: number;
  actionId?: string;
  now: number;
}

const roundsOf = (userId: string) => collection<GameRound>(`game-rounds/${userId}`);

export const allGameRounds = (userId: string): GameRound[] => roundsOf(userId).values();

/**
 * A word that went wrong comes back tomorrow at the latest. What is known of it otherwise stays: a slip of the finger
 * is not forgetting.
 */
function missed(word: LearnerWord, module: GameModule, now: number): LearnerWord {
  const { memory } = word;
  const tomorrow = addDays(dayOf(now), 1);
  const isLater = memory && memory.due > tomorrow;
  return withMistake(isLater ? { ...word, memory: { ...memory, due: tomorrow } } : word, 0, module, now);
}

/**
 * Keeps what came of a game, once, however often it is sent. Right answers change nothing about a word: in most games
 * it stands on the screen.
 */
export function recordGame({ userId, language, module, results, mistakes = 0, actionId, now }: Played): void {
  const rounds = roundsOf(userId);
  if (actionId && rounds.get(actionId)) return;
  const words = learnerWords(userId, language);
  const wrong = new Set(results.filter(({ isCorrect }) => !isCorrect).map(({ wordId }) => wordId));
  // The learner's own words have no place in the book of missed words.
  const filed: Change[] = [...wrong]
    .filter((id) => entryOf(language, id))
    .map((id) => words.put(id, missed(words.get(id) ?? {}, module, now)));
  const round: GameRound = {
    module,
    language,
    day: dayOf(now),
    answers: results.length + mistakes,
    right: results.filter(({ isCorrect }) => isCorrect).length,
  };
  save(...filed, rounds.put(actionId ?? randomUUID(), round));
}
