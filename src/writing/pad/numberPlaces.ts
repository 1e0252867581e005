import { type GuidePoint, type GuideStroke, guideStrokePolyline } from '../guides/guideStroke';

/** Of the square in which the letter is drawn. */
export const NUMBER_SIZE = 0.045;
const STEP = 0.01;

/** Above the pen and to its left, within the square. */
const besidePen = ([x, y]: GuidePoint): GuidePoint => [Math.max(0.02, x - 0.03), Math.max(0.06, y - 0.02)];

const covers = ([x, y]: GuidePoint, [otherX, otherY]: GuidePoint) =>
  Math.abs(x - otherX) < NUMBER_SIZE && Math.abs(y - otherY) < NUMBER_SIZE;

/** The way of the pen in short steps. */
function alongStroke(stroke: GuideStroke): GuidePoint[] {
  const corners = guideStrokePolyline(stroke);
  return corners.flatMap(([x, y], i) => {
    const [toX, toY] = corners[i + 1] ?? [x, y];
    const steps = Math.max(1, Math.ceil(Math.hypot(toX - x, toY - y) / STEP));
    return Array.from(
      { length: steps },
      (_, step): GuidePoint => [x + ((toX - x) * step) / steps, y + ((toY - y) * step) / steps],
    );
  });
}

/** Where each stroke has its number: at its start, or so far along it that no earlier number is covered. */
export function numberPlaces(strokes: readonly GuideStroke[]): (GuidePoint | undefined)[] {
  const taken: GuidePoint[] = [];
  return strokes.map((stroke) => {
    const places = alongStroke(stroke).map(besidePen);
    const place = places.find((one) => !taken.some((other) => covers(one, other))) ?? places[0];
    if (place) taken.push(place);
    return place;
  });
}
