/*
 * Paints what belongs in the sky: clouds, stars, a moon and distant birds. Clouds and the moon's
 * light go through the brush's own effects, while stars, the moon's dark patches and birds are
 * drawn directly on the context. Stars and clouds take a seed, whereas the moon's patches use a
 * fixed one and birds stand where the caller puts them.
 */
import { shade, smooth, WIDTH } from './brush.mjs';
import { layered, plane, random } from './noise.mjs';

/** Thin clouds that fade out towards two heights. */
export function clouds(
  brush,
  { seed, color, alpha = 0.6, from = 60, to = 760, scale = [600, 100], cover = 0.1 },
) {
  brush.vapour({
    seed,
    color,
    alpha,
    scale,
    cover: (_x, y, cloud) =>
      smooth(0, 0.55, cloud + cover) * smooth(from - 120, from + 120, y) * smooth(to, to - 260, y),
  });
}

export function stars(ctx, { seed, count, until = 900, color = '#dfe6e6', where = () => 1 }) {
  const next = random(seed);
  for (let at = 0; at < count; at++) {
    const x = next() * WIDTH;
    const y = next() ** 1.15 * until;
    // The high power keeps nearly all stars small: a draw of 0.5 adds only about 0.01 to 0.45.
    const size = 0.45 + next() ** 7 * 1.7;
    // `where` is the chance that a star stays. A dropped star skips the draw for its brightness,
    // so changing `where` also moves the stars after it.
    if (next() > where(x, y)) continue;
    ctx.fillStyle = shade(color, (0.2 + next() * 0.7) * smooth(until, until * 0.6, y));
    ctx.beginPath();
    ctx.arc(x, y, size, 0, 7);
    ctx.fill();
  }
}

export function moon(
  brush,
  { x, y, radius, color = '#dde2d3', glow = '#b9d2c4', reach = 10, light = 0.42, bright = 0.72 },
) {
  const { ctx } = brush;
  brush.glow(x, y, radius * reach, glow, light);
  brush.glow(x, y, radius * 2.6, color, 0.25);
  brush.disc(x, y, radius, color, bright, 0.05);
  const seas = layered(plane(5), 3);
  for (let at = 0; at < 700; at++) {
    // Steps of 2.4 radians with a square root for the distance cover the disc evenly, without rows
    // or spokes.
    const angle = at * 2.4;
    const far = Math.sqrt(at / 700) * radius * 0.92;
    const [dx, dy] = [Math.cos(angle) * far, Math.sin(angle) * far];
    const dark = smooth(0.02, 0.45, seas((dx / radius) * 1.3 + 3, (dy / radius) * 1.3));
    ctx.fillStyle = shade(glow, dark * 0.16);
    ctx.beginPath();
    ctx.arc(x + dx, y + dy, radius * 0.09, 0, 7);
    ctx.fill();
  }
}

/** Birds far away. */
export function birds(ctx, places, color) {
  ctx.strokeStyle = color;
  ctx.lineWidth = 1.5;
  ctx.lineCap = 'round';
  for (const [x, y, span] of places) {
    ctx.beginPath();
    ctx.moveTo(x - span, y - span * 0.32);
    ctx.quadraticCurveTo(x - span * 0.45, y - span * 0.5, x, y);
    ctx.quadraticCurveTo(x + span * 0.45, y - span * 0.55, x + span, y - span * 0.2);
    ctx.stroke();
  }
}
