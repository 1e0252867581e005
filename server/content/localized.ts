import { bilingualText } from '../../src/i18n/bilingualText';
import { loadAllPhrases } from '../../src/i18n/traditional/chineseContent';

// A server answers learners of every interface language.
await loadAllPhrases();

export const textIn = bilingualText;
