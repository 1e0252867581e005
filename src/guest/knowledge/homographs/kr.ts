import type { Homograph } from './homograph';
import { AFTER_VERBS } from './kr/afterVerbs';
import { NAMED_ENDINGS } from './kr/namedEndings';
import { NOUNS } from './kr/nouns';
import { NUMBERS } from './kr/numbers';
import { SMALL_WORDS } from './kr/smallWords';
import { VERBS } from './kr/verbs';
import { WORD_PARTS } from './kr/wordParts';

/** The first rule that fits counts: “두 달” is two months, and any other 달 is decided by the rules for nouns. */
export const HOMOGRAPHS: Homograph[] = [
  ...WORD_PARTS,
  ...NAMED_ENDINGS,
  ...NUMBERS,
  ...NOUNS,
  ...AFTER_VERBS,
  ...VERBS,
  ...SMALL_WORDS,
];
