/** The x and the y coordinates of one stroke's touch points, in touch order. */
export type InkStroke = [x: number[], y: number[]];

/** One piece of handwriting: its strokes in canvas points, and the canvas they were written on. */
export interface InkTrace {
  strokes: InkStroke[];
  width: number;
  height: number;
}

/** Ink on its way to be read. */
export interface HandwritingRecognitionRequest {
  trace: InkStroke[];
  language: string;
  /** The canvas in whole points. */
  width: number;
  height: number;
}
