import type { InlineLookup } from '../../../core/records/word';
import { builtInEntries, builtInWord } from '../../../guest/guestContent';
import { matchInlineLookup } from '../../../lang/glossMatching';
import type { LookupTokenAnalysis } from '../../../lang/lookupAnalysis';
import { toClassroomWord } from '../../../learning/forms/toClassroomWord';
import { studyLookupsFromWord } from '../studyLookups';

/** The built-in book explains its words and all that stands beside them in its sentences. */
export const findInBook = (analysis: LookupTokenAnalysis): InlineLookup | undefined =>
  matchInlineLookup(
    builtInEntries().flatMap((entry) => studyLookupsFromWord(toClassroomWord(builtInWord(entry)))),
    analysis,
  );
