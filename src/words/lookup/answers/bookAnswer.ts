import type { InlineLookup } from '../../../core/records/word';
import { matchInlineLookup } from '../../../lang/glossMatching';
import type { LookupTokenAnalysis } from '../../../lang/lookupAnalysis';
import { builtInStudyWords } from '../../../learning/forms/guestWords';
import { studyLookupsFromWord } from '../studyLookups';

/** The built-in book explains its words and all that stands beside them in its sentences. */
export const findInBook = (analysis: LookupTokenAnalysis): InlineLookup | undefined =>
  matchInlineLookup(builtInStudyWords().flatMap(studyLookupsFromWord), analysis);
