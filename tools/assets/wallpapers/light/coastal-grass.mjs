/*
 * Paints a quiet seashore: clouds, sea with glitter, a distant cape, then beach and dunes with
 * grass and flowers. The sea level positions the water, its glitter and the cape's lower edge.
 * Beach and dune are painted afterwards and overlap the water from below.
 */
import { HEIGHT, skyline, WIDTH } from '../brush.mjs';
import { flowers, grass } from '../plants.mjs';
import { birds, clouds } from '../sky.mjs';

export default function coastalGrass(brush) {
  const { ctx } = brush;
  brush.wash([
    [0, '#d6e6ea'],
    [0.34, '#ebf2ee'],
    [0.53, '#faf7ea'],
    [1, '#f0efe0'],
  ]);
  clouds(brush, {
    seed: 44,
    color: '#ffffff',
    alpha: 0.95,
    scale: [360, 150],
    from: 120,
    to: 860,
    cover: 0.06,
  });
  const sea = 900;
  brush.wash(
    [
      [0, '#cfe0df'],
      [0.35, '#bcd5d5'],
      [1, '#dfe9dc'],
    ],
    sea,
    1200,
  );
  brush.glitter(620, sea + 4, 1150, '#ffffff', { spread: 330, count: 900, alpha: 0.6 });
  const cape = skyline({ seed: 52, y: 830, height: 60, width: 260 });
  brush.softly(0.8, 0.9, (layer) => {
    layer.ctx.beginPath();
    // Cuts the cape off 2 below the sea's upper edge, so that it meets the water in a straight
    // line without a gap.
    layer.ctx.rect(0, 0, WIDTH, sea + 2);
    layer.ctx.clip();
    // The cubic term lets the cape slope into the sea: it adds about 9 at x 185, 74 at 370 and 592
    // at 740. From roughly 370 onwards the outline is under the clip and nothing shows.
    layer.range({ top: (x) => cape(x) + (x / 370) ** 3 * 74, depth: 170, color: '#bfd0c6', haze: '#dbe6dc' });
  });
  birds(
    ctx,
    [
      [250, 500, 20],
      [312, 470, 14],
      [208, 540, 12],
    ],
    '#b4c3bf',
  );

  const beach = skyline({ seed: 55, y: 1130, height: 40, width: 500, octaves: 2, lean: -0.12 });
  brush.range({ top: beach, depth: 560, color: '#f3ecd9', haze: '#e9e3c9' });
  const dune = skyline({ seed: 58, y: 1290, height: 90, width: 420, octaves: 2, lean: 0.16 });
  const blades = ['#e2e2c2', '#c9cea3', '#acb585', '#929d6d'];
  const rise = (x) => dune(x) - 1290;
  // This first grass stands behind the crest. The dune painted next hides its lower parts, leaving
  // tips along the edge.
  grass(ctx, {
    seed: 61,
    from: 1250,
    to: 1330,
    count: 1500,
    height: [20, 70],
    colors: blades.slice(0, 3),
    wind: 0.6,
    rise,
  });
  brush.range({ top: dune, depth: 460, color: '#e9e3c6', haze: '#d3d2a9' });
  // The second, taller grass comes after the dune and grows on its face, using the same rise.
  grass(ctx, {
    seed: 63,
    from: 1300,
    to: HEIGHT + 70,
    count: 5200,
    height: [36, 190],
    colors: blades,
    wind: 0.55,
    width: 3,
    rise,
  });
  flowers(ctx, { seed: 64, from: 1400, to: HEIGHT, count: 50, colors: ['#fffdf4', '#f6ecc4'], stem: blades });
}
