/*
 * Paints an autumn valley with golden trees on both sides of a stream. Hazy ranges come first,
 * then two rows of trees, the nearer one taller and sharper, then stream, grass and loose leaves.
 * The tree positions leave a gap in the middle, and the stream, centred on 470, runs through it.
 */
import { HEIGHT, skyline, WIDTH } from '../brush.mjs';
import { random } from '../noise.mjs';
import { grass, tree } from '../plants.mjs';
import { clouds } from '../sky.mjs';
import { stream } from '../water.mjs';

/**
 * Ordered from dark to light; the trees get the whole list, the loose leaves just the first three.
 */
const GOLD = ['#cdb06a', '#dcc383', '#ebd8a3', '#f7ebc9'];

export default function ginkgoValley(brush) {
  const { ctx } = brush;
  brush.wash([
    [0, '#ece9dd'],
    [0.34, '#f7f3e6'],
    [0.54, '#fff7e2'],
    [1, '#efe6ca'],
  ]);
  brush.glow(520, 760, 620, '#ffedbf', 0.85);
  clouds(brush, { seed: 63, color: '#fffefa', alpha: 0.8 });
  const range = (seed, y, height, color) =>
    brush.range({
      top: skyline({ seed, y, height, width: 430, octaves: 5 }),
      color,
      haze: '#fdf5e1',
      depth: 320,
    });
  range(81, 800, 200, '#e4dfcd');
  brush.mist(910, 80, '#fdf8ea', 0.8, 3);
  range(84, 910, 130, '#ddd3b4');
  brush.mist(1010, 80, '#fef8e8', 0.85, 4);

  // Listed from far to near, because the loop paints in this order and the second row's ground has
  // to cover the lower part of the first.
  const rows = [
    {
      y: 1060,
      lean: 0.14,
      places: [
        [40, 130],
        [130, 160],
        [230, 130],
        [320, 100],
        [640, 110],
        [730, 140],
        [830, 160],
        [920, 130],
      ],
      blur: 1.4,
    },
    {
      y: 1190,
      lean: -0.06,
      places: [
        [10, 290],
        [150, 250],
        [800, 290],
        [930, 320],
      ],
      blur: 0.6,
    },
  ];
  for (const { y, lean, places, blur } of rows) {
    // The row's y doubles as seed, so moving a row also changes the shape of its ground.
    const ground = skyline({ seed: y, y, height: 40, width: 360, octaves: 3, lean });
    brush.softly(blur, 0.88, (layer) => {
      for (const [x, height] of places) {
        // Feet are set 8 below the ground line and disappear once the ground is drawn after the
        // trees.
        tree(layer.ctx, {
          seed: x + 5,
          x,
          y: ground(x) + 8,
          height,
          trunk: '#a59674',
          colors: GOLD,
          size: 2.9,
          count: 95,
          spread: 0.14,
        });
      }
    });
    brush.range({ top: ground, depth: 520, color: '#eadfb8', haze: '#e6d8a8' });
    brush.mist(y + 40, 50, '#fdf7e4', 0.65, y);
  }
  stream(brush, {
    seed: 3,
    from: 1165,
    to: HEIGHT,
    middle: 470,
    half: 92,
    swing: 210,
    deep: '#c6d2c6',
    light: '#fbf9ec',
    stone: '#cfc4a4',
  });
  grass(ctx, {
    seed: 5,
    from: 1590,
    to: HEIGHT + 80,
    count: 1500,
    height: [16, 80],
    colors: ['#e6d9a8', '#d2c084', '#b9a566'],
  });
  fallenLeaves(ctx);
}

function fallenLeaves(ctx) {
  const next = random(8);
  for (let at = 0; at < 150; at++) {
    // The first 16 leaves are in the air, between y 500 and 1150; the others lie on the ground
    // between 1240 and 1670.
    const y = at < 16 ? 500 + next() * 650 : 1240 + next() * 430;
    // Leaves grow towards the bottom of the picture, where they are nearer. As y is at least 500,
    // the size stays above 2.
    const size = 2 + ((y - 300) / HEIGHT) * 5;
    ctx.save();
    // Moving the origin to the leaf lets it turn about its own middle; save and restore stop these
    // moves from adding up.
    ctx.translate(next() * WIDTH, y);
    ctx.rotate(next() * 6);
    ctx.fillStyle = GOLD[Math.floor(next() * 3)];
    ctx.beginPath();
    ctx.moveTo(0, size);
    // The arc sweeps over the top from left to right. Together with the starting point below, the
    // fill closes into a fan.
    ctx.arc(0, 0, size, Math.PI * 1.12, Math.PI * 1.88);
    ctx.fill();
    ctx.restore();
  }
}
