import { backdrop, box, disc, glow, shape, stroke, times, tree } from './shapes.mjs';

const block = (x, y, columns, rows, wall) =>
  box(x, y, columns * 26 + 12, 427 - y, wall, 4) +
  times(columns * rows, (i) => {
    const column = i % columns;
    const row = Math.floor(i / columns);
    const isLit = (column * 7 + row * 5 + x) % 3 !== 0;
    return box(x + 9 + column * 26, y + 14 + row * 30, 18, 17, isLit ? '#ffdf9c' : '#8e8aa5', 2);
  });

// Home time: the windows light up one by one.
export default [
  backdrop('dusk', '#8d8fc0', '#d7a9b5', '#f6cda6'),
  shape('M514 52 A22 22 0 1 1 500 84 A19 19 0 0 0 514 52Z', '#fff3dc'),
  times(9, (i) => disc(40 + ((i * 71) % 580), 24 + ((i * 43) % 90), 1.6, '#fff6e6')),
  shape('M0 250 Q140 190 300 232 T640 206 V427 H0Z', '#a28eae'),
  block(34, 92, 4, 9, '#6f6b93'),
  block(474, 118, 5, 8, '#756f97'),
  block(170, 148, 3, 7, '#80789d'),
  // The corner shop.
  box(276, 262, 176, 118, '#f3dfc4', 4),
  box(292, 300, 74, 54, '#fff0c8', 3),
  box(382, 296, 48, 84, '#b97a5e', 3),
  disc(422, 340, 3, '#fbe7c6'),
  times(8, (i) =>
    shape(`M${270 + i * 23.5} 258 h23.5 v24 q-11.7 12 -23.5 0Z`, i % 2 ? '#fbf3e4' : '#c8694d'),
  ),
  times(4, (i) => disc(304 + i * 17, 346, 7, ['#e58a4f', '#d75f4c', '#9fb168', '#e9b24f'][i])),
  glow('lamp', 246, 250, 70, '#ffe9b0', 0.85),
  stroke('M246 384 V252', '#4f4a66', 5),
  disc(246, 248, 9, '#fff1c9'),
  shape('M0 380 H640 V427 H0Z', '#8a7f93'),
  shape('M0 380 H640 V388 H0Z', '#b3a6af'),
  tree(140, 384, 128, '#5e7a6b', '#79947e'),
  tree(470, 384, 96, '#5e7a6b', '#79947e'),
].join('');
