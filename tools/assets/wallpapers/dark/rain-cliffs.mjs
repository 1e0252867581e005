/*
 * Paints a rainy coast from back to front: sky and vapour, sea, three headlands, a grassy slope,
 * then rain across the whole picture. The headlands share one recipe driven by a small table, and
 * their waterlines are derived from the sea level, so moving the sea moves them too.
 */
import { HEIGHT, shade, skyline, smooth, WIDTH } from '../brush.mjs';
import { random } from '../noise.mjs';
import { grass } from '../plants.mjs';

export default function rainCliffs(brush) {
  const { ctx } = brush;
  brush.wash([
    [0, '#151c24'],
    [0.35, '#222e3b'],
    [0.54, '#3c4d5e'],
    [1, '#182029'],
  ]);
  brush.vapour({
    seed: 5,
    color: '#5d7187',
    alpha: 0.6,
    scale: [430, 170],
    // Giving smooth its edges from high to low makes the cover fade downwards: full at y 500, gone
    // by 960.
    cover: (_x, y, cloud) => smooth(-0.1, 0.5, cloud) * smooth(960, 500, y),
  });
  brush.vapour({
    seed: 12,
    color: '#10161d',
    alpha: 0.7,
    scale: [520, 190],
    cover: (_x, y, cloud) => smooth(0, 0.5, cloud) * smooth(800, 100, y),
  });
  const sea = 980;
  brush.wash(
    [
      [0, '#41556a'],
      [0.3, '#2c3b4a'],
      [1, '#18212b'],
    ],
    sea,
    HEIGHT,
  );
  brush.glitter(420, sea + 4, 1420, '#9fb4c8', { spread: 420, count: 1100, alpha: 0.22 });

  const heads = [
    { seed: 7, end: 640, side: 1, y: 850, color: '#33434f', depth: 200 },
    { seed: 3, end: 560, side: -1, y: 720, color: '#26333e', depth: 300 },
    { seed: 11, end: 760, side: -1, y: 900, color: '#1a242d', depth: 330 },
  ];
  for (const { seed, end, side, y, color, depth } of heads) {
    const form = skyline({ seed, y, height: 110, width: 280, octaves: 6, lean: side > 0 ? 0.16 : -0.1 });
    const edge = skyline({ seed: seed + 1, y: 0, height: 60, width: 60, octaves: 5 });
    // A larger depth puts the waterline lower and so nearer to the viewer: 200 gives 980, 300
    // gives 1030 and 330 gives 1045.
    const foot = sea + (depth - 200) * 0.5;
    brush.softly(0.6, 1, (layer) => {
      layer.ctx.beginPath();
      // The rock is drawn deeper than its waterline, so this clip is what keeps it from spilling
      // over the sea.
      layer.ctx.rect(0, 0, WIDTH, foot);
      layer.ctx.clip();
      // Past its end the headland's top sinks below the foot, where the clip hides it. For the
      // first head, with edge at 0, the drop starts at x 580 and is complete at 730, adding 190 to
      // a form near 850, well below the foot at 980. The edge term makes that drop ragged, and
      // side chooses which way it falls.
      const top = (x) =>
        form(x) + smooth(0, 150, side * (end - x) * -1 + edge(x) * 0.5 + 60) * (foot - y + 60);
      layer.range({
        top,
        depth: foot - y + 260,
        color,
        light: '#566b7d',
        shadow: '#131b22',
        haze: color,
        grain: [46, 190],
        contrast: 0.8,
        seed,
      });
    });
    // Surf follows the clipped rock, because it has to lie across the waterline, and it runs 60
    // past the headland's end.
    surf(ctx, { seed, from: side > 0 ? 0 : end - 60, to: side > 0 ? end + 60 : WIDTH, y: foot });
    brush.mist(foot, 46, '#7f95aa', 0.22, seed);
  }
  const near = skyline({ seed: 19, y: 1500, height: 90, width: 380, octaves: 4, lean: -0.3 });
  brush.range({ top: near, depth: 420, color: '#151d24', haze: '#0f151b' });
  grass(ctx, {
    seed: 4,
    from: 1500,
    to: HEIGHT + 200,
    count: 3600,
    height: [14, 70],
    colors: ['#2a3742', '#1b252d', '#11181e'],
    wind: 0.9,
    // Subtracting the slope's base y turns its absolute height into an offset for the grass.
    rise: (x) => near(x) - 1500,
  });
  rainfall(ctx);
}

/**
 * Scatters 260 flat foam flecks along a waterline. Squaring the random number crowds them near y,
 * with the furthest 26 below it. The end angle of 7 is more than a full turn, so the ellipses
 * close.
 */
function surf(ctx, { seed, from, to, y }) {
  const next = random(seed);
  for (let at = 0; at < 260; at++) {
    ctx.fillStyle = shade('#c3d2e0', 0.08 + next() * 0.25);
    ctx.beginPath();
    ctx.ellipse(
      from + next() * (to - from),
      y + next() ** 2 * 26,
      4 + next() * 26,
      0.8 + next() * 1.8,
      0,
      0,
      7,
    );
    ctx.fill();
  }
}

/**
 * One random number sets length, width and opacity together, so near streaks are long, thick and
 * bright: length goes from 18 to 64. Streaks slant left by a fifth of their length, which is why
 * starting points extend 200 beyond the right edge.
 */
function rainfall(ctx) {
  const next = random(6);
  ctx.lineCap = 'round';
  for (let at = 0; at < 750; at++) {
    const near = next();
    const [x, y] = [next() * (WIDTH + 200), next() * HEIGHT - 60];
    const length = 18 + near * 46;
    ctx.strokeStyle = shade('#b6c8da', 0.05 + near * 0.13);
    ctx.lineWidth = 0.6 + near;
    ctx.beginPath();
    ctx.moveTo(x, y);
    ctx.lineTo(x - length * 0.2, y + length);
    ctx.stroke();
  }
}
