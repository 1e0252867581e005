import { crested, layered, plane, random } from './noise.mjs';

export const WIDTH = 941;
export const HEIGHT = 1672;

const channels = (color) => [1, 3, 5].map((at) => Number.parseInt(color.slice(at, at + 2), 16));
export const clamp = (value, low = 0, high = 1) => Math.min(high, Math.max(low, value));
export const smooth = (from, to, value) => {
  const t = clamp((value - from) / (to - from));
  return t * t * (3 - 2 * t);
};
export const shade = (color, alpha = 1) => `rgba(${channels(color).join(',')},${alpha})`;
export function mix(one, other, share) {
  const to = channels(other);
  const blended = channels(one).map((value, at) => Math.round(value + (to[at] - value) * clamp(share)));
  return `#${blended.map((value) => value.toString(16).padStart(2, '0')).join('')}`;
}

export function newCanvas(width = WIDTH, height = HEIGHT) {
  const canvas = new OffscreenCanvas(width, height);
  return canvas.getContext('2d', { willReadFrequently: true });
}

/** The brushes of one picture; each paints over what is there. */
export function brushes(ctx) {
  const stopsTo = (gradient, stops) => {
    for (const [at, color, alpha] of stops) gradient.addColorStop(at, shade(color, alpha));
    return gradient;
  };

  const brush = {
    ctx,

    /** A vertical run of colours: [place from 0 to 1, colour, opacity]. */
    wash(stops, from = 0, to = HEIGHT) {
      ctx.fillStyle = stopsTo(ctx.createLinearGradient(0, from, 0, to), stops);
      ctx.fillRect(0, from, WIDTH, to - from);
    },

    glow(x, y, radius, color, alpha = 1, squeeze = 1) {
      ctx.save();
      ctx.translate(x, y);
      ctx.scale(1, squeeze);
      const light = ctx.createRadialGradient(0, 0, 0, 0, 0, radius);
      for (let at = 0; at <= 10; at++)
        light.addColorStop(at / 10, shade(color, alpha * (1 - at / 10) ** 2.2));
      ctx.fillStyle = light;
      ctx.fillRect(-radius, -radius, 2 * radius, 2 * radius);
      ctx.restore();
    },

    disc(x, y, radius, color, alpha = 1, soft = 0.06) {
      const light = ctx.createRadialGradient(x, y, 0, x, y, radius);
      stopsTo(light, [
        [0, color, alpha],
        [1 - soft, color, alpha],
        [1, color, 0],
      ]);
      ctx.fillStyle = light;
      ctx.fillRect(x - radius, y - radius, 2 * radius, 2 * radius);
    },

    /** Soft vapour: the share of it at each place comes from a function of x, y and the noise there. */
    vapour({ seed, color, alpha = 1, scale = [420, 120], drift = 0.5, cover }) {
      const step = 4;
      const columns = Math.ceil(WIDTH / step);
      const rows = Math.ceil(HEIGHT / step);
      const cloud = layered(plane(seed), 5);
      const swirl = layered(plane(seed + 50), 2);
      const small = newCanvas(columns, rows);
      const image = small.createImageData(columns, rows);
      const [red, green, blue] = channels(color);
      for (let row = 0; row < rows; row++) {
        for (let column = 0; column < columns; column++) {
          const x = column * step;
          const y = row * step;
          const u = x / scale[0];
          const v = y / scale[1];
          const bend = drift * swirl(u * 0.7, v * 0.7);
          const share = clamp(cover(x, y, cloud(u + bend, v + bend))) * alpha;
          image.data.set([red, green, blue, share * 255], (row * columns + column) * 4);
        }
      }
      small.putImageData(image, 0, 0);
      ctx.save();
      ctx.imageSmoothingQuality = 'high';
      ctx.filter = 'blur(3px)';
      ctx.drawImage(small.canvas, 0, 0, columns * step, rows * step);
      ctx.restore();
    },

    /** A bank of mist around a height. */
    mist(y, spread, color, alpha = 1, seed = 1) {
      brush.vapour({
        seed,
        color,
        alpha,
        scale: [520, 150],
        cover: (_x, at, cloud) => {
          const near = 1 - Math.abs(at - y - cloud * spread * 0.5) / spread;
          return smooth(0, 1, near) * (0.72 + cloud * 0.7);
        },
      });
    },

    /**
     * A range of hills or mountains. `top` gives the height of the skyline; slopes are lit from one side, and the foot
     * dissolves in haze.
     */
    range({
      top,
      depth = 420,
      color,
      light,
      shadow,
      haze,
      seed = 1,
      grain = [70, 260],
      contrast = 1,
      sun = 1,
    }) {
      const layer = newCanvas();
      const image = layer.createImageData(WIDTH, HEIGHT);
      const [base, bright, dark, fog] = [color, light ?? color, shadow ?? color, haze ?? color].map(channels);
      const gullies = crested(plane(seed), 6, 0.58);
      const bend = layered(plane(seed + 9), 3);
      for (let x = 0; x < WIDTH; x++) {
        const skyline = top(x);
        const first = Math.max(0, Math.floor(skyline));
        const last = Math.min(HEIGHT, Math.ceil(skyline + depth));
        for (let y = first; y < last; y++) {
          const down = (y - skyline) / depth;
          // Gullies start at the crest, run down and spread.
          const u = x / grain[0] / (1 + down * 0.35) + bend(x / 170, y / 170) * 0.55;
          const v = (y - skyline * 0.6) / grain[1];
          const lit = (gullies(u - 0.03 * sun, v) - gullies(u + 0.03 * sun, v)) * 4 * contrast;
          const side = lit > 0 ? bright : dark;
          const strength = clamp(Math.abs(lit)) * (1 - down * 0.6);
          const fade = smooth(0.05, 1, down);
          const edge = clamp(y + 1 - skyline);
          const at = (y * WIDTH + x) * 4;
          for (let channel = 0; channel < 3; channel++) {
            const own = base[channel] + (side[channel] - base[channel]) * strength;
            image.data[at + channel] = own + (fog[channel] - own) * fade;
          }
          image.data[at + 3] = 255 * edge * (1 - smooth(0.72, 1, down));
        }
      }
      layer.putImageData(image, 0, 0);
      ctx.drawImage(layer.canvas, 0, 0);
    },

    /** What stands above the line, turned over in the water below it. */
    mirror(line, { ripple = 3, dim = 0.85, blur = 1.2, stretch = 1 } = {}) {
      const above = newCanvas();
      above.drawImage(ctx.canvas, 0, 0);
      const next = random(line);
      const wave = layered(plane(line), 3);
      ctx.save();
      ctx.beginPath();
      ctx.rect(0, line, WIDTH, HEIGHT - line);
      ctx.clip();
      ctx.globalAlpha = dim;
      ctx.filter = `blur(${blur}px)`;
      for (let y = 0; y < HEIGHT - line; y += 2) {
        const from = line - y * stretch - 2;
        if (from < 0) break;
        const sway = wave(0.5, y / (7 + y * 0.05)) * ripple * (0.4 + y / 160) + (next() - 0.5) * 0.6;
        ctx.drawImage(above.canvas, 0, from, WIDTH, 2, sway - 6, line + y, WIDTH + 12, 3);
      }
      ctx.restore();
    },

    /** Light that breaks into short strokes on the water. */
    glitter(x, from, to, color, { seed = 1, count = 260, spread = 90, alpha = 0.5 } = {}) {
      const next = random(seed);
      for (let at = 0; at < count; at++) {
        const near = next() ** 1.3;
        const y = from + (to - from) * near;
        const far = (next() + next() + next() - 1.5) * spread * (0.35 + near);
        const length = (6 + next() * 34) * (0.3 + near);
        ctx.fillStyle = shade(
          color,
          alpha * (1 - Math.abs(far) / (spread * 2)) * (0.3 + next() * 0.7) * (1 - near * 0.6),
        );
        ctx.beginPath();
        ctx.ellipse(x + far, y, length, 0.5 + near * 1.5, 0, 0, 7);
        ctx.fill();
      }
    },

    /** Everything painted by `draw` goes onto a layer of its own, blurred and laid over the picture. */
    softly(blur, alpha, draw) {
      const layer = newCanvas();
      draw(brushes(layer));
      ctx.save();
      ctx.globalAlpha = alpha;
      if (blur) ctx.filter = `blur(${blur}px)`;
      ctx.drawImage(layer.canvas, 0, 0);
      ctx.restore();
    },

    /** Fine tooth of the paper; it also keeps long gradients from breaking into steps. */
    paper(strength = 3) {
      const image = ctx.getImageData(0, 0, WIDTH, HEIGHT);
      const next = random(7);
      for (let at = 0; at < image.data.length; at += 4) {
        const tooth = (next() + next() - 1) * strength;
        for (let channel = 0; channel < 3; channel++) image.data[at + channel] += tooth;
      }
      ctx.putImageData(image, 0, 0);
    },
  };
  return brush;
}

/** The skyline of a range: broad forms with finer ones upon them. */
export function skyline({ seed, y, height, width = 420, rough = 0.5, octaves = 6, lean = 0 }) {
  const form = layered(plane(seed), octaves, rough);
  return (x) => y - form(x / width + seed * 3.7, seed * 0.31) * height + lean * (x - WIDTH / 2);
}

/** Peaks at given places over a rough skyline: [x, height, half width]. */
export function peaks({ seed, y, summits, height = 40, width = 160, rough = 0.55 }) {
  const form = layered(plane(seed), 7, rough);
  return (x) => {
    let rise = 0;
    for (const [at, up, half] of summits) {
      const away = Math.abs(x - at + form(x / 130, 3.3) * 36) / half;
      rise = Math.max(rise, up * (1 - away) ** 1 * (away < 1 ? 1 : 0));
    }
    return y - rise - form(x / width, 1.7) * height;
  };
}
