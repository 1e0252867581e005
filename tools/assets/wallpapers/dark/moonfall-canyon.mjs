import { HEIGHT, mix, skyline, smooth } from '../brush.mjs';
import { grass, wood } from '../plants.mjs';
import { clouds, moon, stars } from '../sky.mjs';
import { stream, waterfall } from '../water.mjs';

export default function moonfallCanyon(brush) {
  const { ctx } = brush;
  brush.wash([
    [0, '#0b1418'],
    [0.35, '#152830'],
    [0.6, '#2c4852'],
    [1, '#0e1a1f'],
  ]);
  stars(ctx, { seed: 51, count: 360, until: 700 });
  moon(brush, { x: 690, y: 290, radius: 36, glow: '#a1bac4' });
  clouds(brush, { seed: 56, color: '#8fabb6', alpha: 0.2, from: 100, to: 800 });

  const rim = skyline({ seed: 62, y: 820, height: 110, width: 240, octaves: 6 });
  const back = (x) => rim(x) + 40 * Math.exp(-(((x - 470) / 40) ** 2));
  const rock = {
    light: '#5f808c',
    shadow: '#14242a',
    haze: '#37545e',
    grain: [58, 210],
    depth: 560,
    contrast: 0.9,
  };
  wood(ctx, { seed: 5, top: back, count: 90, height: [16, 60], color: '#1c3037', slim: 0.2 });
  brush.range({ ...rock, top: back, color: '#2c4650', seed: 3 });
  waterfall(brush, {
    seed: 6,
    x: 470,
    top: back(470) - 4,
    foot: 1230,
    width: 30,
    color: '#cfe0e6',
    spray: '#8fabb6',
    alpha: 0.7,
  });

  // Each pair of walls leaves less of the gorge open and stands darker before it.
  for (const [step, end] of [300, 150].entries()) {
    const color = mix('#213840', '#111f24', step);
    for (const side of [-1, 1]) {
      const form = skyline({
        seed: 70 + step * 5 + side,
        y: 700 - step * 90,
        height: 150,
        width: 190,
        octaves: 6,
      });
      const inward = (x) => (side < 0 ? x : 940 - x) - end;
      const top = (x) => form(x) + Math.max(0, inward(x) + 130) * 0.7 + smooth(0, 150, inward(x)) * 900;
      wood(ctx, {
        seed: 8 + step,
        top: (x) => Math.min(1480, top(x)),
        count: 70,
        height: [30, 100],
        color: mix(color, '#0a1215', 0.4),
        slim: 0.19,
      });
      brush.range({
        ...rock,
        top,
        color,
        light: mix('#4c6a75', '#2b4650', step),
        haze: mix('#2b454e', '#14242a', step),
        depth: 1000,
        seed: 20 + step + side,
      });
    }
    brush.mist(1240 + step * 70, 80, '#7c99a5', 0.35 - step * 0.15, 4 + step);
  }
  const bank = skyline({ seed: 90, y: 1290, height: 40, width: 300, octaves: 3 });
  brush.range({ top: bank, depth: 460, color: '#182a30', haze: '#101c20' });
  stream(brush, {
    seed: 4.4,
    from: 1262,
    to: HEIGHT,
    middle: 480,
    half: 110,
    swing: 150,
    turns: 2,
    deep: '#16282f',
    light: '#8aa6b1',
    stone: '#0d171a',
  });
  grass(ctx, {
    seed: 3,
    from: 1600,
    to: HEIGHT + 80,
    count: 1300,
    height: [20, 120],
    colors: ['#1b2f35', '#101c20', '#0a1316'],
  });
}
