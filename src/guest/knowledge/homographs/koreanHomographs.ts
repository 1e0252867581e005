import type { Homograph } from './homograph';
import { AFTER_VERBS } from './korean/afterVerbs';
import { NAMED_ENDINGS } from './korean/namedEndings';
import { NOUNS } from './korean/nouns';
import { NUMBERS } from './korean/numbers';
import { SMALL_WORDS } from './korean/smallWords';
import { VERBS } from './korean/verbs';
import { WORD_PARTS } from './korean/wordParts';

/** The first rule that fits counts: “두 달” is two months, and any other 달 is decided by the rules for nouns. */
export const KOREAN_HOMOGRAPHS: Homograph[] = [
  ...WORD_PARTS,
  ...NAMED_ENDINGS,
  ...NUMBERS,
  ...NOUNS,
  ...AFTER_VERBS,
  ...VERBS,
  ...SMALL_WORDS,
];
