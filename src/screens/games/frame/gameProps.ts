import type { PracticeSession } from '../../../learning/practice/practiceSession';

/** What the game screen gives to every game. A new round of words builds the game anew. */
export interface GameProps {
  /** The words that were handed over; without any, the game finds its own. */
  round: PracticeSession | null;
  /** Asks for other missed words when these are done. */
  onNextWrongRound(): void;
}
