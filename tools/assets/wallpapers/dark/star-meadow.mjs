/*
 * Paints a starry meadow at night, from sky, stars and crescent moon through two distant ranges
 * and a hill with one tree to grass and flowers in front. The hill's skyline function is shared by
 * the tree, the ground and the grass, which keeps the three aligned.
 */
import { HEIGHT, skyline } from '../brush.mjs';
import { flowers, grass, tree } from '../plants.mjs';
import { clouds, stars } from '../sky.mjs';

export default function starMeadow(brush) {
  const { ctx } = brush;
  brush.wash([
    [0, '#10121f'],
    [0.34, '#1b1f34'],
    [0.56, '#3a3f5f'],
    [0.64, '#4a4d6c'],
    [1, '#191c2c'],
  ]);
  stars(ctx, { seed: 31, count: 1100, until: 1050, color: '#e3e4f2' });
  crescent(brush, 705, 270, 44);
  clouds(brush, { seed: 36, color: '#8b92b4', alpha: 0.2, from: 420, to: 1060 });
  const range = (seed, y, height, color) =>
    brush.range({
      top: skyline({ seed, y, height, width: 500, octaves: 5 }),
      color,
      haze: '#4b5070',
      depth: 260,
    });
  range(61, 985, 150, '#363b58');
  range(66, 1050, 100, '#2b2f49');
  brush.mist(1100, 70, '#6a7196', 0.35, 4);
  const hill = skyline({ seed: 68, y: 1165, height: 70, width: 520, octaves: 2, lean: -0.1 });
  // The tree is rooted 8 below the hill line and drawn before the hill, so the ground painted next
  // covers the foot of its trunk.
  tree(ctx, {
    seed: 12,
    x: 250,
    y: hill(250) + 8,
    height: 300,
    trunk: '#171a29',
    colors: ['#1a1d2e', '#212539', '#2b3049'],
    size: 3,
    count: 90,
  });
  brush.range({ top: hill, depth: 560, color: '#20243a', haze: '#181b2b' });
  const blades = ['#343a57', '#262b43', '#1a1e30', '#121522'];
  grass(ctx, {
    seed: 71,
    from: 1170,
    to: HEIGHT + 70,
    count: 7000,
    height: [12, 120],
    colors: blades,
    // The number subtracted must match both the hill's base y and the grass's starting y, or the
    // blades drift off the slope.
    rise: (x) => hill(x) - 1165,
  });
  flowers(ctx, {
    seed: 72,
    from: 1260,
    to: HEIGHT,
    count: 120,
    colors: ['#b8bdd8', '#d8d3e6', '#8b92b4'],
    stem: blades,
    alpha: 0.45,
  });
}

/**
 * Draws a full disc and then erases most of it with a slightly smaller one, shifted about 18 left
 * and 9 up, leaving a sliver on the lower right. The erasing happens on the layer, as on the main
 * canvas it would cut through the sky as well. With destination-out only the opacity of the second
 * disc counts, not its black.
 */
function crescent(brush, x, y, radius) {
  brush.glow(x, y, radius * 8, '#b8bdd8', 0.32);
  brush.softly(0.5, 1, (layer) => {
    layer.disc(x, y, radius, '#f3f0e2', 1, 0.04);
    layer.ctx.globalCompositeOperation = 'destination-out';
    layer.disc(x - radius * 0.42, y - radius * 0.2, radius * 0.98, '#000000', 1, 0.04);
  });
}
