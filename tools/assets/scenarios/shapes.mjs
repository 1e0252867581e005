/** A rectangle that fills the picture, with colours from top to bottom. */
export const backdrop = (id, ...colors) => `
  <linearGradient id="${id}" x1="0" y1="0" x2="0" y2="1">
    ${colors.map((color, i) => `<stop offset="${i / (colors.length - 1)}" stop-color="${color}"/>`).join('')}
  </linearGradient>
  <rect width="640" height="427" fill="url(#${id})"/>`;

export const box = (x, y, width, height, fill, radius = 0, more = '') =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}" ${more}/>`;

export const disc = (x, y, r, fill, more = '') =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}" ${more}/>`;

export const oval = (x, y, rx, ry, fill, more = '') =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}" ${more}/>`;

export const shape = (d, fill, more = '') => `<path d="${d}" fill="${fill}" ${more}/>`;

export const stroke = (d, color, width, more = '') =>
  `<path d="${d}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${more}/>`;

/** One drawing for each number from 0 on. */
export const times = (count, draw) => Array.from({ length: count }, (_, i) => draw(i)).join('');

/** A round light that fades outwards. */
export const glow = (id, x, y, r, color, strength = 0.8) => `
  <radialGradient id="${id}">
    <stop offset="0" stop-color="${color}" stop-opacity="${strength}"/>
    <stop offset="1" stop-color="${color}" stop-opacity="0"/>
  </radialGradient>
  ${disc(x, y, r, `url(#${id})`)}`;

export const steam = (x, y, color = '#fff') =>
  times(3, (i) =>
    stroke(`M${x + i * 16 - 16} ${y} q-9 -14 0 -28 t0 -28`, color, 5, `opacity="${i === 1 ? 0.75 : 0.5}"`),
  );

/** A tree with a round crown, standing at its foot. */
export const tree = (x, y, size, crown, light) =>
  box(x - size * 0.05, y - size * 0.55, size * 0.1, size * 0.55, '#7a5a46') +
  disc(x, y - size * 0.78, size * 0.32, crown) +
  disc(x - size * 0.2, y - size * 0.6, size * 0.22, crown) +
  disc(x + size * 0.21, y - size * 0.58, size * 0.22, crown) +
  disc(x - size * 0.08, y - size * 0.85, size * 0.16, light);
