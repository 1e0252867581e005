const clamped = (value: number, most: number) => Math.min(most, Math.max(0, value));

/** The word under a place of the rail, from 0 to 1. */
export const wordAt = (place: number, count: number): number =>
  clamped(Math.round(place * (count - 1)), Math.max(0, count - 1));

export const BUBBLE = 148;

/** The bubble stands over the thumb, but does not leave the rail. */
export const bubbleLeft = (place: number, width: number): number =>
  Math.min(width - BUBBLE, Math.max(0, place * width - BUBBLE / 2));

export const placeOn = (x: number, width: number): number => clamped(x / Math.max(1, width), 1);
