// Lengths count UTF-16 units: a Chinese character is one.

const ROOM = 12;

/** The meaning in one glance: without its asides when it is long, and then cut. */
export function shortMeaning(meaning: string): string {
  const whole = meaning.replace(/\s+/g, ' ').trim();
  if (whole.length <= ROOM) return whole;
  const short = whole.replace(/[（(][^）)]*[）)]/g, '').trim() || whole;
  if (short.length <= ROOM) return short;
  // A character of two units stays in one piece.
  return `${short.slice(0, ROOM - 1).replace(/[\ud800-\udbff]$/, '')}…`;
}

/** The senses of an explanation that numbers them ①, ②; null when there is nothing to list. */
export function numberedSenses(explanation: string): string[] | null {
  const senses = explanation
    .split(/[①-⑫]/)
    .map((sense) => sense.replace(/^[；;。，,\s]+|[；;。，,\s]+$/g, ''))
    .filter(Boolean);
  return senses.length > 1 ? senses : null;
}
