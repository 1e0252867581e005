import { clamp, HEIGHT, newCanvas, smooth, WIDTH } from './brush.mjs';
import { crested, layered, plane, random } from './noise.mjs';

const SIZE = 640;
const at = (x, y) => Math.floor(y) * SIZE + Math.floor(x);

/** A square of land, its heights in the same units as its sides. `form` gives the broad shape from 0 to 1. */
export function land({ seed, height = 150, scale = 170, sharp = 2, form = () => 1, drops = 90000 }) {
  const ridges = crested(plane(seed), 7, 0.5);
  const bend = layered(plane(seed + 3), 3);
  const map = new Float32Array(SIZE * SIZE);
  for (let y = 0; y < SIZE; y++) {
    for (let x = 0; x < SIZE; x++) {
      const warp = bend(x / 150, y / 150) * 0.35;
      map[at(x, y)] = form(x / SIZE, y / SIZE) * ridges(x / scale + warp, y / scale - warp) ** sharp;
    }
  }
  rain(map, drops, seed);
  settle(map, 1.3 / height);
  return map.map((share) => share * height);
}

/** Sand: long soft backs that break off at a crest. */
export function dunes(seed) {
  const bend = layered(plane(seed), 3);
  const size = layered(plane(seed + 1), 2);
  const map = new Float32Array(SIZE * SIZE);
  for (let y = 0; y < SIZE; y++) {
    for (let x = 0; x < SIZE; x++) {
      const along = (y / 84 + x / 230 + bend(x / 190, y / 190) * 1.5) % 1;
      const phase = along < 0 ? along + 1 : along;
      const back = phase < 0.68 ? smooth(0, 0.68, phase) : 1 - (phase - 0.68) / 0.32;
      map[at(x, y)] = back * 26 * (0.7 + size(x / 210, y / 210)) + bend(x / 300, y / 300) * 22;
    }
  }
  settle(map, 0.72);
  return map;
}

/** The cells around a drop that it wears down, the near ones more. */
const WEAR = [];
for (let dy = -2; dy <= 2; dy++) {
  for (let dx = -2; dx <= 2; dx++) WEAR.push([dy * SIZE + dx, Math.max(0, 2.6 - Math.hypot(dx, dy))]);
}
const WHOLE = WEAR.reduce((sum, [, weight]) => sum + weight, 0);

/** Drops run downhill, take soil along and leave it where they slow down: valleys and gullies. */
function rain(map, drops, seed) {
  const next = random(seed);
  for (let drop = 0; drop < drops; drop++) {
    let x = 3 + next() * (SIZE - 7);
    let y = 3 + next() * (SIZE - 7);
    let dx = 0;
    let dy = 0;
    let speed = 1;
    let water = 1;
    let soil = 0;
    for (let step = 0; step < 34; step++) {
      const cell = at(x, y);
      const u = x - Math.floor(x);
      const v = y - Math.floor(y);
      const here = level(map, x, y);
      dx =
        dx * 0.05 -
        ((map[cell + 1] - map[cell]) * (1 - v) + (map[cell + SIZE + 1] - map[cell + SIZE]) * v) * 0.95;
      dy =
        dy * 0.05 -
        ((map[cell + SIZE] - map[cell]) * (1 - u) + (map[cell + SIZE + 1] - map[cell + 1]) * u) * 0.95;
      const length = Math.hypot(dx, dy);
      if (length < 1e-9) break;
      dx /= length;
      dy /= length;
      x += dx;
      y += dy;
      if (x < 3 || y < 3 || x >= SIZE - 4 || y >= SIZE - 4) break;
      const rise = level(map, x, y) - here;
      const room = Math.max(-rise * speed * water * 4, 0.01);
      if (soil > room || rise > 0) {
        const left = rise > 0 ? Math.min(rise, soil) : (soil - room) * 0.3;
        soil -= left;
        map[cell] += left * (1 - u) * (1 - v);
        map[cell + 1] += left * u * (1 - v);
        map[cell + SIZE] += left * (1 - u) * v;
        map[cell + SIZE + 1] += left * u * v;
      } else {
        const taken = Math.min((room - soil) * 0.3, -rise);
        soil += taken;
        for (const [away, weight] of WEAR) map[cell + away] -= (taken * weight) / WHOLE;
      }
      speed = Math.sqrt(Math.max(0, speed * speed - rise * 4));
      water *= 0.99;
    }
  }
}

