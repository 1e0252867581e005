import type { GuideBox } from '../guides/guideStroke';
import type { ThaiInkGlyph } from './thaiInk';

/** Takes a letter from its own square into a box. */
export function letterTransform({ box: [left, top, width, height] }: ThaiInkGlyph, box: GuideBox): string {
  const [scaleX, scaleY] = [box.w / width, box.h / height];
  return `matrix(${scaleX} 0 0 ${scaleY} ${box.x - left * scaleX} ${box.y - top * scaleY})`;
}
