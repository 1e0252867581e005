/*
 * Joins the French verb, noun and small-word rules into one list.
 */
import { NOUNS } from './fr/nouns';
import { SMALL_WORDS } from './fr/smallWords';
import { VERBS } from './fr/verbs';
import type { Homograph } from './homograph';

export const HOMOGRAPHS: Homograph[] = [...VERBS, ...NOUNS, ...SMALL_WORDS];
