import type { Spelling } from './vocabulary';

/** The first part of a German verb, which goes to the end: Ich stehe um sechs auf. */
const PARTS =
  'ab|an|auf|aus|ein|fern|fest|her|hin|kennen|los|mit|nach|raus|rein|statt|teil|um|vorbei|vor|weg|weiter|zurück|zu';
const PART = new RegExp(`^(?:${PARTS})$`);
const AT_END = new RegExp(`(?<= )(?:${PARTS})$`);
const AT_BEGINNING = new RegExp(`^(?:${PARTS})(?=.{4})`);

export const isVerbPart = (word: string): boolean => PART.test(word);

/** The clause around a place, without the marks at its ends. */
function clauseAround(sentence: string, place: number): string {
  const before = sentence.slice(0, place).split(/[,.!?:;]|(?<= )(?:und(?! zu )|oder|aber|denn) /);
  const after = sentence.slice(place).split(/[,.!?:;]| (?:und(?! zu )|oder|aber|denn|als|wie) /);
  return `${before.at(-1)}${after[0]}`.trim();
}

/** The verb to which a word of such a clause belongs, whether the verb itself is pressed or its part. */
export function separatedVerb(
  token: string,
  sentence: string,
  place: number,
  find: (word: string) => Spelling | undefined,
): Spelling | undefined {
  if (place < 0) return undefined;
  const clause = clauseAround(sentence, place);
  const part = AT_END.exec(clause)?.[0];
  if (!part) return undefined;
  const words = token === part ? clause.split(' ').slice(0, -1) : [token];
  for (const word of words) {
    const base = find(word.charAt(0).toLowerCase() + word.slice(1)) ?? find(word);
    if (base?.senses[0]?.class !== 'v') continue;
    // Texts often explain “rufe” as anrufen; with “zurück” it is zurückrufen.
    const whole: Spelling | undefined = base.word.startsWith(part)
      ? base
      : (find(part + base.word) ?? find(part + base.word.replace(AT_BEGINNING, '')));
    if (whole?.word.startsWith(part) && whole.senses[0]?.class === 'v') return whole;
  }
  return undefined;
}
