import { backdrop, box, disc, oval, shape, steam, stroke, times } from './shapes.mjs';

// A desk by the window, ready for the morning.
export default [
  backdrop('room', '#efe3d0', '#f6ecdd'),
  box(70, 34, 500, 232, '#fdf9f1', 8),
  box(82, 46, 476, 208, '#cfe3ea', 4),
  times(12, (i) => {
    const height = 60 + ((i * 53) % 100);
    return box(86 + i * 39, 254 - height, 34, height, ['#a9c1cc', '#b8ccd4', '#9cb5c3'][i % 3], 2);
  }),
  times(24, (i) => box(94 + (i % 12) * 39, 204 + Math.floor(i / 12) * 20, 7, 9, '#e7f0f1', 1)),
  disc(486, 88, 20, '#fff4d4'),
  box(314, 46, 12, 208, '#fdf9f1'),
  box(0, 322, 640, 105, '#b98b66'),
  box(0, 322, 640, 9, '#cfa27b'),
  // The laptop.
  box(222, 196, 196, 126, '#5b6472', 10),
  box(230, 204, 180, 108, '#f4f7f6', 4),
  times(4, (i) => box(244, 220 + i * 18, [112, 146, 90, 128][i], 8, i === 0 ? '#c8694d' : '#c5d0d2', 4)),
  shape('M200 322 H440 L454 338 H186Z', '#8b95a1'),
  // Cup, lamp and plant.
  steam(498, 284, '#fffdf6'),
  shape('M470 292 H526 V322 Q526 342 508 342 H488 Q470 342 470 322Z', '#c8694d'),
  stroke('M526 302 q20 2 16 18 q-4 10 -18 10', '#c8694d', 7),
  stroke('M96 336 L120 236 L176 188', '#4f6b62', 7),
  shape('M154 178 L206 196 L186 228 Q160 214 150 196Z', '#5f8073'),
  oval(98, 340, 36, 8, '#4f6b62'),
  times(5, (i) =>
    oval(580, 262, 11, 42, i % 2 ? '#7e9f78' : '#6b8d69', `transform="rotate(${i * 26 - 52} 580 302)"`),
  ),
  shape('M552 296 H608 L600 340 H560Z', '#e9d8bf'),
  box(250, 356, 120, 52, '#fffaf0', 3),
  times(3, (i) => stroke(`M264 ${370 + i * 12} H${350 - i * 14}`, '#c9bda9', 3)),
  stroke('M392 404 L440 362', '#3f5f93', 6),
].join('');
