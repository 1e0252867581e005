/*
 * Draws grass, trees, bamboo, flowers and reeds as filled shapes and strokes straight onto a
 * canvas context. Nearly all chance comes from a seeded generator, so a scene looks the same at
 * each run, but adding or moving one `next()` call changes everything drawn after it from that
 * generator. Larger plants are built from smaller parts: a tree collects the joints of its forking
 * stem and hangs foliage on them, while a wood repeats conifers along a skyline. Nothing sorts by
 * depth later, so the order of painting decides what covers what.
 */
import { clamp, mix, shade, WIDTH } from './brush.mjs';
import { random } from './noise.mjs';

/** One blade or stem: broad at its foot, bent by the wind. */
export function blade(ctx, x, y, length, bend, width, color) {
  const tipX = x + bend;
  const tipY = y - length;
  const bowX = x + bend * 0.25;
  const bowY = y - length * 0.6;
  ctx.fillStyle = color;
  ctx.beginPath();
  // Both edges bow by the same amount and meet in one point at the tip, so the blade thins without
  // a separate outline for its end.
  ctx.moveTo(x - width / 2, y);
  ctx.quadraticCurveTo(bowX - width / 2, bowY, tipX, tipY);
  ctx.quadraticCurveTo(bowX + width / 2, bowY, x + width / 2, y);
  ctx.fill();
}

/** Grass from the back to the front; blades grow, and take the nearer colours, on the way. */
export function grass(
  ctx,
  { seed, from, to, count, height, colors, wind = 0.25, width = 2.4, rise = () => 0 },
) {
  const next = random(seed);
  for (let at = 0; at < count; at++) {
    const near = at / count;
    const x = next() * (WIDTH + 60) - 30;
    // The ground's `rise` counts fully at the back and fades to nothing at the front, where `y`
    // nears `to`.
    const y = from + (to - from) * near + rise(x) * (1 - near);
    const length = (height[0] + (height[1] - height[0]) * near) * (0.55 + next() * 0.75);
    // Picks a spot along the colours, which must be at least two. With three colours, `near` 0.75
    // and a draw of 0.5, the share is 0.6 + 0.1 = 0.7 and the spot 1.4: the second colour, mixed
    // 0.4 of the way to the third.
    const place = clamp(near * 0.8 + next() * 0.2) * (colors.length - 1);
    const index = Math.min(colors.length - 2, Math.floor(place));
    const color = mix(colors[index], colors[index + 1], place - index);
    blade(ctx, x, y, length, length * (wind + (next() - 0.5) * 0.5), width * (0.4 + near), color);
  }
}

/** A conifer: boughs hang over each other and widen towards the foot. */
function conifer(ctx, x, y, height, color, seed, { slim = 0.2, snow } = {}) {
  const next = random(seed);
  // Taller trees get more rows, but never fewer than 8 steps: a height of 170 gives 7 + 10 = 17.
  const rows = Math.max(8, Math.round(7 + height / 17));
  ctx.fillStyle = color;
  ctx.fillRect(x - height * 0.01, y - height * 0.2, height * 0.02 + 0.6, height * 0.2);
  // Goes from the foot up, so that each bough lies over the one below it. A bough is 2.1 rows deep
  // while rows are only 0.9 apart, which leaves no gaps.
  for (let row = rows; row >= 0; row--) {
    const share = row / rows;
    const top = y - height + height * 0.9 * share;
    const reach = height * slim * (0.05 + share ** 0.9);
    const drop = (height / rows) * 2.1;
    const [left, right] = [reach * (0.75 + next() * 0.45), reach * (0.75 + next() * 0.45)];
    ctx.fillStyle = color;
    ctx.beginPath();
    ctx.moveTo(x, top - drop * 0.35);
    ctx.quadraticCurveTo(x + right * 0.35, top + drop * 0.45, x + right, top + drop * (0.75 + next() * 0.25));
    ctx.lineTo(x + right * 0.5, top + drop * 0.72);
    ctx.lineTo(x, top + drop);
    ctx.lineTo(x - left * 0.5, top + drop * 0.72);
    ctx.lineTo(x - left, top + drop * (0.75 + next() * 0.25));
    ctx.quadraticCurveTo(x - left * 0.35, top + drop * 0.45, x, top - drop * 0.35);
    ctx.fill();
    if (!snow) continue;
    ctx.fillStyle = snow;
    // The negative reach mirrors the same snow shape onto the left bough.
    for (const far of [right, -left]) {
      ctx.beginPath();
      ctx.moveTo(x, top - drop * 0.3);
      ctx.quadraticCurveTo(x + far * 0.36, top + drop * 0.4, x + far * 0.98, top + drop * 0.76);
      ctx.quadraticCurveTo(x + far * 0.55, top + drop * 0.72, x + far * 0.42, top + drop * 0.5);
      ctx.quadraticCurveTo(x + far * 0.2, top + drop * 0.5, x, top + drop * 0.05);
      ctx.fill();
    }
  }
}

