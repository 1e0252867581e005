import { backdrop, box, disc, oval, steam, stroke, times } from './shapes.mjs';

const dish = (x, y, r, plate, bits) =>
  oval(x, y + 6, r, r * 0.62, '#00000022') +
  oval(x, y, r, r * 0.62, plate) +
  oval(x, y - 1, r * 0.8, r * 0.47, '#ffffffaa') +
  bits;

// A stew that has just come, with its side dishes.
export default [
  backdrop('table', '#d9a877', '#c58d5e'),
  times(7, (i) =>
    stroke(`M0 ${30 + i * 62} Q200 ${20 + i * 62} 640 ${36 + i * 62}`, '#b67f52', 2, 'opacity="0.5"'),
  ),
  // The stone pot.
  oval(318, 262, 150, 84, '#00000033'),
  oval(318, 246, 148, 86, '#3b3733'),
  oval(318, 232, 140, 76, '#524c46'),
  oval(318, 230, 124, 64, '#c9502f'),
  oval(318, 226, 116, 56, '#dd6a3d'),
  times(6, (i) =>
    box(
      236 + i * 28,
      202 + ((i * 17) % 34),
      30,
      20,
      '#fff6e4',
      5,
      `transform="rotate(${i * 13 - 30} ${250 + i * 28} 220)"`,
    ),
  ),
  times(9, (i) =>
    oval(
      226 + i * 23,
      216 + ((i * 31) % 40),
      9,
      4,
      '#6f9a55',
      `transform="rotate(${i * 40} ${226 + i * 23} 226)"`,
    ),
  ),
  disc(330, 236, 15, '#fffaf0'),
  disc(331, 236, 8, '#f3b43f'),
  steam(318, 176, '#fff8ee'),
  // Rice and side dishes.
  dish(
    112,
    306,
    74,
    '#eef1ee',
    oval(112, 296, 54, 30, '#ffffff') +
      times(14, (i) => oval(72 + i * 6, 288 + ((i * 7) % 16), 5, 2.4, '#eee8da')),
  ),
  dish(
    104,
    118,
    60,
    '#8fb0ae',
    times(7, (i) => box(74 + i * 9, 100 + ((i * 11) % 18), 14, 9, i % 2 ? '#d65a3c' : '#f2e3b8', 3)),
  ),
  dish(
    300,
    74,
    52,
    '#f3ebdd',
    times(8, (i) => stroke(`M${268 + i * 9} ${64 + ((i * 5) % 10)} q8 8 2 18`, '#6d9455', 4)),
  ),
  dish(
    496,
    104,
    60,
    '#8fb0ae',
    times(6, (i) => disc(468 + i * 12, 96 + ((i * 13) % 20), 9, '#f0c765')),
  ),
  // Spoon and chopsticks.
  oval(516, 236, 20, 28, '#d8d8d2'),
  stroke('M516 262 L530 396', '#d8d8d2', 8),
  stroke('M560 214 L576 398', '#8a5a3c', 6),
  stroke('M578 212 L594 396', '#8a5a3c', 6),
].join('');
