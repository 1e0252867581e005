import type { KanjiStrokeCatalog } from './kanjiStrokes';

export const kanjiStrokeCatalog = (): KanjiStrokeCatalog | null => null;
