import { HEIGHT, skyline, smooth } from '../brush.mjs';
import { grass, wood } from '../plants.mjs';
import { clouds, moon, stars } from '../sky.mjs';
import { land, view } from '../terrain.mjs';

export default function moonLake(brush) {
  const { ctx } = brush;
  brush.wash([
    [0, '#0d1716'],
    [0.3, '#15272a'],
    [0.55, '#2b4541'],
    [1, '#10201f'],
  ]);
  stars(ctx, { seed: 3, count: 420, until: 760 });
  moon(brush, { x: 652, y: 392, radius: 42 });
  clouds(brush, { seed: 6, color: '#9db9ae', alpha: 0.22, from: 60, to: 860 });
  view(
    brush,
    land({ seed: 57, height: 150, scale: 290, form: (_x, y) => 0.25 + 0.8 * smooth(0.2, 0.8, y) }),
    {
      horizon: 985,
      altitude: 8,
      near: 150,
      focal: 1250,
      sun: [0.55, 0.35, 0.5],
      ground: ['#152928', '#5d8078', '#1d3533', '#a5c1b6'],
      cover: (height, steep) => smooth(70, 120, height) * smooth(1.5, 0.7, steep),
      haze: '#35524e',
      veil: (far, height) => far ** 1.6 * 0.55 + smooth(30, 0, height) * 0.45,
    },
  );
  brush.mist(965, 60, '#4d6e66', 0.7, 3);
  const shore = skyline({ seed: 12, y: 990, height: 22, width: 300 });
  wood(ctx, { seed: 4, top: shore, count: 190, height: [14, 56], color: '#122322', slim: 0.2 });
  brush.mirror(1004, { ripple: 5, dim: 0.8, blur: 1.4, stretch: 1.5 });
  brush.wash(
    [
      [0, '#0e1d1c', 0],
      [1, '#0a1514', 0.85],
    ],
    1004,
    HEIGHT,
  );
  brush.glitter(652, 1014, 1540, '#d5e3d6', { spread: 70, alpha: 0.4 });
  grass(ctx, {
    seed: 5,
    from: 1590,
    to: HEIGHT + 90,
    count: 1300,
    height: [40, 170],
    colors: ['#152a28', '#0e1c1b', '#0a1413'],
  });
}
