import type { InkStroke } from '../../../src/core/records/ink';
import type { Call } from '../../call';
import { recognize } from '../../recognition/recognize';
import { Refusal } from '../../refusal';

const MOST_STROKES = 500;
const MOST_POINTS = 5000;

const isLine = (line: unknown): line is number[] =>
  Array.isArray(line) && line.length > 0 && line.length <= MOST_POINTS && line.every(Number.isFinite);

const isStroke = (stroke: unknown): stroke is InkStroke =>
  Array.isArray(stroke) && isLine(stroke[0]) && isLine(stroke[1]) && stroke[0].length === stroke[1].length;

/** Reads ink. The word on the learner's screen is not among what is sent, so it cannot help. */
export async function recognise({ input }: Call): Promise<{ results: string[] }> {
  const { trace } = input.members;
  if (!Array.isArray(trace) || trace.length > MOST_STROKES || !trace.every(isStroke)) {
    throw new Refusal(400, '笔迹无效');
  }
  return {
    results: await recognize(trace, input.text('language'), input.number('height', Number.POSITIVE_INFINITY)),
  };
}
