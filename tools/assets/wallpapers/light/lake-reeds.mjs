/*
 * Paints a still lake framed by reeds. Sky, ranges and a wooded shore are finished first, then
 * mirrored at y 1000 and tinted by a wash, so the water shows what was painted above it. Birds and
 * reeds follow.
 */
import { HEIGHT, skyline, WIDTH } from '../brush.mjs';
import { random } from '../noise.mjs';
import { blade, reed, wood } from '../plants.mjs';
import { birds, clouds } from '../sky.mjs';

export default function lakeReeds(brush) {
  const { ctx } = brush;
  brush.wash([
    [0, '#dbe7ec'],
    [0.32, '#edf3f3'],
    [0.55, '#fbf6ec'],
    [1, '#e4edef'],
  ]);
  brush.glow(300, 840, 560, '#fff1d8', 0.85);
  clouds(brush, { seed: 23, color: '#ffffff', alpha: 0.85, scale: [480, 130] });
  const range = (seed, y, height, color) =>
    brush.range({
      top: skyline({ seed, y, height, width: 520, octaves: 5 }),
      color,
      haze: '#f2f3ee',
      depth: 260,
    });
  range(41, 850, 170, '#d2dfe4');
  range(46, 910, 110, '#bccfd7');
  const shore = skyline({ seed: 48, y: 985, height: 24, width: 300 });
  brush.softly(0.6, 0.8, (layer) =>
    wood(layer.ctx, { seed: 4, top: shore, count: 150, height: [10, 40], color: '#9db6c0', slim: 0.3 }),
  );
  brush.mist(985, 40, '#f8f6ee', 0.8, 6);
  // Has to come after the scenery it reflects and before the birds and reeds, which would
  // otherwise be caught in the reflection.
  brush.mirror(1000, { ripple: 5, dim: 0.82, blur: 1.2, stretch: 1.3 });
  brush.wash(
    [
      [0, '#e6eff0', 0.1],
      [0.6, '#cfdfe4', 0.5],
      [1, '#b6ccd4', 0.75],
    ],
    1000,
    HEIGHT,
  );
  brush.glitter(300, 1012, 1500, '#fffaf0', { spread: 150, count: 420, alpha: 0.7 });
  birds(
    ctx,
    [
      [610, 420, 17],
      [660, 446, 13],
      [572, 458, 12],
      [706, 410, 10],
    ],
    '#a8bcc4',
  );

  const next = random(17);
  // Counting up moves from far to near, so later reeds stand lower, grow taller and overlap
  // earlier ones.
  for (let at = 0; at < 150; at++) {
    const near = at / 150;
    const side = next() < 0.62;
    // About 62% of the reeds go to the left. The exponents crowd them against the picture's edges:
    // x spans -20 to 410 on the left and the last 280 on the right, leaving open water between.
    const x = side ? next() ** 1.7 * 430 - 20 : WIDTH + 20 - next() ** 1.9 * 300;
    const tall = (170 + near * 330) * (0.7 + next() * 0.5);
    // Splits near into three colour bands. Near stays below 1, so the index is at most 2.
    const color = ['#b6c9cd', '#a0b9c0', '#8eaab2'][Math.floor(near * 2.99)];
    // The reed draws from the same random sequence as this loop, so changing what it draws shifts
    // the reeds after it.
    reed(ctx, {
      next,
      x,
      y: 1500 + near * 210,
      height: tall,
      color,
      plume: ['#d9cfbd', '#e6dccb', '#c9c2b2'],
    });
    blade(ctx, x + 14, 1510 + near * 210, tall * 0.7, (next() - 0.3) * 120, 5, color);
  }
}
