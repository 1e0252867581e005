// A lesson takes one letter after another, and each through three phases.

export const LETTER_PHASES = ['read', 'write', 'quiz'] as const;
export type LetterPhase = (typeof LETTER_PHASES)[number];

export interface LetterPlace {
  /** Counts the letters of the lesson. */
  letter: number;
  phase: LetterPhase;
}

const stepOf = ({ letter, phase }: LetterPlace) =>
  letter * LETTER_PHASES.length + LETTER_PHASES.indexOf(phase);

const placeOf = (step: number): LetterPlace => ({
  letter: Math.floor(step / LETTER_PHASES.length),
  phase: LETTER_PHASES[step % LETTER_PHASES.length] ?? 'read',
});

/** Counted from 1, as the bar shows it. */
export const stepNumber = (place: LetterPlace): number => stepOf(place) + 1;

export const stepsOf = (letters: number): number => letters * LETTER_PHASES.length;

/** Null after the last step: the lesson is done. */
export const nextPlace = (place: LetterPlace, letters: number): LetterPlace | null =>
  stepNumber(place) < stepsOf(letters) ? placeOf(stepOf(place) + 1) : null;

/** Null before the first step: the way back leads out of the lesson. */
export const previousPlace = (place: LetterPlace): LetterPlace | null =>
  stepOf(place) > 0 ? placeOf(stepOf(place) - 1) : null;
