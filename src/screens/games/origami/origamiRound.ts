import type { PracticeWord, WordResult } from '../../../core/records/practice';
import type { GameQueueItem } from '../frame/gameRecords';
import { queueItem } from '../frame/queueItem';
import { meaningMatches, practiceWordMatches } from './recallAnswers';

/** Each word is written on the first side of the paper, its meaning on the second; then both are compared. */
export type OrigamiPhase = 'testWord' | 'testMeaning' | 'verify';

/** What the learner did with one side of one word. */
export interface SideAnswer {
  text: string;
  revealed: boolean;
  /** The handwriting could not be read, so it is not known whether it was right. */
  unread: boolean;
}

export type OrigamiAnswer = Record<Side, SideAnswer>;
export type Side = 'word' | 'meaning';

export interface OrigamiRound {
  phase: OrigamiPhase;
  /** The word within the side. */
  index: number;
  answers: Record<string, OrigamiAnswer | undefined>;
}

const UNTOUCHED: SideAnswer = { text: '', revealed: false, unread: false };

export const NEW_ROUND: OrigamiRound = { phase: 'testWord', index: 0, answers: {} };

export const sideOf = (phase: OrigamiPhase): Side => (phase === 'testMeaning' ? 'meaning' : 'word');

export const answerOf = ({ answers }: OrigamiRound, wordId: string, side: Side): SideAnswer =>
  answers[wordId]?.[side] ?? UNTOUCHED;

/** Changes what is known of the current side of a word. */
export function noteAnswer(round: OrigamiRound, wordId: string, changes: Partial<SideAnswer>): OrigamiRound {
  const side = sideOf(round.phase);
  const both = { word: UNTOUCHED, meaning: UNTOUCHED, ...round.answers[wordId] };
  const changed = { ...both, [side]: { ...both[side], ...changes } };
  return { ...round, answers: { ...round.answers, [wordId]: changed } };
}

/** The next word, the next side, or the result. */
export function goOn(round: OrigamiRound, words: number): OrigamiRound {
  if (round.index + 1 < words) return { ...round, index: round.index + 1 };
  return { ...round, index: 0, phase: round.phase === 'testWord' ? 'testMeaning' : 'verify' };
}

export const isRight = (answer: string, word: PracticeWord, side: Side): boolean =>
  side === 'word' ? practiceWordMatches(answer, word) : meaningMatches(answer, word);

/** Null for a side whose handwriting could not be read. */
export function verdict(round: OrigamiRound, word: PracticeWord, side: Side): boolean | null {
  const { text, unread } = answerOf(round, word.id, side);
  return unread && text === '' ? null : isRight(text, word, side);
}

const SIDES = ['word', 'meaning'] as const;

export const verdicts = (round: OrigamiRound, word: PracticeWord) =>
  SIDES.map((side) => verdict(round, word, side));

export function score(round: OrigamiRound, words: PracticeWord[]) {
  const judged = words.flatMap((word) => verdicts(round, word)).filter((one) => one !== null);
  const correct = judged.filter(Boolean).length;
  return {
    correct,
    wrong: judged.length - correct,
    accuracy: judged.length > 0 ? Math.round((100 * correct) / judged.length) : null,
  };
}

/** A word is known when both sides are right. One that could not be read on either side says nothing. */
export const resultsOf = (round: OrigamiRound, words: PracticeWord[]): WordResult[] =>
  words.flatMap((word) => {
    const both = verdicts(round, word);
    return both.includes(null) ? [] : [{ wordId: word.id, isCorrect: both.every(Boolean) }];
  });

export function origamiQueue(round: OrigamiRound, words: PracticeWord[]): GameQueueItem[] {
  const { phase, index } = round;
  const isDone = ({ id }: PracticeWord, i: number) => {
    const { text, revealed } = answerOf(round, id, sideOf(phase));
    return phase === 'verify' || i < index || revealed || text !== '';
  };
  return words.map((word, i) => ({
    ...queueItem(word, isDone(word, i) ? 'done' : i === index ? 'current' : 'pending'),
    translation: word.translation,
  }));
}
