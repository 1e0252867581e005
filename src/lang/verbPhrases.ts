import { mayBeFormOf } from './forms/spanishVerbs';
import type { LookupPiece } from './lookupPieces';
import { type WordIndex, wordAt, wordIndex } from './wordIndex';

/** Spanish expressions that begin with a verb, by the words after it: “el pelo” has tomar. */
export interface VerbPhrases {
  ends: WordIndex;
  verbs: ReadonlyMap<string, readonly string[]>;
}

const PHRASE = /^(\p{Ll}*[aeií]r(?:se)?) (.+)$/u;

/** “Hacerse cargo de” is also “hacerse cargo del”. */
const LAST_WORD = /(?<=(?:^| )(?:de|a))$/;

export function verbPhrases(words: readonly string[]): VerbPhrases {
  const verbs = new Map<string, string[]>();
  for (const word of words) {
    const [, verb = '', end = ''] = PHRASE.exec(word) ?? [];
    for (const one of end ? new Set([end, end.replace(LAST_WORD, 'l')]) : [])
      verbs.set(one, [...(verbs.get(one) ?? []), verb]);
  }
  return { ends: wordIndex(verbs.keys()), verbs };
}

/** “Da mucha pena” is “dar pena” all the same. */
const BETWEEN =
  /^ (?:(?:much[oa]s?|ning[uú]na?|muy|tant[oa]s?|tan|bastante|demasiad[oa]|más|ya|siempre|también) )?/;

/** Whether a text is such an expression, whatever the form of its verb. */
export function isVerbPhrase(text: string, phrase: string): boolean {
  const [, verb = '', end = ''] = PHRASE.exec(phrase) ?? [];
  const [form = ''] = text.split(' ', 1);
  const after = text.slice(form.length);
  const rest = [after.slice(1), after.replace(BETWEEN, '')];
  return (
    !!end && rest.some((one) => one.replace(/(?<= de| a|^de|^a)l$/, '') === end) && mayBeFormOf(form, verb)
  );
}

/** “Se ha quedado sin pan” and “quedarte sin pan” are quedarse; “quedan sin hacer” is not. */
const AFTER_PRONOUN =
  /(?:^|[^\p{L}])(?:[mts]e|n?os) (?:(?:[mts]e|n?os|l[aeo]s?|h\p{L}+|v[aoy]\p{L}*|ib\p{L}+|p[ou]\p{L}+|quier\p{L}+|a|est\p{L}+) ){0,3}$/u;
const WITH_PRONOUN = /.(?:[mts]e|(?<!m)os)$/;

/** Where the expression ends whose verb stands between two places of the text. */
function endOfPhrase(text: string, start: number, after: number, { ends, verbs }: VerbPhrases) {
  const form = text.slice(start, after);
  const fits = (verb: string) =>
    mayBeFormOf(form, verb) &&
    (!verb.endsWith('se') || WITH_PRONOUN.test(form) || AFTER_PRONOUN.test(text.slice(0, start)));
  const between = BETWEEN.exec(text.slice(after))?.[0] ?? '';
  for (const from of between ? [after + 1, after + between.length] : []) {
    const isWhole = (end: string) => !/\p{L}/u.test(text[from + end.length] ?? '');
    const end = wordAt(ends, text, from, (one) => isWhole(one) && !!verbs.get(one)?.some(fits));
    if (end) return from + end.length;
  }
  return undefined;
}

/** The same pieces, in which such expressions stay whole. */
export function joinVerbPhrases(pieces: LookupPiece[], phrases: VerbPhrases): LookupPiece[] {
  if (phrases.verbs.size === 0) return pieces;
  const shown = pieces.map(({ value }) => value).join('');
  const text = shown.toLowerCase();
  // Some rare letters become longer in lower case, and the places in the text would no longer fit.
  if (text.length !== shown.length) return pieces;
  const joined: LookupPiece[] = [];
  let place = 0;
  for (let at = 0; at < pieces.length; at += 1) {
    let { kind, value } = pieces[at] as LookupPiece;
    const end = kind === 'token' ? endOfPhrase(text, place, place + value.length, phrases) : undefined;
    let last = at;
    let whole = value;
    while (end !== undefined && place + whole.length < end) whole += pieces[++last]?.value ?? '';
    // Another known phrase may reach beyond the end of this one.
    if (place + whole.length === end) [value, at] = [whole, last];
    joined.push({ kind, value });
    place += value.length;
  }
  return joined;
}
