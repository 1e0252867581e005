/** One drawing step: move, line, or cubic curve with its two control points before its end. */
export interface GuideCommand {
  t: 'm' | 'l' | 'c';
  p: number[];
}

/** One pen stroke of a model letter, in a frame from 0 to 1 with its origin at the top left. */
export interface GuideStroke {
  commands: GuideCommand[];
}

export interface GuideBox {
  x: number;
  y: number;
  w: number;
  h: number;
}

export type GuidePoint = [x: number, y: number];

export const placeStrokes = (strokes: GuideStroke[], { x, y, w, h }: GuideBox): GuideStroke[] =>
  strokes.map(({ commands }) => ({
    commands: commands.map(({ t, p }) => ({ t, p: p.map((at, i) => (i % 2 ? y + at * h : x + at * w)) })),
  }));

type Cubic = [x0: number, y0: number, x1: number, y1: number, x2: number, y2: number, x3: number, y3: number];

function curvePoints([x0, y0, x1, y1, x2, y2, x3, y3]: Cubic, steps: number): GuidePoint[] {
  return Array.from({ length: steps }, (_, i) => {
    const t = (i + 1) / steps;
    const s = 1 - t;
    const [a, b, c, d] = [s * s * s, 3 * s * s * t, 3 * s * t * t, t * t * t];
    return [a * x0 + b * x1 + c * x2 + d * x3, a * y0 + b * y1 + c * y2 + d * y3];
  });
}

const lineTo = ([x, y]: GuidePoint) => ` L ${x} ${y}`;

/** A cubic curve as path text; its start is where the path already stands. @public */
export function sampleCurve(
  x0: number,
  y0: number,
  x1: number,
  y1: number,
  x2: number,
  y2: number,
  x3: number,
  y3: number,
  steps = 12,
): string {
  return curvePoints([x0, y0, x1, y1, x2, y2, x3, y3], steps).map(lineTo).join('');
}

interface Step {
  t: GuideCommand['t'];
  points: GuidePoint[];
}

function walk({ commands }: GuideStroke, scaleX: number, scaleY: number, curveSteps: number): Step[] {
  let [x, y] = [0, 0];
  return commands.map(({ t, p }) => {
    const scaled = p.map((at, i) => at * (i % 2 ? scaleY : scaleX));
    const points =
      t === 'c'
        ? curvePoints([x, y, ...scaled] as Cubic, curveSteps)
        : [[scaled[0], scaled[1]] as GuidePoint];
    [x = 0, y = 0] = scaled.slice(-2);
    return { t, points };
  });
}

/** The stroke as path text. */
export const guideStrokePath = (stroke: GuideStroke, scaleX: number, scaleY: number): string =>
  walk(stroke, scaleX, scaleY, 12).reduce(
    (path, { t, points }) =>
      path +
      (t === 'm' ? `${path && ' '}M ${points[0]?.[0]} ${points[0]?.[1]}` : points.map(lineTo).join('')),
    '',
  );

/** The stroke as one run of points. */
export const guideStrokePolyline = (stroke: GuideStroke, scaleX = 1, scaleY = 1): GuidePoint[] =>
  walk(stroke, scaleX, scaleY, 18).flatMap(({ points }) => points);
