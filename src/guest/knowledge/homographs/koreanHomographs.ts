import type { Homograph } from './homograph';
import { NAMED_ENDINGS } from './korean/namedEndings';
import { NOUNS } from './korean/nouns';
import { NUMBERS } from './korean/numbers';
import { SMALL_WORDS } from './korean/smallWords';
import { VERBS } from './korean/verbs';

/** The first rule that fits counts: “두 달” is two months, and any other 달 is decided by the rules for nouns. */
export const KOREAN_HOMOGRAPHS: Homograph[] = [
  ...NAMED_ENDINGS,
  ...NUMBERS,
  ...NOUNS,
  ...VERBS,
  ...SMALL_WORDS,
];