/** A wood along a skyline. */
export function wood(ctx, { seed, top, count, height, color, slim, snow, from = 0, to = WIDTH, sink = 6 }) {
  const next = random(seed);
  // Canvas heights grow downwards, so this paints trees on the highest ground first and lets those
  // lower down cover them. `top` is asked again for each tree, so it must give the same answer for
  // the same x.
  const places = Array.from({ length: count }, () => from + next() * (to - from)).sort(
    (a, b) => top(a) - top(b),
  );
  for (const x of places) {
    // The power favours small trees: a draw of 0.5 gives only about a third of the way from the
    // least to the greatest height.
    const tall = height[0] + (height[1] - height[0]) * next() ** 1.6;
    // With the usual `sink` a foot lies 6 to 12 pixels below the skyline, so no trunk floats above
    // it. Each tree has its own seed, so the number of its rows does not upset the trees after it.
    conifer(ctx, x, top(x) + sink + next() * sink, tall, color, Math.floor(next() * 1e6), { slim, snow });
  }
}

/** Leaves or blossom in loose clouds: dabs, the lit ones on top. */
function foliage(ctx, { seed, x, y, radius, squeeze = 0.75, count, size, colors, alpha = 0.9 }) {
  const next = random(seed);
  const clumps = Array.from({ length: 9 }, () => {
    const angle = next() * 2 * Math.PI;
    // The square root spreads the clumps evenly over the area; a plain draw would crowd them in
    // the middle.
    const far = Math.sqrt(next()) * radius * 0.72;
    return [x + Math.cos(angle) * far, y + Math.sin(angle) * far * squeeze, radius * (0.25 + next() * 0.3)];
  });
  for (let at = 0; at < count; at++) {
    const late = at / count;
    const [cx, cy, r] = clumps[Math.floor(next() * clumps.length)];
    const angle = next() * 2 * Math.PI;
    const far = Math.sqrt(next()) * r;
    // Later dabs move up and to the left and take later colours, so `colors` should run from
    // shadow to light.
    const lift = late * r * 0.35;
    ctx.fillStyle = shade(colors[Math.min(colors.length - 1, Math.floor(late * colors.length))], alpha);
    ctx.beginPath();
    const dab = size * (0.5 + next());
    // The end angle of 7 is more than a full turn of about 6.28, so the ellipse closes.
    ctx.ellipse(
      cx + Math.cos(angle) * far - lift * 0.4,
      cy + Math.sin(angle) * far * 0.8 - lift,
      dab,
      dab * 0.72,
      next() * 3,
      0,
      7,
    );
    ctx.fill();
  }
}

