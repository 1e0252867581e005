import { HEIGHT, mix, skyline, WIDTH } from '../brush.mjs';
import { random } from '../noise.mjs';
import { bamboo, grass } from '../plants.mjs';

export default function bambooFireflies(brush) {
  const { ctx } = brush;
  brush.wash([
    [0, '#0f150c'],
    [0.4, '#202c19'],
    [0.62, '#344327'],
    [1, '#12190e'],
  ]);
  brush.glow(500, 780, 560, '#8aa364', 0.32);
  const next = random(13);
  for (let row = 0; row < 5; row++) {
    const near = row / 4;
    const color = mix('#33432a', '#131b10', near);
    const light = mix('#415336', '#2f4024', near);
    const free = 80 + near * 270;
    brush.softly(1.6 - near * 1.2, 0.92, (layer) => {
      for (let cane = 0; cane < 24 - row * 4; cane++) {
        const side = cane % 2 ? 1 : -1;
        const x = 470 + side * (free + next() * (WIDTH * 0.62 - free));
        bamboo(layer.ctx, {
          seed: row * 70 + cane,
          x,
          width: 9 + near * 30,
          lean: side * -46 * next(),
          color,
          light,
          leaf: [color, light, mix(light, '#93a96f', 0.18)],
          foot: 1190 + near * 380,
        });
      }
    });
    const ground = skyline({ seed: 30 + row, y: 1130 + near * 330, height: 40, width: 420, octaves: 3 });
    const floor = (x) => ground(x) - Math.abs(x - 470) * 0.12;
    brush.range({
      top: floor,
      depth: 560,
      color: mix('#2b3922', '#10170c', near),
      haze: mix('#26331e', '#0d120a', near),
    });
    brush.mist(1130 + near * 150, 110 - near * 40, '#6f8553', 0.3 - near * 0.22, 5 + row);
  }
  grass(ctx, {
    seed: 8,
    from: 1480,
    to: HEIGHT + 60,
    count: 2400,
    height: [20, 110],
    colors: ['#25321d', '#18210f', '#0e140a'],
  });
  fireflies(brush, next);
}

function fireflies(brush, next) {
  for (let at = 0; at < 74; at++) {
    const near = next() ** 2;
    const x = next() * WIDTH;
    const y = 620 + next() * 900;
    const size = 1.2 + near * 3.2;
    brush.glow(x, y, size * 10, '#c9d67e', 0.35 + near * 0.2);
    brush.disc(x, y, size, '#f3f5c4', 0.85, 0.5);
  }
}
