/*
 * Joins the Russian verb, noun and small-word entries in one array, in that order.
 */
import type { Homograph } from './homograph';
import { NOUNS } from './ru/nouns';
import { SMALL_WORDS } from './ru/smallWords';
import { VERBS } from './ru/verbs';

export const HOMOGRAPHS: Homograph[] = [...VERBS, ...NOUNS, ...SMALL_WORDS];
