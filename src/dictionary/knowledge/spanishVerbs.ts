import { mayBeFormOf } from '../../lang/forms/spanishVerbs';
import { isFormOf } from '../../lang/forms/wordForms';
import { findAround, type Press } from './pressedWord';
import type { Spelling, Vocabulary } from './vocabulary';

/** Only a verb follows these: “me cuenta” is no bill, and “se entera” not entire. */
const AFTER_PRONOUN = /(?:^|[^\p{L}])(?:[mts]e|n?os|les?) $/iu;
/** An adjective may follow these: “lo bueno”, “yo solo”. But no noun does. */
const AFTER_SUBJECT = /(?:^|[^\p{L}])(?:lo|no|yo|tú|él|ella|usted|ell[oa]s|quién|nunca) $/iu;
/** “Si lo hubieras dicho”: here dicho is no saying. After “había” may stand a noun: “había ruido”. */
const AFTER_HABER =
  /(?:^|[^\p{L}])(?:h(?:e|as?|emos|an)|h(?:ab(?:ía|rí?á?)|ay[aá]|ubi[eé]ra)(?:s|n|mos)|(?:[mts]e|nos|l[aeo]s?) h(?:ab|ay|ub)\p{L}+|haber(?:[mts]e|nos|l[aeo]s?)?) $/iu;
/** “Firma el papel”: a noun would have its article. */
const BEGINNING = /(?:^|[.:;!?¡¿…] ?|[^\p{L}]y )$/iu;
const BEFORE_OBJECT = /^ (?:el|l[ao]s?|una?|mi|tu|su|est[ea]|es[ea])s? \p{L}/iu;

/** Whether the sentence has a verb here, though the word may also be a noun or an adjective. */
function isVerbHere(press: Press, wordClass: string): boolean {
  const at = findAround(press, '');
  if (at < 0 || (wordClass !== 'n' && wordClass !== 'adj')) return false;
  const [before, after] = [press.sentence.slice(0, at), press.sentence.slice(at + press.token.length)];
  if (AFTER_PRONOUN.test(before) || (AFTER_HABER.test(before) && /[dtsj]o$|cho$/.test(press.token))) return true;
  const isBeginning = BEGINNING.test(before) && BEFORE_OBJECT.test(after);
  return wordClass === 'n' && (AFTER_SUBJECT.test(before) || isBeginning);
}

const isVerb = ({ word, senses }: Spelling) => senses[0]?.class === 'v' && !word.includes(' ');

/** No rule of the dictionary forms “muero” or “piensen”. Where two verbs might, it stays open. */
function irregularVerb(token: string, words: readonly Spelling[]): Spelling[] {
  const verbs = /^\p{Ll}{4,}$/u.test(token) ? words.filter(({ word }) => mayBeFormOf(token, word)) : [];
  return verbs.length === 1 ? verbs : [];
}

/** The Spanish verb where a sentence can only have one; otherwise what was found. */
export function verbsWhereNeeded(press: Press, found: Spelling[], { words }: Vocabulary): Spelling[] {
  const isUnknown = found.length === 0;
  if (!isUnknown && !isVerbHere(press, found[0]?.senses[0]?.class ?? '')) return found;
  const verbs = [...words.values()].filter(isVerb);
  if (isUnknown) return irregularVerb(press.token, verbs);
  const text = press.token.toLowerCase();
  const isRegular = ({ word, forms }: Spelling) =>
    isFormOf(text, { word: word.replace(/se$/, ''), class: 'v', forms }, 'es');
  const verb = verbs.find(isRegular) ?? verbs.find(({ word }) => mayBeFormOf(text, word));
  return verb ? [verb] : found;
}
