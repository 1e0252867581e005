import type { StrokePoint } from '../strokes/koreanStrokeScript';

export interface PolyStroke {
  /** Its place among all strokes of the text. */
  index: number;
  points: StrokePoint[];
}

/** A character drawn as lines in a square of 100. */
export interface PolyUnit {
  kind: 'poly';
  strokes: PolyStroke[];
}

export type StrokeOrderUnit = PolyUnit;

/** What is named under its strokes: a Korean letter, or a character. */
export interface StrokeOrderPart {
  id: number;
  unit: number;
  label: string;
  firstStroke: number;
}

/** How a text is written, whatever its language. */
export interface StrokeOrderSource {
  units: StrokeOrderUnit[];
  parts: StrokeOrderPart[];
  /** Every stroke in the order of writing; `number` counts within its part, from 1. */
  strokes: { unit: number; part: number; number: number }[];
  /** Milliseconds, one for each stroke. */
  durations: number[];
  /** Whether the labels are in the script of the learning language's own font. */
  contentFont: boolean;
  /** The text of each unit. */
  labels: string[];
}