/** A stem that forks into ever thinner ones; `bud` is called at the ends. */
export function branch(ctx, next, x, y, angle, length, width, color, bud, depth = 0) {
  // All forks draw from the one `next`, depth first. A `bud` that used it as well would change the
  // shape of the rest of the tree.
  const bend = (next() - 0.5) * 0.5;
  const toX = x + Math.cos(angle) * length;
  const toY = y + Math.sin(angle) * length;
  ctx.strokeStyle = color;
  ctx.lineCap = 'round';
  ctx.lineWidth = width;
  ctx.beginPath();
  ctx.moveTo(x, y);
  ctx.quadraticCurveTo(
    x + Math.cos(angle + bend) * length * 0.5,
    y + Math.sin(angle + bend) * length * 0.5,
    toX,
    toY,
  );
  ctx.stroke();
  // Also called at joints that fork further, not only at the last ends; the trunk and its first
  // forks have none.
  if (depth > 1) bud?.(toX, toY, depth);
  // Ends the recursion. A width of 10 shrinks by 0.66 at each fork and falls to about 0.83 at
  // depth 6; the depth limit holds back very thick stems.
  if (width < 1.1 || depth > 6) return;
  const forks = next() < 0.35 ? 3 : 2;
  for (let fork = 0; fork < forks; fork++) {
    // Spreads the forks evenly about the stem's direction before the jitter: two turn by -0.325
    // and 0.325, three by -0.65, 0 and 0.65.
    const turn = (fork - (forks - 1) / 2) * 0.65 + (next() - 0.5) * 0.45;
    branch(
      ctx,
      next,
      toX,
      toY,
      angle + turn,
      length * (0.66 + next() * 0.2),
      width * 0.66,
      color,
      bud,
      depth + 1,
    );
  }
}

/** A cane of bamboo with its joints and, higher up, its leaves. */
export function bamboo(ctx, { seed, x, width, lean, color, light, leaf, height = 1900, foot = 1700 }) {
  const next = random(seed);
  // The middle of the cane at a share of its height: 0 is the foot, 1 the top.
  const at = (share) => [x + lean * share + Math.sin(share * 2.2) * lean * 0.25, foot - height * share];
  // Thicker canes have longer pieces: at width 20 and height 1900 a piece is about 150 high, which
  // makes 11 to 15 joints.
  const joints = Math.round((height / (width * 5.2 + 46)) * (0.85 + next() * 0.3));
  for (let joint = 0; joint < joints; joint++) {
    const [x0, y0] = at(joint / joints);
    const [x1, y1] = at((joint + 1) / joints);
    const half = (width / 2) * (1 - 0.35 * (joint / joints));
    const face = ctx.createLinearGradient(x0 - half, 0, x0 + half, 0);
    face.addColorStop(0, color);
    face.addColorStop(0.35, light);
    face.addColorStop(1, color);
    ctx.fillStyle = face;
    ctx.beginPath();
    ctx.moveTo(x0 - half * 1.08, y0);
    ctx.lineTo(x0 + half * 1.08, y0);
    // Stops 2 pixels short of the joint, which leaves a narrow gap for the dark bar drawn next.
    ctx.quadraticCurveTo(x1 + half * 0.9, (y0 + y1) / 2, x1 + half * 1.04, y1 + 2);
    ctx.lineTo(x1 - half * 1.04, y1 + 2);
    ctx.quadraticCurveTo(x0 - half * 0.9, (y0 + y1) / 2, x0 - half * 1.08, y0);
    ctx.fill();
    ctx.fillStyle = shade(mix(color, '#000000', 0.12), 0.5);
    ctx.fillRect(x1 - half * 1.08, y1 + 1, half * 2.16, Math.max(0.8, width * 0.05));
    // No sprigs in the lowest 0.3 of the cane; halfway up the chance is 0.32, and above about 0.93
    // it is certain.
    if (next() < (joint / joints - 0.3) * 1.6) sprig(ctx, next, x1, y1, width, leaf);
  }
}

/**
 * Draws a drooping twig to one side of a joint, then leaves along its outer part, so that they lie
 * over the twig.
 */
function sprig(ctx, next, x, y, width, colors) {
  const side = next() < 0.5 ? -1 : 1;
  const reach = 40 + width * 3 + next() * 60;
  const tipX = x + side * reach;
  const tipY = y - 20 + next() * 60;
  ctx.strokeStyle = colors[0];
  ctx.lineWidth = 1 + width * 0.03;
  ctx.beginPath();
  ctx.moveTo(x, y);
  ctx.quadraticCurveTo(x + side * reach * 0.5, y - 34, tipX, tipY);
  ctx.stroke();
  const leaves = 7 + Math.floor(next() * 7);
  for (let leaf = 0; leaf < leaves; leaf++) {
    const share = 0.35 + (leaf / leaves) * 0.65;
    // A quarter turn points straight down; taking `side` off it tilts the leaf outwards, away from
    // the cane.
    leafAt(
      ctx,
      x + side * reach * share,
      y + (tipY - y) * share - 22 * (1 - share),
      Math.PI / 2 - side * (0.35 + next() * 0.8),
      22 + width * 0.9 + next() * 18,
      colors[Math.floor(next() * colors.length)],
    );
  }
}

