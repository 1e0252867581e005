import type { StrokePoint } from '../strokes/koreanStrokeScript';
import type { ThaiInkStroke } from '../thai/thaiInk';

interface UnitStroke {
  /** Its place among all strokes of the text. */
  index: number;
  /** Where it begins, in the unit's square of 100. */
  start?: StrokePoint;
}

export interface PolyStroke extends UnitStroke {
  points: StrokePoint[];
}

/** A character drawn as lines in a square of 100. */
export interface PolyUnit {
  kind: 'poly';
  strokes: PolyStroke[];
}

/** A letter as the font has it, with the strokes that uncover it. */
export interface ThaiGlyph {
  outline: string;
  /** From the letter's own square to the place of the text. */
  transform: string;
  strokes: (UnitStroke & { ink: ThaiInkStroke })[];
}

/** A Thai letter with its marks. */
export interface ThaiUnit {
  kind: 'thai';
  /** The square of the text that shows the unit. */
  view: { x: number; y: number; side: number };
  glyphs: ThaiGlyph[];
  strokes: UnitStroke[];
}

export type StrokeOrderUnit = PolyUnit | ThaiUnit;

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
