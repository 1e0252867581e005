import { NAMED_WORDS } from './english/namedWords';
import { NOUNS } from './english/nouns';
import { SMALL_WORDS } from './english/smallWords';
import { VERBS } from './english/verbs';
import type { Homograph } from './homograph';

/** The first rule that fits counts. All rules of a word stand in one file, but for what the notes of lessons name. */
export const ENGLISH_HOMOGRAPHS: Homograph[] = [...NAMED_WORDS, ...VERBS, ...NOUNS, ...SMALL_WORDS];
