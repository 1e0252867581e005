import { normalizeLearningLanguage, type UiLocale } from '../../../core/language';
import type { InlineLookup, LessonGloss } from '../../../core/records/word';
import { lookupKey, matchGloss, matchInlineLookup } from '../../../lang/glossMatching';
import type { LookupTokenAnalysis } from '../../../lang/lookupAnalysis';
import { findInBook } from './bookAnswer';
import { prioritizedLookupCandidates } from './dictionaryForm';
import { koreanContextIndependentMeaning, koreanOfflineMeaning } from './koreanGlossary';
import { hasPublicDictionary } from './wordSearch';

/** The word that the learner pressed, and where it stands. */
export interface LookupSelection {
  token: string;
  contextSentence: string;
  contextTranslation?: string;
}

/** What the card of a pressed word shows. */
export interface LookupPresentation {
  /** The word as pressed. */
  query: string;
  /** The dictionary form that the answer belongs to; a guess until there is one. */
  term: string;
  meaning: string | null;
  contextTranslation?: string;
  status: 'resolving' | 'ready' | 'missing';
  /** The interface language in which the meaning is written already. */
  contentLocale?: UiLocale;
  reading?: string;
  partOfSpeech?: string;
  detail?: string;
  parts?: InlineLookup['parts'] | null;
}

export function presentationFrom(
  { token, contextTranslation }: LookupSelection,
  term: string,
  meaning: string | null,
  more: Partial<LookupPresentation> = {},
): LookupPresentation {
  return { query: token, term, meaning, contextTranslation, status: meaning ? 'ready' : 'missing', ...more };
}

/** What a screen knows about the words of its texts. */
export interface PreparedAnswers {
  lookups: readonly InlineLookup[];
  glosses: readonly LessonGloss[];
}

/** What a stem needs to become the verb of a heading: 먹 is in 먹다, 見 in 見る. */
const VERB_ENDING: Record<string, string> = { kr: '다', ja: 'る' };

function matchPrepared(
  { lookups, glosses }: PreparedAnswers,
  analysis: LookupTokenAnalysis,
  language: string,
  sentence: string,
): InlineLookup | LessonGloss | undefined {
  const match = (form: Pick<LookupTokenAnalysis, 'originalToken' | 'preferredTerm'>) =>
    matchInlineLookup(lookups, form, sentence) ?? matchGloss(glosses, form, sentence);
  const direct = match(analysis);
  if (direct) return direct;
  const ending = VERB_ENDING[normalizeLearningLanguage(language)] ?? '';
  for (const term of prioritizedLookupCandidates(analysis)) {
    const found = match({ originalToken: term, preferredTerm: term + ending });
    if (found) return found;
  }
}

/**
 * A reading stands beside the form it belongs to: のみます is no reading of 飲む, gada none of 가요. Particles after it
 * change nothing. Korean words are read in their dictionary form, Japanese ones as they stood in the sentence.
 */
function readingFor(match: InlineLookup | LessonGloss, token: string, language: string): string | undefined {
  const code = normalizeLearningLanguage(language);
  if (code !== 'ja' && code !== 'kr') return match.reading;
  const { sourceToken, lookupTerm } =
    'lookupTerm' in match ? match : { sourceToken: match.lemma, lookupTerm: match.lemma };
  const form = code === 'kr' || sourceToken.startsWith(lookupTerm) ? lookupTerm : sourceToken;
  return lookupKey(token).startsWith(lookupKey(form)) ? match.reading : undefined;
}

function fromPrepared(
  match: InlineLookup | LessonGloss,
  selection: LookupSelection,
  language: string,
  locale: UiLocale,
): LookupPresentation {
  const english = locale === 'en' && match.meaningEn?.trim() ? match.meaningEn : null;
  // A word may have been explained for another sentence, whose translation would mislead here.
  const isFromHere =
    !match.contextSentence || lookupKey(match.contextSentence) === lookupKey(selection.contextSentence);
  return presentationFrom(
    selection,
    'lookupTerm' in match ? match.lookupTerm : match.lemma,
    english ?? (match.meaning || null),
    {
      contextTranslation: (isFromHere && match.contextTranslation) || selection.contextTranslation,
      contentLocale: match.contentLocale,
      reading: readingFor(match, selection.token, language),
      partOfSpeech: match.partOfSpeech,
      detail: match.detail,
      parts: 'parts' in match ? match.parts : null,
    },
  );
}

function fromKoreanGlossary(
  selection: LookupSelection,
  analysis: LookupTokenAnalysis,
  locale: UiLocale,
): LookupPresentation | null {
  for (const term of prioritizedLookupCandidates(analysis)) {
    const read = term.length > 2 ? koreanOfflineMeaning : koreanContextIndependentMeaning;
    const meaning = read(term, locale);
    if (meaning) return presentationFrom(selection, term, meaning);
  }
  return null;
}

/** The answer that needs no network, or null. */
export function preparedPresentation(
  selection: LookupSelection,
  analysis: LookupTokenAnalysis,
  language: string,
  prepared: PreparedAnswers,
  locale: UiLocale,
): LookupPresentation | null {
  const match = matchPrepared(prepared, analysis, language, selection.contextSentence);
  if (match) return fromPrepared(match, selection, language, locale);
  if (normalizeLearningLanguage(language) === 'kr') return fromKoreanGlossary(selection, analysis, locale);
  // The public dictionary has no words of the other languages, so a guest would find nothing.
  const known = hasPublicDictionary(language) ? undefined : findInBook(analysis);
  return known ? fromPrepared(known, selection, language, locale) : null;
}
