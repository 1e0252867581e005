/** A point on the way of a brush, and how far the brush reaches around it. */
export type BrushPoint = [x: number, y: number, radius: number];

const point = (x: number, y: number) => `${x.toFixed(2)} ${y.toFixed(2)}`;

/** Part of a circle, clockwise on the screen, from where the path stands. */
function arc([x, y, radius]: BrushPoint, from: number, to: number): string {
  const turn = (((to - from) % (2 * Math.PI)) + 2 * Math.PI) % (2 * Math.PI);
  const end = point(x + radius * Math.cos(to), y + radius * Math.sin(to));
  return `A${radius.toFixed(2)} ${radius.toFixed(2)} 0 ${turn > Math.PI ? 1 : 0} 1 ${end}`;
}

function circle([x, y, radius]: BrushPoint): string {
  const half = `A${radius.toFixed(2)} ${radius.toFixed(2)} 0 0 1`;
  return `M${point(x + radius, y)}${half} ${point(x - radius, y)}${half} ${point(x + radius, y)}Z`;
}

/** What a brush covers on its way between two points: both circles and all between their outer tangents. */
export function brushBody(from: BrushPoint, to: BrushPoint): string {
  const [x0, y0, r0] = from;
  const [x1, y1, r1] = to;
  const distance = Math.hypot(x1 - x0, y1 - y0);
  if (distance <= Math.abs(r0 - r1) + 1e-5) return circle(r0 >= r1 ? from : to);
  const heading = Math.atan2(y1 - y0, x1 - x0);
  const side = Math.acos((r0 - r1) / distance);
  const [left, right] = [heading - side, heading + side];
  const at = ([x, y, r]: BrushPoint, angle: number) =>
    point(x + r * Math.cos(angle), y + r * Math.sin(angle));
  return `M${at(from, left)}L${at(to, left)}${arc(to, left, right)}L${at(from, right)}${arc(from, right, left)}Z`;
}
