import type { Homograph } from './homograph';
import { NUMBERS } from './ja/numbers';
import { SMALL_WORDS } from './ja/smallWords';
import { VERBS } from './ja/verbs';

/** The first rule that fits counts: in 休館とする something is set, and only any other として is “as”. */
export const HOMOGRAPHS: Homograph[] = [...NUMBERS, ...VERBS, ...SMALL_WORDS];
