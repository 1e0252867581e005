import { hostModule } from './hostModule';
import type { PenStroke } from './strokeNumbers';

export interface KanjiStrokeCatalog {
  /** The strokes of one character in writing order, in a unit cell; empty when there are none. */
  getStrokes(char: string): Promise<PenStroke[]>;
}

export const kanjiStrokeCatalog = (): KanjiStrokeCatalog | null =>
  hostModule<KanjiStrokeCatalog>('KanjiStrokeCatalog');
