/*
 * Paints a moonlit pine forest from back to front: sky, stars, moon and clouds, then six wooded
 * ridges, then a dark wash over the lower part. Later layers cover earlier ones, so the order of
 * calls is what creates the depth.
 */
import { HEIGHT, mix, skyline } from '../brush.mjs';
import { wood } from '../plants.mjs';
import { clouds, moon, stars } from '../sky.mjs';

export default function pineMoon(brush) {
  const { ctx } = brush;
  brush.wash([
    [0, '#0e1710'],
    [0.4, '#1e3023'],
    [0.62, '#34493a'],
    [1, '#131f16'],
  ]);
  stars(ctx, { seed: 8, count: 260, until: 620 });
  moon(brush, { x: 705, y: 262, radius: 44, bright: 0.5, color: '#5d7060', glow: '#a9c4a4', light: 0.3 });
  clouds(brush, { seed: 16, color: '#9fb79f', alpha: 0.25, from: 200, to: 980 });
  for (let row = 0; row < 6; row++) {
    const near = row / 5;
    // With near going from 0 to 1, the ridges descend from y 850 to 1550. The exponent above 1
    // keeps far rows closer together: the first step is about 110, the last about 158.
    const y = 850 + near ** 1.15 * 700;
    const ground = skyline({
      seed: 40 + row,
      y,
      height: 110,
      width: 460,
      octaves: 4,
      lean: (row % 2 ? -1 : 1) * 0.09,
    });
    const color = mix('#35493b', '#0b130d', near ** 0.7);
    brush.softly(1 - near, 1, (layer) =>
      wood(layer.ctx, {
        seed: row + 2,
        top: ground,
        count: 120 - row * 17,
        height: [30 + near * 150, 90 + near * 420],
        color,
        slim: 0.17,
      }),
    );
    brush.range({ top: ground, depth: 620, color, haze: mix(color, '#4a6350', 0.25) });
    // The front row gets no mist, since no further ridge stands before it.
    if (row < 5) brush.mist(y + 60, 100, '#6d8872', 0.5 - near * 0.28, row + 9);
  }
  brush.wash(
    [
      [0, '#0b130d', 0],
      [1, '#0b130d', 0.6],
    ],
    1300,
    HEIGHT,
  );
}
