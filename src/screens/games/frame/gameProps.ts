import type { PracticeSession } from '../../../learning/practice/practiceSession';

/** What the game screen passes to every game. A new round of words mounts the game anew. */
export interface GameProps {
  /** The words that another page handed over; null when the game finds its own. */
  round: PracticeSession | null;
  /** Asks for more missed words when these are done. */
  onNextWrongRound(): void;
}
