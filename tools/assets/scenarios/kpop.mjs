import { backdrop, box, disc, glow, oval, shape, stroke, times } from './shapes.mjs';

// The moment before the first song.
export default [
  backdrop('hall', '#2c2452', '#5a3a7d', '#a4568f'),
  times(6, (i) => {
    const from = 60 + i * 104;
    const to = from + (i - 2.5) * -46;
    return shape(
      `M${from - 6} 0 H${from + 6} L${to + 62} 330 H${to - 62}Z`,
      ['#ffd6f0', '#c8d5ff', '#fff0c2'][i % 3],
      'opacity="0.2"',
    );
  }),
  times(6, (i) => disc(60 + i * 104, 6, 10, '#fff4dc')),
  glow('star', 320, 210, 190, '#ffc7e6', 0.6),
  oval(320, 334, 250, 34, '#3b2a62'),
  oval(320, 326, 250, 32, '#e7a9cf'),
  oval(320, 326, 214, 24, '#f7d0e4'),
  stroke('M320 320 V176', '#4a3560', 6),
  oval(320, 322, 34, 7, '#4a3560'),
  box(309, 142, 22, 40, '#57406e', 8),
  disc(320, 130, 21, '#cfc6dd'),
  times(3, (i) => stroke(`M${304 + i * 2} ${122 + i * 8} H${336 - i * 2}`, '#9d92b3', 2)),
  // The audience with its light sticks.
  times(17, (i) => {
    const x = i * 40;
    const y = 372 + ((i * 29) % 22);
    const color = ['#ffe08a', '#ff9fc8', '#a8d4ff'][i % 3];
    return (
      stroke(`M${x + 12} ${y} L${x + 18} ${y - 40}`, '#241b40', 7) +
      glow(`stick${i}`, x + 20, y - 52, 26, color, 0.7) +
      disc(x + 20, y - 52, 8, color) +
      disc(x, y + 8, 19, '#241b40') +
      box(x - 26, y + 24, 52, 60, '#241b40', 20)
    );
  }),
].join('');
