import { HEIGHT, newCanvas, shade, skyline, smooth, WIDTH } from '../brush.mjs';
import { layered, plane } from '../noise.mjs';
import { wood } from '../plants.mjs';
import { stars } from '../sky.mjs';
import { land, view } from '../terrain.mjs';

export default function auroraLake(brush) {
  const { ctx } = brush;
  brush.wash([
    [0, '#0b1518'],
    [0.35, '#12262b'],
    [0.56, '#25444a'],
    [1, '#0f1f22'],
  ]);
  stars(ctx, { seed: 21, count: 520, until: 820 });
  curtain(ctx, { seed: 3, y: 640, height: 470, color: '#5fc4b0', alpha: 0.5 });
  curtain(ctx, { seed: 8, y: 500, height: 380, color: '#7fd0c0', alpha: 0.34 });
  curtain(ctx, { seed: 14, y: 730, height: 340, color: '#6e9fc4', alpha: 0.28 });
  view(
    brush,
    land({ seed: 52, height: 120, scale: 280, form: (_x, y) => 0.25 + 0.8 * smooth(0.2, 0.8, y) }),
    {
      horizon: 985,
      altitude: 8,
      near: 150,
      focal: 1250,
      sun: [-0.4, -0.3, 0.7],
      ground: ['#0f2023', '#37595d', '#2a484c', '#a3c6c6'],
      cover: (height, steep) => smooth(30, 80, height) * smooth(1.5, 0.6, steep),
      haze: '#2b4b50',
      veil: (far, height) => far ** 1.6 * 0.6 + smooth(30, 0, height) * 0.5,
    },
  );
  brush.mist(970, 50, '#3e6367', 0.6, 3);
  const shore = skyline({ seed: 15, y: 992, height: 24, width: 260 });
  wood(ctx, { seed: 9, top: shore, count: 210, height: [14, 60], color: '#0c1a1c', slim: 0.19 });
  brush.mirror(1006, { ripple: 7, dim: 0.85, blur: 2.2, stretch: 1.25 });
  brush.wash(
    [
      [0, '#0d1c1f', 0],
      [1, '#091416', 0.8],
    ],
    1006,
    HEIGHT,
  );
}

/** Light that hangs in folds: each column glows upwards from a wandering foot. */
function curtain(ctx, { seed, y, height, color, alpha }) {
  const fold = layered(plane(seed), 3);
  const rays = layered(plane(seed + 1), 4, 0.65);
  const layer = newCanvas();
  for (let x = 0; x < WIDTH; x++) {
    const foot = y + fold(x / 330, seed) * 230 + Math.sin(x / 210 + seed) * 50;
    const glow =
      alpha *
      smooth(-0.5, 0.5, fold(x / 260, seed + 5)) *
      (0.55 + 0.75 * Math.max(0, rays(x / 24, seed) + 0.35));
    const tall = height * (0.7 + 0.5 * rays(x / 40, seed + 9));
    const light = layer.createLinearGradient(0, foot - tall, 0, foot + 46);
    light.addColorStop(0, shade(color, 0));
    light.addColorStop(0.55, shade(color, glow * 0.35));
    light.addColorStop(0.88, shade(color, glow));
    light.addColorStop(1, shade(color, 0));
    layer.fillStyle = light;
    layer.fillRect(x, foot - tall, 1.5, tall + 46);
  }
  ctx.save();
  ctx.globalCompositeOperation = 'screen';
  ctx.filter = 'blur(5px)';
  ctx.drawImage(layer.canvas, 0, 0);
  ctx.restore();
}
