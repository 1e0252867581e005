const PRONOUN = "(?:(?:me|te|se|nous|vous|le|la|les|lui|leur|en|y) |[mtsl]')";
const BEHIND_SUBJECT = new RegExp(
  `(?:^|[^\\p{L}-])(?:(?:je|tu|il|elle|on|qui) (?:ne |n')?${PRONOUN}*|ne ${PRONOUN}*|(?:me|te|se) )$`,
  'iu',
);
const BEGINS = /(?:^|[.!?,:;…–-]) *$/;
const BEFORE_OBJECT =
  /^(?:-(?:moi|toi|nous|les?|la|lui|leur)| (?:pas|donc|bien|les?|la|ce|cette|ces|une?|[mt](?:on|a|es)|[nv]os|tout) | l')/;

/**
 * The verb that a word is behind its subject, or at the beginning before its object, if there is such a verb: “Elle
 * annonce son départ” and “Annonce-lui la nouvelle” are no advertisements.
 */
export function verbBeside(word: string, before: string, after: string): string | undefined {
  const isVerb = BEHIND_SUBJECT.test(before) || (BEGINS.test(before) && BEFORE_OBJECT.test(after));
  return isVerb && /..es?$/.test(word) ? word.replace(/s?$/, 'r') : undefined;
}
