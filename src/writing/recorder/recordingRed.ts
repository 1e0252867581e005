/** Marks the act of recording and what went wrong with it; the accent stands for the original, blue for own takes. */
export const RECORDING_RED = '#B5574B';
