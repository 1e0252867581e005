import { HELPING_VERBS } from './en/helpingVerbs';
import { NAMED_WORDS } from './en/namedWords';
import { NOUNS } from './en/nouns';
import { PREPOSITIONS } from './en/prepositions';
import { SMALL_WORDS } from './en/smallWords';
import { VERBS } from './en/verbs';
import type { Homograph } from './homograph';

/** The first rule that fits counts: what the notes of lessons name goes first. */
export const HOMOGRAPHS: Homograph[] = [
  ...NAMED_WORDS,
  ...HELPING_VERBS,
  ...VERBS,
  ...NOUNS,
  ...PREPOSITIONS,
  ...SMALL_WORDS,
];
