/*
 * Paints a spring dawn with cherry trees on two slopes, a stream between them and a flowering
 * branch overhead. Pale ranges and mist come first, then the left and the right slope, each with
 * its trees drawn before its ground. The branch comes last because it hangs in front of the whole
 * scene. One palette of blossom colours ties trees, branch and falling petals together.
 */
import { HEIGHT, skyline, WIDTH } from '../brush.mjs';
import { random } from '../noise.mjs';
import { grass, tree } from '../plants.mjs';
import { clouds } from '../sky.mjs';
import { stream } from '../water.mjs';

/**
 * Ordered from dark to light. The trees receive the full list, while the branch's flowers and the
 * loose petals skip the darkest entry by starting at index 1.
 */
const BLOSSOM = ['#d8a9b0', '#e6bfc4', '#f2d6d8', '#fbeceb'];

export default function cherryDawn(brush) {
  const { ctx } = brush;
  brush.wash([
    [0, '#efe6ea'],
    [0.32, '#f8eeec'],
    [0.5, '#fdf3e8'],
    [0.62, '#f8ebe6'],
    [1, '#eadcd9'],
  ]);
  brush.glow(420, 720, 560, '#ffeacb', 0.9);
  brush.disc(420, 735, 42, '#fffaf0', 0.9, 0.4);
  clouds(brush, { seed: 14, color: '#fffafa', alpha: 0.8 });
  const range = (seed, y, color, haze, height = 150) =>
    brush.range({ top: skyline({ seed, y, height, width: 430, octaves: 5 }), color, haze, depth: 330 });
  range(21, 800, '#e4d3d8', '#fbf1eb', 210);
  brush.mist(900, 80, '#fdf4ef', 0.85, 3);
  range(27, 905, '#d9c1c8', '#faeeea', 150);
  brush.mist(1000, 90, '#fdf3ee', 0.9, 5);

  const left = skyline({ seed: 31, y: 1090, height: 60, width: 300, octaves: 3, lean: 0.22 });
  const right = skyline({ seed: 36, y: 1120, height: 60, width: 300, octaves: 3, lean: -0.3 });
  // The trees grow taller towards the picture's edge, which frames the open middle. They must
  // precede the ground below, which covers their feet.
  grove(
    brush,
    left,
    [
      [30, 200],
      [120, 230],
      [220, 170],
      [300, 130],
    ],
    0.75,
  );
  brush.range({ top: left, color: '#dcdccb', haze: '#ebe8da' });
  grove(
    brush,
    right,
    [
      [930, 260],
      [840, 230],
      [740, 180],
      [660, 130],
    ],
    0.85,
  );
  brush.range({ top: right, color: '#d5d6c2', haze: '#e2dfcd' });
  stream(brush, {
    seed: 2,
    from: 1180,
    to: HEIGHT,
    middle: 480,
    half: 130,
    swing: 230,
    deep: '#ccd3dc',
    light: '#fdf4f1',
    stone: '#c3bdb4',
  });
  grass(ctx, {
    seed: 5,
    from: 1590,
    to: HEIGHT + 60,
    count: 1500,
    height: [20, 80],
    colors: ['#d6d2bd', '#c1bfa6', '#adac92'],
  });
  brush.mist(1160, 60, '#fdf4ee', 0.7, 8);
  overhead(ctx);
}

/**
 * Draws a group of trees on one layer, so the softening and alpha apply to the group. Adding x and
 * height gives a different seed for the trees listed here, and the foot is set 8 below the ground
 * line.
 */
function grove(brush, ground, places, alpha) {
  brush.softly(0.9, alpha, ({ ctx }) => {
    for (const [x, height] of places) {
      tree(ctx, {
        seed: x + height,
        x,
        y: ground(x) + 8,
        height,
        trunk: '#b39a99',
        colors: BLOSSOM,
        size: 2.8,
        count: 90,
        spread: 0.15,
      });
    }
  });
}

/** A branch reaches in from above, and its petals drift down. */
function overhead(ctx) {
  const next = random(9);
  // Maps a share from 0 to 1 to a point on the branch, from just outside the right edge at y 60 to
  // x WIDTH - 540 at about y 201. The sine lifts the middle into an arch.
  const along = (share) => [WIDTH + 20 - share * 560, 60 + share * 150 - Math.sin(share * 3) * 60];
  ctx.lineCap = 'round';
  for (let twig = 0; twig < 26; twig++) {
    const share = twig / 26;
    const [x, y] = along(share);
    // A segment ends where the next one begins; with the round caps the joints don't show.
    const [toX, toY] = along(share + 1 / 26);
    ctx.strokeStyle = '#b9a3a2';
    // The branch tapers from 13.6 at its root to little more than 1.6 at its end.
    ctx.lineWidth = 12 * (1 - share) ** 1.3 + 1.6;
    ctx.beginPath();
    ctx.moveTo(x, y);
    ctx.lineTo(toX, toY);
    ctx.stroke();
    // Canvas angles turn clockwise, so odd twigs point down and to the left, even ones up and to
    // the left.
    const angle = Math.PI * (twig % 2 ? 0.62 + next() * 0.2 : 1.12 + next() * 0.25);
    const length = (50 + next() * 110) * (1 - share * 0.5);
    ctx.lineWidth = 2.2;
    ctx.beginPath();
    ctx.moveTo(x, y);
    const tip = [x + Math.cos(angle) * length, y + Math.sin(angle) * length * 0.8];
    // The control point has covered 60% of the way across but only 30% of the full vertical reach,
    // against 80% at the tip, so the twig starts flat and then curves away.
    ctx.quadraticCurveTo(x + Math.cos(angle) * length * 0.6, y + Math.sin(angle) * length * 0.3, ...tip);
    ctx.stroke();
    for (let at = 0; at < 7; at++) {
      // Flowers begin 35% along the twig and may pass its tip by 5%, which keeps the base bare and
      // the end full.
      const far = 0.35 + next() * 0.7;
      blossom(
        ctx,
        next,
        x + (tip[0] - x) * far + (next() - 0.5) * 22,
        y + (tip[1] - y) * far + (next() - 0.5) * 22,
      );
    }
  }
  for (let at = 0; at < 30; at++) {
    ctx.fillStyle = BLOSSOM[1 + (at % 2)];
    ctx.beginPath();
    ctx.ellipse(next() * WIDTH, 260 + next() * 1300, 5 + next() * 3, 2.4 + next() * 2, next() * 3, 0, 7);
    ctx.fill();
  }
}

/**
 * Draws five petals around a centre, evenly spaced from a random turn. Flat squeezes the ring
 * vertically, as if the flower were seen at an angle. It takes the caller's random sequence, so an
 * extra draw here would shift the twigs and petals that follow. The centre is painted last to
 * cover the petals' inner ends.
 */
function blossom(ctx, next, x, y) {
  const size = 5.5 + next() * 5;
  const turn = next() * 3;
  const flat = 0.6 + next() * 0.4;
  for (let petal = 0; petal < 5; petal++) {
    const angle = turn + (petal / 5) * 2 * Math.PI;
    ctx.fillStyle = BLOSSOM[1 + Math.floor(next() * 3)];
    ctx.beginPath();
    ctx.ellipse(
      x + Math.cos(angle) * size * 0.8,
      y + Math.sin(angle) * size * 0.8 * flat,
      size * 0.85,
      size * 0.6,
      angle,
      0,
      7,
    );
    ctx.fill();
  }
  ctx.fillStyle = '#cf929c';
  ctx.beginPath();
  ctx.arc(x, y, size * 0.22, 0, 7);
  ctx.fill();
}
