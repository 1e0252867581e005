import { smooth, WIDTH } from '../brush.mjs';
import { layered, plane } from '../noise.mjs';
import { stars } from '../sky.mjs';
import { dunes, view } from '../terrain.mjs';

/** How near a place is to the middle of the river of stars. */
const river = (x, y) => Math.exp(-(((x - 690 + y * 0.52) / 150) ** 2));

export default function desertStars(brush) {
  const { ctx } = brush;
  brush.wash([
    [0, '#0d121d'],
    [0.36, '#17202f'],
    [0.56, '#2c3a50'],
    [0.62, '#3e4a60'],
    [1, '#141b27'],
  ]);
  const rift = layered(plane(4), 5);
  brush.vapour({
    seed: 7,
    color: '#8fa2c2',
    alpha: 0.5,
    scale: [170, 170],
    cover: (x, y, cloud) =>
      river(x, y) *
      (0.45 + cloud) *
      (1 - smooth(0, 0.3, rift(x / 130, y / 240)) * 0.75) *
      smooth(1040, 640, y),
  });
  stars(ctx, { seed: 41, count: 900, until: 1020, color: '#dfe5f0' });
  stars(ctx, { seed: 44, count: 3600, until: 1000, color: '#cdd8ec', where: (x, y) => river(x, y) * 0.8 });
  view(brush, dunes(14), {
    horizon: 1010,
    altitude: 34,
    near: 26,
    dissolve: 1,
    focal: 900,
    sun: [-0.75, 0.2, 0.34],
    ground: ['#121925', '#5a6b86', '#121925', '#5a6b86'],
    cover: () => 0,
    haze: '#3a475d',
    veil: (far) => far ** 1.2 * 0.8,
  });
  brush.mist(1010, 40, '#5a6a84', 0.3, 3);
  brush.wash(
    [
      [0, '#0d121b', 0],
      [1, '#0d121b', 0.7],
    ],
    1250,
    WIDTH * 1.78,
  );
}
