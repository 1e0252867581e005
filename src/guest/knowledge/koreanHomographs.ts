import type { Homograph } from './homograph';
import { NOUNS } from './korean/nouns';
import { NUMBERS } from './korean/numbers';
import { SMALL_WORDS } from './korean/smallWords';
import { VERBS } from './korean/verbs';

/** The first that fits holds: “두 달” are two months, and any other 달 is what the noun says. */
export const KOREAN_HOMOGRAPHS: Homograph[] = [...NUMBERS, ...NOUNS, ...VERBS, ...SMALL_WORDS];
