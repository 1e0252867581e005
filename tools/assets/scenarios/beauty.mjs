import { backdrop, box, disc, glow, oval, shape, stroke, times } from './shapes.mjs';

const flower = (x, y, size, color) =>
  stroke(`M${x} ${y} Q${x - 8} ${y + 50} ${536 + (x - 536) * 0.3} 300`, '#7f9d77', 4) +
  times(6, (i) =>
    oval(x, y - size * 0.8, size * 0.5, size * 0.8, color, `transform="rotate(${i * 60} ${x} ${y})"`),
  ) +
  disc(x, y, size * 0.42, '#f6cf7a');

// A dressing table in soft light.
export default [
  backdrop('wall', '#f6ddd6', '#fbeee7'),
  glow('lamps', 286, 168, 210, '#fffaf0', 0.9),
  disc(286, 166, 128, '#d9b08c'),
  disc(286, 166, 116, '#eaf1f2'),
  shape('M214 214 Q250 96 350 80 Q300 150 262 262 Q230 248 214 214Z', '#f7fbfb'),
  times(10, (i) => {
    const angle = (i / 10) * Math.PI * 2;
    return disc(286 + Math.cos(angle) * 122, 166 + Math.sin(angle) * 122, 7, '#fff6d8');
  }),
  box(258, 284, 56, 34, '#d9b08c', 4),
  box(0, 312, 640, 115, '#e7c3b2'),
  box(0, 312, 640, 9, '#f3d8ca'),
  // Bottles, a jar, a lipstick and a brush.
  box(70, 232, 54, 98, '#a9c6b5', 12),
  box(84, 206, 26, 28, '#f8f1e6', 4),
  box(80, 262, 34, 34, '#f8f1e6', 3),
  box(138, 262, 44, 68, '#f2b8a2', 10),
  box(149, 240, 22, 24, '#c98c74', 4),
  oval(404, 318, 50, 12, '#c59a8b'),
  box(358, 284, 92, 38, '#fdf8f0', 12),
  box(354, 270, 100, 20, '#d9b08c', 8),
  box(206, 356, 26, 44, '#4f4650', 4),
  box(209, 336, 20, 22, '#d9b08c', 2),
  shape('M211 336 V316 L227 308 V336Z', '#c44f4f'),
  stroke('M330 392 L412 360', '#8a5a48', 8),
  shape('M404 350 L446 338 Q452 356 428 372 L412 372Z', '#e8a7a0'),
  flower(500, 196, 22, '#e99a9a'),
  flower(556, 164, 24, '#f4c4b8'),
  flower(588, 224, 19, '#d98484'),
  shape('M500 286 H574 L562 348 Q537 358 512 348Z', '#9db7c4'),
].join('');
