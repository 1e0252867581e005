import { apiClient } from '../../../core/api/apiClient';
import { normalizeLearningLanguage, type UiLocale } from '../../../core/language';
import { isFormOf } from '../../../lang/forms/wordForms';
import type { LookupTokenAnalysis } from '../../../lang/lookupAnalysis';
import { resolveMeaningOnce } from '../../../learning/meaning/resolveMeaning';
import { prioritizedLookupCandidates } from './dictionaryForm';
import { type LookupPresentation, type LookupSelection, presentationFrom } from './lookupPresentation';
import { hasPublicDictionary, type SearchLanguage, searchCandidates, searchGloss } from './wordSearch';

function searchLanguage(code: string): SearchLanguage {
  const isOwn = hasPublicDictionary(code);
  return { code: isOwn ? normalizeLearningLanguage(code) : 'kr', isOwn };
}

/** The noun in a Korean verb: 만족하다 has 만족. */
const nounIn = (word: string): string => word.replace(/(?<=..)(?:하|되|시키)다$/, '');

/** Asks the public dictionary and then, for a signed-in learner, the server. Stops when the signal says so. */
export async function lookUpOnline(
  selection: LookupSelection,
  analysis: LookupTokenAnalysis,
  language: string,
  locale: UiLocale,
  signal: AbortSignal,
): Promise<LookupPresentation> {
  const { originalToken } = analysis;
  const preferred = analysis.preferredTerm || originalToken;
  const missing = presentationFrom(selection, preferred, null);

  // The dictionary often has part of a word as another word: 해 of 해요 is the sun.
  // It may know a noun by its verb only.
  const isWord = (found: string) =>
    [found, nounIn(found)].some((word) => isFormOf(originalToken, { word }, language));
  const asked = prioritizedLookupCandidates(analysis);
  const hit = await searchCandidates(asked, searchLanguage(language), isWord, signal);
  const translation = hit && searchGloss(hit);
  if (translation) {
    return presentationFrom(selection, hit.word, translation, {
      reading: (language === 'kr' && hit.pronunciation) || hit.reading,
      partOfSpeech: hit.hinshi,
    });
  }

  if (signal.aborted) return missing;
  const token = await apiClient.getAuthToken().catch(() => null);
  if (!token) return missing;

  for (const lookupTerm of new Set([hit?.word, preferred, originalToken])) {
    if (signal.aborted) return missing;
    if (!lookupTerm || !isWord(lookupTerm)) continue;
    const request = {
      sourceToken: originalToken,
      lookupTerm,
      language,
      contextSentence: selection.contextSentence,
      contextTranslation: selection.contextTranslation ?? '',
    };
    const { meaning, detail, reading, partOfSpeech } = await resolveMeaningOnce(request, undefined, locale);
    if (meaning) {
      return presentationFrom(selection, lookupTerm, meaning, {
        detail: detail ?? undefined,
        reading: reading ?? undefined,
        partOfSpeech: partOfSpeech ?? undefined,
      });
    }
  }
  return missing;
}
