import { backdrop, box, disc, glow, oval, shape, stroke, times, tree } from './shapes.mjs';

const friend = (x, coat, hair) =>
  shape(`M${x - 34} 372 Q${x - 36} 286 ${x} 284 Q${x + 36} 286 ${x + 34} 372Z`, coat) +
  box(x - 8, 266, 16, 24, '#e9bd9b', 6) +
  disc(x, 250, 24, hair) +
  shape(`M${x - 24} 250 Q${x - 28} 282 ${x - 12} 282 H${x + 12} Q${x + 28} 282 ${x + 24} 250Z`, hair);

// Two friends by the river, with a lot to tell.
export default [
  backdrop('evening', '#f3b48d', '#f8d3ac', '#fbe9cf'),
  glow('sunset', 320, 196, 170, '#fff0c4', 0.95),
  disc(320, 196, 38, '#fff3d6'),
  times(14, (i) => box(i * 47 - 4, 196 - ((i * 41) % 64), 34, 80, i % 2 ? '#c79a94' : '#d3a89c', 2)),
  box(0, 226, 640, 110, '#8fb3bd'),
  times(9, (i) =>
    stroke(
      `M${240 + ((i * 31) % 120)} ${240 + i * 9} h${40 + ((i * 17) % 50)}`,
      '#fdeccb',
      3,
      'opacity="0.8"',
    ),
  ),
  // The bridge.
  box(0, 206, 640, 10, '#9a7f86'),
  times(6, (i) => stroke(`M${i * 128 - 30} 208 Q${i * 128 + 34} 150 ${i * 128 + 98} 208`, '#9a7f86', 6)),
  times(6, (i) => box(i * 128 - 34, 212, 10, 40, '#8c737b')),
  shape('M0 322 Q200 300 640 320 V427 H0Z', '#8fa56f'),
  friend(264, '#c8694d', '#4c3a35'),
  friend(372, '#5c7fa0', '#6a4b3a'),
  box(196, 344, 250, 14, '#8b6044', 5),
  box(196, 366, 250, 14, '#7c543b', 5),
  box(212, 358, 10, 56, '#6b4833'),
  box(420, 358, 10, 56, '#6b4833'),
  oval(320, 420, 170, 8, '#00000018'),
  // What they say.
  shape(
    'M176 138 h76 q14 0 14 14 v26 q0 14 -14 14 h-10 l4 18 l-22 -18 h-48 q-14 0 -14 -14 v-26 q0 -14 14 -14Z',
    '#fffdf7',
  ),
  times(3, (i) => disc(196 + i * 18, 165, 5, '#c8694d')),
  shape(
    'M398 118 h86 q14 0 14 14 v26 q0 14 -14 14 h-58 l-22 20 l4 -20 h-10 q-14 0 -14 -14 v-26 q0 -14 14 -14Z',
    '#fffdf7',
  ),
  shape('M441 160 l-14 -14 q-6 -10 4 -14 q7 -1 10 6 q3 -7 10 -6 q10 4 4 14Z', '#d75f4c'),
  tree(70, 396, 150, '#6d8a5b', '#8aa46f'),
  tree(584, 392, 128, '#6d8a5b', '#8aa46f'),
].join('');
