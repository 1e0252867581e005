import { bilingualText } from '../../src/i18n/bilingualText';
import { loadTraditional } from '../../src/i18n/traditional/chineseContent';

// A server answers learners of every interface language.
await loadTraditional();

export const textIn = bilingualText;
