/*
 * Paints a mountain waterfall that feeds a stream. Pale rendered terrain and mist form the
 * distance, a rocky rim with a notch carries the fall, and a wooded bank, the stream and
 * foreground plants follow. The fall, the bank and the stream meet around y 1270, so their numbers
 * have to be changed together.
 */
import { HEIGHT, skyline, smooth } from '../brush.mjs';
import { flowers, grass, wood } from '../plants.mjs';
import { clouds } from '../sky.mjs';
import { land, view } from '../terrain.mjs';
import { stream, waterfall } from '../water.mjs';

export default function alpineCascade(brush) {
  const { ctx } = brush;
  brush.wash([
    [0, '#d8e8e9'],
    [0.3, '#ecf4f1'],
    [0.5, '#fcf7ea'],
    [1, '#e1ece6'],
  ]);
  brush.glow(640, 560, 600, '#fff3d4', 0.9);
  clouds(brush, { seed: 54, color: '#ffffff', alpha: 0.8 });
  view(brush, land({ seed: 26, height: 200, scale: 300, form: (_x, y) => 0.2 + 0.9 * smooth(0.2, 0.7, y) }), {
    horizon: 960,
    altitude: 12,
    near: 150,
    focal: 1250,
    sun: [0.6, 0.3, 0.5],
    ground: ['#a4bfc2', '#dbe5df', '#a9c5b8', '#dcebd8'],
    // Cover is full on ground up to height 30 and gone by 80, and it also thins out as the slope
    // steepens from 0.6 to 1.6.
    cover: (height, steep) => smooth(80, 30, height) * smooth(1.6, 0.6, steep),
    haze: '#f1f5ee',
    // Haze grows with distance and gains up to 0.35 more towards height 0, so the low ground fades
    // first.
    veil: (far, height) => 0.25 + far * 0.5 + smooth(60, 0, height) * 0.35,
  });
  brush.mist(960, 90, '#f8f8ee', 0.8, 4);

  const rim = skyline({ seed: 66, y: 960, height: 120, width: 260, octaves: 6 });
  // Since y grows downwards, adding the bell curve cuts a notch 46 deep at x 560 for the water.
  // The last term lifts the rim on both sides, by 20 at a distance of 200, so the notch stays the
  // low point of the added shape.
  const top = (x) => rim(x) + 46 * Math.exp(-(((x - 560) / 46) ** 2)) - Math.abs(x - 560) * 0.1;
  wood(ctx, { seed: 3, top, count: 100, height: [20, 74], color: '#8faea4', slim: 0.2 });
  brush.range({
    top,
    depth: 470,
    color: '#b9cfcb',
    light: '#dde9e1',
    shadow: '#9bb7b6',
    haze: '#edf3eb',
    grain: [60, 200],
    contrast: 0.9,
    seed: 70,
  });
  // Starts 4 above the notch and is drawn after the rock, so the water visibly pours over the rim.
  waterfall(brush, { seed: 4, x: 560, top: top(560) - 4, foot: 1262, width: 30, color: '#ffffff' });
  const bank = skyline({ seed: 77, y: 1280, height: 60, width: 330, octaves: 3 });
  brush.softly(0.5, 0.95, (layer) =>
    wood(layer.ctx, {
      seed: 13,
      top: bank,
      count: 34,
      height: [60, 190],
      color: '#7fa29a',
      slim: 0.2,
      to: 420,
    }),
  );
  // Together with the group before, which stops at x 420, this leaves the middle open, so no trees
  // stand in front of the fall at 560.
  brush.softly(0.5, 0.95, (layer) =>
    wood(layer.ctx, {
      seed: 15,
      top: bank,
      count: 22,
      height: [60, 210],
      color: '#7fa29a',
      slim: 0.2,
      from: 740,
    }),
  );
  brush.range({ top: bank, depth: 500, color: '#c4d8c6', haze: '#b9d0bd' });
  stream(brush, {
    seed: 5,
    from: 1268,
    to: HEIGHT,
    middle: 500,
    half: 110,
    swing: 190,
    turns: 2,
    deep: '#a4cacd',
    light: '#f6fbf8',
    stone: '#a9bfbb',
  });
  // Mist laid over both covers the join between the foot of the fall at 1262 and the start of the
  // stream at 1268.
  brush.mist(1270, 60, '#fbfcf6', 0.9, 7);
  const blades = ['#d0e0c9', '#aac7ac', '#86aa97', '#6f9690'];
  grass(ctx, { seed: 9, from: 1590, to: HEIGHT + 90, count: 1700, height: [20, 110], colors: blades });
  flowers(ctx, { seed: 10, from: 1520, to: HEIGHT, count: 50, colors: ['#ffffff', '#f5e7c6'], stem: blades });
}