/**
 * Draws the leaf along the x axis and lets the turned canvas place it; without the restore, the
 * next shapes would be moved and turned too.
 */
function leafAt(ctx, x, y, angle, length, color) {
  ctx.save();
  ctx.translate(x, y);
  ctx.rotate(angle);
  ctx.fillStyle = color;
  ctx.beginPath();
  ctx.moveTo(0, 0);
  ctx.quadraticCurveTo(length * 0.3, -length * 0.13, length, 0);
  ctx.quadraticCurveTo(length * 0.3, length * 0.13, 0, 0);
  ctx.fill();
  ctx.restore();
}

/** A broad tree: its crown grows on the ends of its branches. */
export function tree(
  ctx,
  { seed, x, y, height, trunk, colors, size = 3, count = 110, lean = 0, spread = 0.13, alpha },
) {
  const next = random(seed);
  const ends = [];
  branch(ctx, next, x, y, -Math.PI / 2 + lean, height * 0.3, height * 0.05, trunk, (tipX, tipY) =>
    ends.push([tipX, tipY]),
  );
  // Lowest ends first, so that the higher foliage covers what hangs below it.
  ends.sort((a, b) => b[1] - a[1]);
  for (const [tipX, tipY] of ends) {
    const radius = height * spread * (0.7 + next() * 0.6);
    foliage(ctx, { seed: Math.floor(next() * 1e6), x: tipX, y: tipY, radius, count, size, colors, alpha });
  }
}

/** Small flowers on bent stems; the near ones are larger. */
export function flowers(ctx, { seed, from, to, count, colors, stem, alpha = 0.9 }) {
  const next = random(seed);
  for (let at = 0; at < count; at++) {
    const near = at / count;
    const x = next() * WIDTH;
    const y = from + (to - from) * near;
    const tall = (24 + near * 70) * (0.7 + next() * 0.6);
    // Leans between -0.12 and 0.28 of the height, so most flowers bend to the right.
    const lean = tall * (next() - 0.3) * 0.4;
    const size = (1 + near * 2.6) * (0.7 + next() * 0.6);
    blade(ctx, x, y, tall, lean, 0.8 + near * 1.4, mix(stem[0], stem.at(-1), near));
    ctx.fillStyle = shade(colors[Math.floor(next() * colors.length)], alpha);
    const turn = next() * 3;
    for (let petal = 0; petal < 6; petal++) {
      const angle = turn + (petal / 6) * 2 * Math.PI;
      ctx.beginPath();
      ctx.ellipse(
        x + lean + Math.cos(angle) * size,
        y - tall + Math.sin(angle) * size * 0.6,
        size * 0.95,
        size * 0.5,
        angle,
        0,
        7,
      );
      ctx.fill();
    }
  }
}

/** A reed with its plume. */
export function reed(ctx, { next, x, y, height, color, plume }) {
  // Takes the caller's generator instead of a seed, so reeds drawn in a row differ from each
  // other.
  const bend = height * (0.08 + next() * 0.16);
  blade(ctx, x, y, height, bend, 3.4, color);
  const length = height * 0.2;
  for (let at = 0; at < 34; at++) {
    const share = at / 34;
    const px = x + bend * (1 - share * 0.16) ** 2;
    const py = y - height + share * length;
    // The plume is widest about a third of the way down; from a share of 0.8 the sine is 0 and
    // only the fixed 4 pixels of lean remain.
    const wide = Math.sin(Math.min(1, share * 1.15 + 0.08) * Math.PI) * length * 0.16;
    blade(ctx, px, py + 12, 16 + next() * 10, wide * (0.6 + next()) + 4, 1.5, plume[at % plume.length]);
  }
}
