/*
 * Paints a lavender field at dusk: a violet sky with a warm glow low down, two ranges, a lone
 * tree, then thousands of flower spikes and a final darkening towards the bottom. The glow and the
 * flower rows share x 610, so the field leads the eye to the light.
 */
import { HEIGHT, mix, shade, skyline, WIDTH } from '../brush.mjs';
import { random } from '../noise.mjs';
import { blade, tree } from '../plants.mjs';
import { clouds, stars } from '../sky.mjs';

export default function violetDusk(brush) {
  const { ctx } = brush;
  brush.wash([
    [0, '#14131f'],
    [0.3, '#25233a'],
    [0.5, '#4a4262'],
    [0.6, '#6e5a74'],
    [0.66, '#7b6474'],
    [1, '#1f1c2d'],
  ]);
  stars(ctx, { seed: 81, count: 300, until: 640, color: '#e4dff0' });
  brush.glow(610, 1010, 520, '#c99a92', 0.4, 0.5);
  clouds(brush, { seed: 86, color: '#a48aa6', alpha: 0.34, from: 300, to: 1040, scale: [560, 80] });
  const range = (seed, y, height, color) =>
    brush.range({
      top: skyline({ seed, y, height, width: 480, octaves: 5 }),
      color,
      haze: '#6a5a76',
      depth: 240,
    });
  range(91, 980, 130, '#51486a');
  range(95, 1040, 90, '#3f3957');
  brush.mist(1085, 60, '#9a86a4', 0.4, 4);
  const field = skyline({ seed: 98, y: 1120, height: 30, width: 600, octaves: 2 });
  // Drawn before the field, so that the ground hides the foot of the trunk, which sits 6 below the
  // field line.
  tree(ctx, {
    seed: 7,
    x: 765,
    y: field(765) + 6,
    height: 210,
    trunk: '#221f31',
    colors: ['#262338', '#302c45', '#3b3653'],
    size: 2.8,
    count: 80,
  });
  brush.range({ top: field, depth: 620, color: '#2f2b43', haze: '#1c1a29' });
  lavender(ctx);
  brush.mist(1150, 50, '#9a86a4', 0.3, 8);
  brush.wash(
    [
      [0, '#191726', 0],
      [1, '#191726', 0.75],
    ],
    1180,
    HEIGHT,
  );
}

/** Rows of flowers that run towards one point on the horizon. */
function lavender(ctx) {
  const next = random(5);
  const spikes = [];
  for (let at = 0; at < 9000; at++) {
    // The exponent pulls values towards 0, so more spikes land far away, where they are small and
    // need to be dense.
    const near = next() ** 1.7;
    const y = 1135 + near * 580;
    // Picks a whole row from -13 to 12 and strays at most 0.21 from it, which leaves clear gaps
    // between rows.
    const row = Math.floor(next() * 26) - 13 + (next() - 0.5) * 0.42;
    // Row spacing widens from 14 at the back to 164 at the front, so row 2 runs from x 638 at y
    // 1135 to 938 at y 1715. Extended backwards, the rows would meet near y 1081.
    const x = 610 + row * (14 + near * 150);
    if (x > -30 && x < WIDTH + 30) spikes.push([x, y, near]);
  }
  // Spikes were created in random order; sorting by y lets nearer ones overlap those behind.
  spikes.sort((a, b) => a[1] - b[1]);
  for (const [x, y, near] of spikes) {
    const tall = (8 + near * 74) * (0.75 + next() * 0.5);
    const lean = tall * (next() - 0.4) * 0.3;
    blade(ctx, x, y, tall, lean, 0.7 + near * 2, mix('#3a3650', '#1d1b2a', near));
    for (let bloom = 0; bloom < 5; bloom++) {
      // Blooms sit from the tip down to 64% of the height. Squaring share for the sideways shift
      // makes them follow a bend instead of a straight line.
      const share = 1 - bloom * 0.09;
      ctx.fillStyle = shade(['#7e769a', '#9188b0', '#6a6288', '#a497bd'][Math.floor(next() * 4)], 0.5);
      ctx.beginPath();
      ctx.ellipse(x + lean * share ** 2, y - tall * share, 0.7 + near * 3.2, 0.8 + near * 3.4, 0, 0, 7);
      ctx.fill();
    }
  }
}
