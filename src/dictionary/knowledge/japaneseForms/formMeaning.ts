import type { Bilingual } from '../../../data/wordFile';
import type { Press } from '../pressedWord';
import type { Sense } from '../vocabulary';
import { formed } from './formed';
import { negated } from './negated';

/** What a Japanese form makes of a meaning: 食べたい is to want to eat, and 食べない not to eat. */
export const formMeaning = (press: Press, word: string, sense: Sense): Bilingual | undefined =>
  negated(press, word, sense) ?? formed(press, word, sense);
