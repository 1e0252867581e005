// Lengths count UTF-16 units: a Chinese character is one.

/** A word takes two characters in Chinese and eight letters in English. */
const ROOM = { chinese: 12, english: 48 };

/** It may hold brackets of the other kind: “（-(으)ㄹ 거예요）会”. English parts it from the word by a blank. */
const ASIDE = / ?(?:（[^）]*）|\([^)]*\))/g;

/** The senses without their asides, such as “打（球）”. One that has nothing else keeps it: “那；（引出后面的话）”. */
const withoutAsides = (senses: string): string =>
  senses.replace(/(?:（[^）]*）|\([^)]*\)|[^；;])+/g, (sense) => {
    const bare = sense.replace(ASIDE, '');
    return bare.trim() ? bare : sense;
  });

/** The meaning in one glance: without its asides when it is long, and then cut. */
export function shortMeaning(meaning: string, writtenIn: keyof typeof ROOM = 'chinese'): string {
  const room = ROOM[writtenIn];
  const whole = meaning.replace(/\s+/g, ' ').trim();
  if (whole.length <= room) return whole;
  const short = withoutAsides(whole).trim();
  if (short.length <= room) return short;
  // A character of two units stays in one piece.
  return `${short.slice(0, room - 1).replace(/[\ud800-\udbff]$/, '')}…`;
}

/** The senses of an explanation that numbers them ①, ②; null when there is nothing to list. */
export function numberedSenses(explanation: string): string[] | null {
  const senses = explanation
    .split(/[①-⑫]/)
    .map((sense) => sense.replace(/^[；;。，,\s]+|[；;。，,\s]+$/g, ''))
    .filter(Boolean);
  return senses.length > 1 ? senses : null;
}
