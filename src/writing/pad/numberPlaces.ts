import { type GuidePoint, type GuideStroke, guideStrokePolyline } from '../guides/guideStroke';

const USUAL_SIZE = 0.045;
const READABLE = 13;
const STEP = 0.01;

/** How large the numbers are, as a part of the square in which the letter is drawn: on a small pad they need more of it. */
export const numberSize = (side: number): number => Math.max(USUAL_SIZE, side > 0 ? READABLE / side : 0);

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
export function numberPlaces(strokes: readonly GuideStroke[], size: number): (GuidePoint | undefined)[] {
  const taken: GuidePoint[] = [];
  /** Above the pen and to its left, within the square. */
  const besidePen = ([x, y]: GuidePoint): GuidePoint => [
    Math.max(0.02, x - size * 0.65),
    Math.max(size, y - size * 0.45),
  ];
  const covers = ([x, y]: GuidePoint, [otherX, otherY]: GuidePoint) =>
    Math.abs(x - otherX) < size && Math.abs(y - otherY) < size;
  return strokes.map((stroke) => {
    const places = alongStroke(stroke).map(besidePen);
    const place = places.find((one) => !taken.some((other) => covers(one, other))) ?? places[0];
    if (place) taken.push(place);
    return place;
  });
}
