import type { LanguageCode } from '../../src/core/language';
import { bilingualTexts } from '../../src/dictionary/bilingualTexts';
import { placesOf } from '../../src/lang/wordPlaces';

// What one text says of another.

/** A right line, wherever authors write one. */
const LINES = ['text', 'target', 'example', 'sentence'];
/** What somebody gets wrong, as written; a text in two languages tells of an error instead. */
const ERRORS = ['mistake', 'wrong'];

// A capital may be the very error.
const bare = (line: string) => line.trim().replace(/[.。!！?？]+$/u, '');

function* textsOf(value: unknown): Generator<[kind: 'line' | 'error', text: string]> {
  if (typeof value !== 'object' || value === null) return;
  const { options, answer } = value as { options?: unknown[]; answer?: number };
  const right = answer === undefined ? undefined : options?.[answer];
  if (typeof right === 'string') yield ['line', right];
  for (const [name, member] of Object.entries(value)) {
    if (typeof member !== 'string') yield* textsOf(member);
    else if (LINES.includes(name)) yield ['line', member];
    else if (ERRORS.includes(name)) yield ['error', member];
  }
}

/** Lines that one file of a language teaches and another calls a typical error. */
export function contradictions(files: ReadonlyMap<string, unknown>): [place: string, what: string][] {
  const errors = new Map<string, string>();
  const lines: [place: string, line: string][] = [];
  for (const [place, file] of files) {
    for (const [kind, text] of textsOf(file)) {
      if (kind === 'error') errors.set(bare(text), place);
      else lines.push([place, bare(text)]);
    }
  }
  return lines.flatMap(([place, line]): [string, string][] => {
    const critic = errors.get(line);
    return critic === undefined ? [] : [[place, `“${line}” is a typical error in ${critic}`]];
  });
}

export interface Taught {
  /** The words, as they stand in the text that claims them. */
  words: readonly string[];
  content: unknown;
}

/** A clause that calls a word known: 就是刚学的 ดี. */
const CLAIM = /[^，。；：！？]*(?:刚学|学过|刚认识)[^，。；！？]*/gu;

/** Whoever reads “just learned” has to have learned it: each claim about a word that comes later. */
export function earlyClaims(
  course: readonly Taught[],
  language: LanguageCode,
): [index: number, what: string][] {
  return course.flatMap(({ content }, i): [number, string][] => {
    const claims = Array.from(bilingualTexts(content), ([, { zh = '' }]) => zh.match(CLAIM) ?? []).flat();
    if (claims.length === 0) return [];
    // Chinese itself has the words that are written with its characters alone.
    const later = course
      .slice(i + 1)
      .flatMap(({ words }) => words)
      .filter((word) => /[^\p{Script=Han}]/u.test(word));
    return claims.flatMap((claim) =>
      later
        .filter((word) => placesOf(word.toLowerCase(), claim.toLowerCase(), language).length > 0)
        .map((word): [number, string] => [i, `“${claim}”: ${word} comes later`]),
    );
  });
}
