/** Numbers from 0 to 1 that are the same at each run. */
export function random(seed) {
  // The state lives in the closure, so two generators with the same seed run alike without
  // disturbing each other.
  let state = seed * 0x9e3779b9;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    // The unsigned shift comes before the division, so 1 itself is never reached and
    // `Math.floor(next() * n)` stays below n.
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
}

/**
 * Runs from 0 to 1 and is flat at both ends, which hides the borders between cells; 0.5 gives 0.5.
 */
const ease = (t) => t * t * t * (t * (t * 6 - 15) + 10);

/** Smooth noise over the plane, about -1 to 1. */
export function plane(seed) {
  const next = random(seed);
  const order = Uint8Array.from({ length: 256 }, (_, at) => at);
  for (let at = 255; at > 0; at--) {
    const other = Math.floor(next() * (at + 1));
    [order[at], order[other]] = [order[other], order[at]];
  }
  const slopes = Float32Array.from({ length: 512 }, (_, at) => {
    // Two neighbouring entries share one angle: the even one holds its cosine, the odd one its
    // sine.
    const angle = (order[at >> 1] / 256) * 2 * Math.PI;
    return at % 2 ? Math.sin(angle) : Math.cos(angle);
  });
  const corner = (ix, iy, dx, dy) => {
    // The masks also bring negative cells into range; the pattern repeats after 256 cells.
    const at = order[(order[ix & 255] + iy) & 255] * 2;
    return slopes[at] * dx + slopes[at + 1] * dy;
  };
  return (x, y) => {
    const ix = Math.floor(x);
    const iy = Math.floor(y);
    const dx = x - ix;
    const dy = y - iy;
    const u = ease(dx);
    const top = corner(ix, iy, dx, dy) * (1 - u) + corner(ix + 1, iy, dx - 1, dy) * u;
    const low = corner(ix, iy + 1, dx, dy - 1) * (1 - u) + corner(ix + 1, iy + 1, dx - 1, dy - 1) * u;
    // Midway between four corners the blend reaches about 0.7 at most, and 1.5 stretches that to
    // about 1.
    return (top + (low - top) * ease(dy)) * 1.5;
  };
}

/** Noise upon finer noise: clouds, coasts, slopes. */
export function layered(noise, octaves = 5, gain = 0.5) {
  return (x, y) => {
    let sum = 0;
    let weight = 1;
    let whole = 0;
    for (let octave = 0; octave < octaves; octave++) {
      sum += noise(x, y) * weight;
      whole += weight;
      weight *= gain;
      // The shift keeps the octaves from all being zero together at the origin.
      x = x * 2.03 + 17.1;
      y = y * 2.03 + 9.7;
    }
    return sum / whole;
  };
}

/** Sharp crests with smooth valleys between them, 0 to 1. */
export function crested(noise, octaves = 5, gain = 0.5) {
  return (x, y) => {
    let sum = 0;
    let weight = 1;
    let whole = 0;
    for (let octave = 0; octave < octaves; octave++) {
      // Noise near 0 gives the crest, since 1 - 0 is 1; squaring widens the valleys.
      sum += (1 - Math.abs(noise(x, y))) ** 2 * weight;
      whole += weight;
      weight *= gain;
      x = x * 2.07 + 31.4;
      y = y * 2.07 + 5.3;
    }
    return sum / whole;
  };
}
