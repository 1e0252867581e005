/*
 * Paints falling water, and ribbons that wind towards the viewer as a path or a stream. For the
 * ribbons, one function gives the middle and half width at any height; the outline, the glints and
 * the stones all ask it, so they stay together. Strokes and fills are made inside the brush's
 * `softly` callback, on the context that it hands over.
 */
import { shade } from './brush.mjs';
import { random } from './noise.mjs';

/** A waterfall: strands that start together, part on the rock and end in spray. */
export function waterfall(brush, { seed, x, top, foot, width, color, spray = color, alpha = 0.8 }) {
  const next = random(seed);
  brush.softly(0.7, 1, ({ ctx }) => {
    ctx.lineCap = 'round';
    for (let strand = 0; strand < width * 5; strand++) {
      // Two draws added together give -1 to 1 with most strands near the middle, so the fall thins
      // out at its sides.
      const side = next() + next() - 1;
      const start = top + next() ** 3 * (foot - top) * 0.75;
      const end = start + (foot - start) * (0.35 + next() * 0.65);
      // Strands spread on the way down: the outermost lies 0.42 of `width` from the middle at the
      // top and 0.82 at the foot.
      const open = (y) =>
        x + side * width * (0.42 + ((y - top) / (foot - top)) * 0.4) + Math.sin(y / 70 + seed) * 2;
      ctx.strokeStyle = shade(color, alpha * (0.08 + next() * 0.34));
      ctx.lineWidth = 0.7 + next() * 2.2;
      ctx.beginPath();
      ctx.moveTo(open(start), start);
      ctx.quadraticCurveTo(open((start + end) / 2) + (next() - 0.5) * 2, (start + end) / 2, open(end), end);
      ctx.stroke();
    }
  });
  brush.glow(x, foot, width * 4, spray, 0.7, 0.42);
  brush.glow(x, foot - width, width * 2.2, spray, 0.4);
}

/**
 * The middle and the half width, at each height, of what winds towards the eye. Seen flat, the far bends lie close
 * together and the near ones open wide.
 */
function winding({ seed, from, to, middle, swing = 150, half = 70, turns = 2.6 }) {
  return (y) => {
    // Heights above `from` count as 0, because a negative number to a fractional power would give
    // NaN.
    const near = Math.max(0, (y - from) / (to - from));
    const bend = Math.sin(near ** 0.55 * turns * Math.PI + seed);
    // The half width grows from 2 at the far end to 72 at the near end with the usual `half`.
    return [middle + bend * swing * (0.12 + near ** 0.9), 2 + half * near ** 1.25];
  };
}

/**
 * Goes down the left edge and back up the right, so the fill closes across the far end. The first
 * `lineTo` on the empty path only sets its start.
 */
function ribbon(ctx, { from, to, deep, light }, course) {
  const fill = ctx.createLinearGradient(0, from, 0, to);
  fill.addColorStop(0, light);
  fill.addColorStop(1, deep);
  ctx.fillStyle = fill;
  ctx.beginPath();
  for (let y = from; y <= to; y += 3) ctx.lineTo(course(y)[0] - course(y)[1], y);
  for (let y = to; y >= from; y -= 3) ctx.lineTo(course(y)[0] + course(y)[1], y - 3);
  ctx.fill();
}

export function path(brush, options) {
  brush.softly(1.4, 0.9, ({ ctx }) => ribbon(ctx, options, winding(options)));
}

export function stream(brush, { stone, ...options }) {
  const { seed, from, to, light } = options;
  const next = random(seed);
  const course = winding(options);
  brush.softly(0.9, 0.95, ({ ctx }) => {
    ribbon(ctx, options, course);
    // Glints now show only where the ribbon is already painted, so the ribbon must come first.
    ctx.globalCompositeOperation = 'source-atop';
    for (let at = 0; at < 1300; at++) {
      const near = next();
      const y = from + (to - from) * near;
      const [x, wide] = course(y);
      ctx.fillStyle = shade(light, 0.15 + next() * 0.45);
      ctx.beginPath();
      ctx.ellipse(x + (next() - 0.5) * 2 * wide, y, (3 + wide * 0.2) * next(), 0.5 + near * 1.1, 0, 0, 7);
      ctx.fill();
    }
    // Back to normal painting, since stones sit at 0.85 to 1.05 of the half width and may stick
    // out over the bank.
    ctx.globalCompositeOperation = 'source-over';
    for (let at = 0; at < 22; at++) {
      const y = from + (to - from) * (0.3 + next() * 0.7);
      const [x, wide] = course(y);
      const size = wide * (0.04 + next() * 0.08);
      const beside = (next() < 0.5 ? -1 : 1) * wide * (0.85 + next() * 0.2);
      ctx.fillStyle = stone;
      ctx.beginPath();
      ctx.ellipse(x + beside, y, size * 1.8, size, 0, 0, 7);
      ctx.fill();
      ctx.fillStyle = shade(light, 0.6);
      ctx.beginPath();
      ctx.ellipse(x + beside - size * 0.3, y - size * 0.35, size, size * 0.4, 0, 0, 7);
      ctx.fill();
    }
  });
}
