import { backdrop, box, disc, glow, shape, times, tree } from './shapes.mjs';

// An early train on its way out of the city.
export default [
  backdrop('sky', '#f7cfae', '#fbe6cd', '#fdf3e2'),
  glow('sun', 470, 150, 150, '#fff2cf', 0.95),
  disc(470, 150, 34, '#fff6df'),
  shape('M0 232 L70 180 L130 214 L214 142 L300 216 L372 176 L452 222 L540 164 L640 220 V427 H0Z', '#c9bfc9'),
  shape('M0 262 Q90 208 176 246 T350 238 T520 246 T640 226 V427 H0Z', '#a9b7b3'),
  shape('M236 236 L243 158 L247 116 L251 158 L258 236Z', '#8b98a5'),
  box(237, 152, 20, 11, '#7b8996', 4),
  times(9, (i) => box(20 + i * 26, 226 - ((i * 37) % 34), 18, 60, i % 2 ? '#93a3a8' : '#a3b1b3', 2)),
  shape('M0 300 Q160 262 330 288 T640 276 V427 H0Z', '#8fa98d'),
  // The viaduct with the train.
  times(7, (i) =>
    shape(`M${i * 100 - 20} 427 V338 Q${i * 100 + 30} 306 ${i * 100 + 80} 338 V427 Z`, '#7d9a80'),
  ),
  shape('M0 306 H640 V330 H0Z', '#d8cdbd'),
  box(0, 326, 640, 6, '#bcae9c'),
  shape('M60 306 H548 Q600 304 614 288 Q598 262 552 258 H60Z', '#fbf8f2'),
  shape('M60 290 H612 Q614 300 596 304 Q576 306 548 306 H60Z', '#3f5f93'),
  shape('M560 264 Q588 268 600 282 H560Z', '#46566b'),
  times(13, (i) => box(78 + i * 36, 268, 24, 14, '#5b6f86', 4)),
  box(60, 258, 4, 48, '#dcd6ca'),
  tree(36, 420, 120, '#5f8468', '#7da07c'),
  tree(604, 424, 96, '#5f8468', '#7da07c'),
].join('');
