/*
 * Paints a misty summer meadow at sunrise. Three lines of hills, each followed by mist, lead from
 * the pale distance to a nearer rise with a few trees, and dense grass with flowers fills the
 * front. The sun's disc and the first glow share one centre, so they must be moved together.
 */
import { HEIGHT, skyline } from '../brush.mjs';
import { flowers, grass, tree, wood } from '../plants.mjs';
import { clouds } from '../sky.mjs';

/**
 * Crown colours from dark to light, greyish so that the trees stay within the haze.
 */
const CROWN = ['#93aba0', '#a5b9ad', '#bccbbd', '#d3dccc'];

export default function meadowMorning(brush) {
  const { ctx } = brush;
  brush.wash([
    [0, '#e3ebe8'],
    [0.3, '#f0f3ee'],
    [0.48, '#faf5e8'],
    [0.6, '#f3f2e6'],
    [1, '#dfe8df'],
  ]);
  brush.glow(640, 690, 620, '#fff3d2', 0.95);
  brush.disc(640, 690, 46, '#fffdf4', 0.95, 0.35);
  clouds(brush, { seed: 4, color: '#ffffff', alpha: 0.75 });

  const far = skyline({ seed: 3, y: 800, height: 150, width: 520, octaves: 4 });
  brush.range({ top: far, color: '#d3ddd8', haze: '#f4f3e9', contrast: 0.3 });
  brush.mist(900, 90, '#fbf8ee', 0.8, 2);

  const hills = skyline({ seed: 5, y: 900, height: 110, width: 480, octaves: 3 });
  // Woods are painted before the hills that carry them, at reduced opacity, so they appear as a
  // faint fringe along the crest.
  brush.softly(0.8, 0.6, (layer) =>
    wood(layer.ctx, { seed: 8, top: hills, count: 130, height: [16, 54], color: '#a9bdb5', slim: 0.24 }),
  );
  brush.range({ top: hills, depth: 260, color: '#bfcfc7', haze: '#f3f3e8' });
  brush.mist(1010, 110, '#fcf9ef', 0.9, 6);

  const near = skyline({ seed: 9, y: 1075, height: 90, width: 560, octaves: 3, lean: -0.05 });
  // The three trees share a layer and take their height from the near skyline. Their feet, 6 below
  // it, vanish under the ground drawn next.
  brush.softly(1, 0.8, (layer) => {
    for (const [x, height] of [
      [170, 210],
      [280, 130],
      [800, 170],
    ]) {
      tree(layer.ctx, {
        seed: x,
        x,
        y: near(x) + 6,
        height,
        trunk: '#8fa59c',
        colors: CROWN,
        size: 2.6,
        count: 60,
      });
    }
  });
  brush.range({ top: near, color: '#b3c6b6', haze: '#dfe7d6' });
  brush.mist(1190, 90, '#f8f8ec', 0.75, 9);

  const blades = ['#d9e3d1', '#c0d1b8', '#a3baa4', '#8aa395'];
  // No rise is given here, unlike a meadow tied to a skyline; the grass starts at 1210, below the
  // line of the near hill's base at 1075.
  grass(ctx, {
    seed: 11,
    from: 1210,
    to: HEIGHT + 60,
    count: 9000,
    height: [12, 120],
    colors: blades,
    wind: 0.2,
  });
  flowers(ctx, {
    seed: 12,
    from: 1290,
    to: HEIGHT,
    count: 150,
    colors: ['#fffdf6', '#f7e9c8', '#f3dcd6'],
    stem: blades,
  });
  // Laid over the finished picture, this weak, wide glow lets the warm light reach hills and grass
  // as well.
  brush.glow(640, 760, 900, '#fff6dd', 0.35);
}
