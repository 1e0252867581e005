/*
 * Paints a misty bamboo grove with a path through the middle. Five rows are built from back to
 * front, and one number per row, near, steers colour, size, blur, ground height and mist. The path
 * and the foreground grass come after the rows, so they lie on top.
 */
import { HEIGHT, mix, skyline, WIDTH } from '../brush.mjs';
import { random } from '../noise.mjs';
import { bamboo, grass } from '../plants.mjs';
import { path } from '../water.mjs';

export default function bambooMist(brush) {
  const { ctx } = brush;
  brush.wash([
    [0, '#e4ece0'],
    [0.4, '#f3f6ea'],
    [0.62, '#f6f6e8'],
    [1, '#d5e0cd'],
  ]);
  brush.glow(500, 760, 640, '#fffbe6', 0.9);
  const next = random(3);
  // Ever nearer rows, each a little darker, with mist between them; the middle stays free for the path.
  for (let row = 0; row < 5; row++) {
    const near = row / 4;
    const color = mix('#dbe6d5', '#9db796', near);
    const light = mix('#ecf2e4', '#c3d5b4', near);
    const leaf = [mix(color, '#ffffff', 0.1), mix(color, '#7f9d78', 0.25), light];
    // Half the width of the clear strip around x 480. It widens from 90 to 350 as rows come
    // closer, matching the way a path seems to open up.
    const free = 90 + near * 260;
    brush.softly(1.6 - near * 1.2, 0.9, (layer) => {
      // Near canes are thicker, so fewer are needed: 22, 18, 14, 10 and then 6.
      const canes = 22 - row * 4;
      for (let cane = 0; cane < canes; cane++) {
        const side = cane % 2 ? 1 : -1;
        // Canes alternate between right and left, and as the counts are even both sides get the
        // same number. Distance from the centre starts at free, so no cane is rooted in the strip.
        const x = 480 + side * (free + next() * (WIDTH * 0.62 - free));
        bamboo(layer.ctx, {
          seed: row * 100 + cane,
          x,
          width: 9 + near * 30,
          lean: side * -40 * next(),
          color,
          light,
          leaf,
          foot: 1170 + near * 360,
        });
      }
    });
    const ground = skyline({ seed: 20 + row, y: 1120 + near * 330, height: 40, width: 420, octaves: 3 });
    // Raises the ground towards the sides, by 24 at a distance of 200, so the path lies in a
    // shallow hollow.
    const floor = (x) => ground(x) - Math.abs(x - 480) * 0.12;
    const blades = [mix('#dfe8d6', '#b3c9a8', near), mix('#d2dfc8', '#98b38d', near)];
    grass(ctx, {
      seed: row,
      from: 1120 + near * 330,
      to: 1150 + near * 340,
      count: 700,
      height: [10 + near * 14, 20 + near * 40],
      colors: blades,
      // Removes the same base y that the grass starts from, leaving just the unevenness of the
      // floor. Change one and the other must follow.
      rise: (x) => floor(x) - 1120 - near * 330,
      width: 2 + near * 2,
    });
    brush.range({ top: floor, depth: 560, color: blades[0], haze: blades[1] });
    brush.mist(1130 + near * 150, 110 - near * 40, '#f8f9ee', 0.85 - near * 0.45, 5 + row);
  }
  path(brush, {
    seed: 1.2,
    from: 1150,
    to: HEIGHT,
    middle: 480,
    half: 120,
    swing: 130,
    turns: 1.6,
    deep: '#dcdcc0',
    light: '#fbfaee',
  });
  grass(ctx, {
    seed: 8,
    from: 1600,
    to: HEIGHT + 50,
    count: 1100,
    height: [20, 80],
    colors: ['#b3c9a8', '#9db793', '#86a47e'],
  });
}
