/*
 * Paints a snowy mountain landscape: rendered peaks behind mist, three rows of snow-covered trees
 * on white ground, and falling snow in front. From row to row the trees become fewer, taller and
 * darker, which gives the depth.
 */
import { HEIGHT, skyline, smooth, WIDTH } from '../brush.mjs';
import { random } from '../noise.mjs';
import { wood } from '../plants.mjs';
import { clouds } from '../sky.mjs';
import { land, view } from '../terrain.mjs';

export default function snowPines(brush) {
  const { ctx } = brush;
  brush.wash([
    [0, '#dbe4ee'],
    [0.35, '#ecf0f5'],
    [0.55, '#f8f4f1'],
    [1, '#e6ebf1'],
  ]);
  clouds(brush, { seed: 33, color: '#ffffff', alpha: 0.8 });
  view(
    brush,
    land({ seed: 12, height: 170, scale: 300, form: (_x, y) => 0.3 + 0.8 * smooth(0.15, 0.75, y) }),
    {
      horizon: 980,
      altitude: 10,
      near: 150,
      focal: 1250,
      sun: [0.6, -0.25, 0.5],
      ground: ['#9fb0c4', '#cfd6df', '#c2d0e0', '#fdfcfa'],
      // Height is ignored; steepness alone decides, with full cover up to 0.8 and none from 1.9,
      // so steep faces stay bare.
      cover: (_height, steep) => smooth(1.9, 0.8, steep),
      haze: '#eff2f5',
      veil: (far, height) => 0.25 + far * 0.45 + smooth(50, 0, height) * 0.5,
    },
  );
  brush.mist(1000, 90, '#f7f8fa', 0.9, 4);
  const rows = [
    { seed: 5, y: 1090, height: [26, 80], color: '#bac7d4', count: 110 },
    { seed: 7, y: 1230, height: [60, 170], color: '#a6b6c6', count: 60 },
    { seed: 9, y: 1430, height: [120, 330], color: '#93a6b9', count: 30 },
  ];
  // The rest pattern gathers height, colour and count, which are handed on to wood unchanged.
  for (const { seed, y, ...trees } of rows) {
    // The middle row leans the opposite way, so the slopes cross instead of running parallel.
    const ground = skyline({ seed, y, height: 70, width: 420, octaves: 3, lean: seed === 7 ? -0.12 : 0.1 });
    wood(ctx, { seed, top: ground, slim: 0.2, snow: '#edf2f7', ...trees });
    // The snowy ground follows its trees to cover their feet, and it also hides the lower part of
    // the row behind.
    brush.range({ top: ground, depth: 500, color: '#f3f5f8', haze: '#dde5ee' });
    brush.mist(y + 60, 60, '#f8f9fb', 0.6, seed);
  }
  snowfall(ctx);
}

function snowfall(ctx) {
  const next = random(2);
  for (let at = 0; at < 260; at++) {
    ctx.fillStyle = `rgba(255,255,255,${0.4 + next() * 0.5})`;
    ctx.beginPath();
    // The fourth power keeps most flakes tiny: a draw of 0.5 gives a radius of about 1, while the
    // largest approach 4.2.
    ctx.arc(next() * WIDTH, next() * HEIGHT, 0.8 + next() ** 4 * 3.4, 0, 7);
    ctx.fill();
  }
}
