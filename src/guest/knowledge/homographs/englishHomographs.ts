import { NAMED_WORDS } from './english/namedWords';
import { NOUNS } from './english/nouns';
import { SMALL_WORDS } from './english/smallWords';
import { VERB_PHRASES } from './english/verbPhrases';
import { VERBS } from './english/verbs';
import type { Homograph } from './homograph';

/** The first rule that fits counts: what the notes of lessons name and phrases go before single words. */
export const ENGLISH_HOMOGRAPHS: Homograph[] = [
  ...NAMED_WORDS,
  ...VERB_PHRASES,
  ...VERBS,
  ...NOUNS,
  ...SMALL_WORDS,
];
