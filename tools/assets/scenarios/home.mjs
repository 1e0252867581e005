import { backdrop, box, disc, glow, oval, shape, stroke, times } from './shapes.mjs';

// A quiet evening in one's own living room.
export default [
  backdrop('paper', '#ead9bd', '#f3e7d1'),
  box(58, 44, 190, 190, '#fbf6ea', 6),
  box(68, 54, 170, 170, '#7d93b8', 3),
  disc(196, 92, 18, '#fdf0d0'),
  times(7, (i) => box(70 + i * 24, 224 - (30 + ((i * 37) % 52)), 22, 90, '#66799f')),
  times(9, (i) => box(76 + ((i * 29) % 150), 186 + ((i * 13) % 30), 5, 6, '#ffdf9c')),
  box(150, 54, 6, 170, '#fbf6ea'),
  shape('M44 40 H92 Q88 150 56 240 H44Z', '#d59a7c'),
  shape('M262 40 H214 Q218 150 250 240 H262Z', '#d59a7c'),
  box(330, 66, 86, 64, '#8a6248', 3),
  box(338, 74, 70, 48, '#f7ecd6'),
  shape('M340 120 L362 92 L378 108 L390 96 L406 120Z', '#8fa98d'),
  box(434, 90, 52, 66, '#8a6248', 3),
  box(441, 97, 38, 52, '#f2c9a8'),
  box(0, 322, 640, 105, '#bf9068'),
  box(0, 318, 640, 8, '#d9b08c'),
  oval(330, 388, 250, 30, '#e9d6bd'),
  oval(330, 388, 214, 22, '#c8694d33'),
  // The sofa.
  box(214, 208, 300, 110, '#6f8f86', 26),
  box(192, 246, 54, 106, '#5f7f77', 20),
  box(482, 246, 54, 106, '#5f7f77', 20),
  box(236, 286, 256, 56, '#84a39a', 14),
  stroke('M364 290 V338', '#6f8f86', 3),
  box(262, 238, 62, 56, '#e8b76c', 12, 'transform="rotate(-8 293 266)"'),
  box(410, 240, 58, 54, '#f2e2ca', 12, 'transform="rotate(9 439 267)"'),
  box(224, 350, 12, 16, '#6b4833'),
  box(490, 350, 12, 16, '#6b4833'),
  // Lamp and plant.
  glow('light', 578, 170, 120, '#fff0c2', 0.95),
  stroke('M578 356 V176', '#6b4833', 6),
  shape('M546 180 L560 128 H596 L610 180Z', '#f8dfae'),
  oval(578, 358, 28, 7, '#6b4833'),
  times(7, (i) =>
    oval(116, 258, 12, 54, i % 2 ? '#6d8f68' : '#86a577', `transform="rotate(${i * 22 - 66} 116 312)"`),
  ),
  shape('M84 304 H148 L138 362 H94Z', '#c8694d'),
].join('');
