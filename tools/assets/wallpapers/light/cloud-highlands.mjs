/*
 * Paints highlands rising out of a sea of cloud. Rendered terrain is dissolved in its valleys by
 * haze, a band of white vapour is laid over its lower part, and a wooded, grassy slope closes the
 * foreground. Birds are added at the end.
 */
import { HEIGHT, skyline, smooth } from '../brush.mjs';
import { grass, wood } from '../plants.mjs';
import { birds, clouds } from '../sky.mjs';
import { land, view } from '../terrain.mjs';

export default function cloudHighlands(brush) {
  const { ctx } = brush;
  brush.wash([
    [0, '#dde8e2'],
    [0.32, '#eff4ec'],
    [0.5, '#fbf7e9'],
    [1, '#f1f4ec'],
  ]);
  brush.glow(300, 640, 560, '#fff4d8', 0.85);
  clouds(brush, { seed: 72, color: '#ffffff', alpha: 0.8 });
  view(brush, land({ seed: 31, height: 190, scale: 240, form: () => 0.9 }), {
    horizon: 760,
    altitude: 120,
    near: 110,
    focal: 1150,
    sun: [-0.55, 0.35, 0.5],
    ground: ['#8fa68c', '#d3dfc4', '#86a084', '#d9e4c6'],
    cover: (_height, steep) => smooth(1.6, 0.6, steep),
    haze: '#f8f8ef',
    // The last term alone adds 1 below height 55 and nothing above 110, so valleys drown in haze
    // while the peaks stay clear.
    veil: (far, height) => 0.12 + far * 0.55 + smooth(110, 55, height),
  });
  brush.vapour({
    seed: 9,
    color: '#ffffff',
    alpha: 0.95,
    scale: [330, 90],
    // The two height terms form a band: vapour builds up between y 880 and 1080 and dissolves
    // between 1330 and 1560, where the near slope takes over.
    cover: (_x, y, cloud) => smooth(-0.25, 0.35, cloud) * smooth(880, 1080, y) * smooth(1560, 1330, y),
  });
  const near = skyline({ seed: 92, y: 1440, height: 150, width: 360, octaves: 4, lean: 0.2 });
  wood(ctx, { seed: 6, top: near, count: 46, height: [40, 130], color: '#839c7d', slim: 0.2 });
  brush.range({
    top: near,
    depth: 420,
    color: '#a9bfa0',
    light: '#c9d8bb',
    shadow: '#93ab8b',
    haze: '#9cb494',
    contrast: 0.4,
  });
  // Offset from the slope's base y, so the grass follows the same outline as the trees and the
  // ground.
  const rise = (x) => near(x) - 1440;
  grass(ctx, {
    seed: 7,
    from: 1460,
    to: HEIGHT + 160,
    count: 4200,
    height: [14, 80],
    colors: ['#c6d6b8', '#a3ba99', '#839c7d'],
    rise,
  });
  birds(
    ctx,
    [
      [640, 520, 18],
      [700, 494, 13],
      [596, 560, 12],
    ],
    '#aebdac',
  );
}
