/*
 * Joins the Spanish rules: verbs first, then nouns, then small words.
 */
import { NOUNS } from './es/nouns';
import { SMALL_WORDS } from './es/smallWords';
import { VERBS } from './es/verbs';
import type { Homograph } from './homograph';

export const HOMOGRAPHS: Homograph[] = [...VERBS, ...NOUNS, ...SMALL_WORDS];
