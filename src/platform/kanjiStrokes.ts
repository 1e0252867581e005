import { hostModule } from './hostModule';

export interface KanjiStrokeCatalog {
  /** The strokes of one character in writing order, in the form of the writing guides; empty when there are none. */
  getStrokes(char: string): Promise<unknown[]>;
}

export const kanjiStrokeCatalog = (): KanjiStrokeCatalog | null =>
  hostModule<KanjiStrokeCatalog>('KanjiStrokeCatalog');
