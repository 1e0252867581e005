import { NAMED_WORDS } from './en/namedWords';
import { NOUNS } from './en/nouns';
import { SMALL_WORDS } from './en/smallWords';
import { VERBS } from './en/verbs';
import type { Homograph } from './homograph';

/** The first rule that fits counts: what the notes of lessons name goes first. */
export const HOMOGRAPHS: Homograph[] = [...NAMED_WORDS, ...VERBS, ...NOUNS, ...SMALL_WORDS];