/** Loose rock slides until no slope is steeper than it can hold: without this, rain leaves needles. */
function settle(map, steepest) {
  for (let round = 0; round < 24; round++) {
    for (let y = 1; y < SIZE - 1; y++) {
      for (let x = 1; x < SIZE - 1; x++) {
        const cell = at(x, y);
        for (const other of [cell - 1, cell + 1, cell - SIZE, cell + SIZE]) {
          const over = map[cell] - map[other] - steepest;
          if (over <= 0) continue;
          map[cell] -= over * 0.25;
          map[other] += over * 0.25;
        }
      }
    }
  }
}

/** A field's value between its cells. */
function level(field, x, y) {
  const cell = at(x, y);
  const u = x - Math.floor(x);
  const v = y - Math.floor(y);
  return (
    (field[cell] * (1 - u) + field[cell + 1] * u) * (1 - v) +
    (field[cell + SIZE] * (1 - u) + field[cell + SIZE + 1] * u) * v
  );
}

/** How much sun each place gets: its slope, and what stands between it and the light. */
function sunlight(map, [sx, sy, sz]) {
  const light = new Float32Array(SIZE * SIZE);
  for (let y = 1; y < SIZE - 1; y++) {
    for (let x = 1; x < SIZE - 1; x++) {
      const cell = at(x, y);
      const nx = (map[cell - 1] - map[cell + 1]) / 2;
      const ny = (map[cell - SIZE] - map[cell + SIZE]) / 2;
      const facing = Math.max(0, (nx * sx + ny * sy + sz) / Math.hypot(nx, ny, 1));
      let open = 1;
      for (let far = 2; far < 90 && open > 0; far += 2 + far * 0.06) {
        const px = x + sx * far;
        const py = y + sy * far;
        if (px < 0 || py < 0 || px >= SIZE || py >= SIZE) break;
        open = Math.min(open, 1 - (map[at(px, py)] - map[cell] - sz * far) / (1 + far * 0.12));
      }
      light[cell] = facing * clamp(open);
    }
  }
  return light;
}

const parse = (color) => [1, 3, 5].map((digit) => Number.parseInt(color.slice(digit, digit + 2), 16));

/**
 * The land as seen from its near edge. `cover` gives the share of the second ground (snow, meadow) from the height and
 * the steepness; `veil` the share of haze from the distance and the height.
 */
export function view(brush, map, options) {
  const {
    horizon,
    altitude,
    eye = 0.5,
    near = 30,
    dissolve = 1.7,
    focal = 1000,
    sun,
    ground,
    cover,
    haze,
    veil,
  } = options;
  const scale = 2;
  const width = WIDTH * scale;
  const layer = newCanvas(width, HEIGHT * scale);
  const image = layer.createImageData(width, HEIGHT * scale);
  const light = sunlight(map, sun);
  const [rockDark, rockLight, otherDark, otherLight] = ground.map(parse);
  const fog = parse(haze);
  const color = [0, 0, 0];

  for (let column = 0; column < width; column++) {
    const slant = (column / scale - WIDTH / 2) / focal;
    let filled = HEIGHT * scale;
    for (let far = near; far < SIZE - 3; far += 0.25 + far * 0.0009) {
      const x = eye * SIZE + slant * far;
      if (x < 1 || x >= SIZE - 2) continue;
      const cell = at(x, far);
      const height = level(map, x, far);
      const top = Math.max(0, Math.round((horizon - ((height - altitude) * focal) / far) * scale));
      if (top >= filled) continue;
      const lit = clamp(0.16 + level(light, x, far) * 1.25);
      const steep = Math.hypot(map[cell + 1] - map[cell], map[cell + SIZE] - map[cell]);
      const share = clamp(cover(height, steep));
      // The land ends at its near edge; there the haze hides that.
      const edge = dissolve > 1 ? smooth(near * dissolve, near, far) : 0;
      const mistShare = clamp(Math.max(veil(far / SIZE, height), edge));
      for (let channel = 0; channel < 3; channel++) {
        const rock = rockDark[channel] + (rockLight[channel] - rockDark[channel]) * lit;
        const other = otherDark[channel] + (otherLight[channel] - otherDark[channel]) * lit;
        const own = rock + (other - rock) * share;
        color[channel] = own + (fog[channel] - own) * mistShare;
      }
      for (let y = top; y < filled; y++) {
        const pixel = (y * width + column) * 4;
        image.data[pixel] = color[0];
        image.data[pixel + 1] = color[1];
        image.data[pixel + 2] = color[2];
        image.data[pixel + 3] = 255;
      }
      filled = top;
    }
  }
  layer.putImageData(image, 0, 0);
  brush.ctx.save();
  brush.ctx.imageSmoothingQuality = 'high';
  brush.ctx.drawImage(layer.canvas, 0, 0, WIDTH, HEIGHT);
  brush.ctx.restore();
}
