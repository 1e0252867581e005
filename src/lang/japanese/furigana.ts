import { romajiToHiragana } from './romaji';

// Japanese texts carry the readings of their kanji: {漢字|かんじ}. A base alone, {漢字}, stands for itself.

export type FuriganaSegment =
  { kind: 'text'; text: string } | { kind: 'ruby'; base: string; reading: string };

export interface ExampleDisplay {
  annotated: string;
  segments: FuriganaSegment[];
  copyText: string;
}

const WITH_READING = /\{([^|{}]+)\|([^{}]*)\}/;
const MARK = /\{([^|{}]+)(?:\|([^{}]*))?\}/g;

export function stripFurigana(text: string): string;
export function stripFurigana(text: string | null | undefined): string | null | undefined;
export function stripFurigana(text: string | null | undefined): string | null | undefined {
  return text ? text.replace(MARK, '$1') : text;
}

export const hasFuriganaMarkup = (text: string | null | undefined): boolean => WITH_READING.test(text ?? '');

export function parseFuriganaSegments(text: string | null | undefined): FuriganaSegment[] {
  const segments: FuriganaSegment[] = [];
  let end = 0;
  const addText = (part: string) => {
    if (part) segments.push({ kind: 'text', text: part });
  };
  for (const mark of (text ?? '').matchAll(MARK)) {
    const [whole, base = '', reading] = mark;
    addText((text ?? '').slice(end, mark.index));
    if (reading === undefined) addText(base);
    else segments.push({ kind: 'ruby', base, reading });
    end = mark.index + whole.length;
  }
  addText((text ?? '').slice(end));
  return segments;
}

const LATIN = /[A-Za-zĀāĒēĪīŌōŪūÑñ]/g;

/** A few kana or kanji may stand in a reading of Latin letters. */
export function isLatinReading(reading: string): boolean {
  const letters = reading.replace(/[\s.,;:!?'"\-_/()[\]]+/g, '');
  return letters !== '' && (letters.match(LATIN)?.length ?? 0) >= 0.55 * letters.length;
}

const KANJI = '\\u4e00-\\u9fff\\u3400-\\u4dbf々';
const KANJI_RUNS = new RegExp(`[${KANJI}]+`, 'g');
const KANJI_RUN_OR_CHARACTER = new RegExp(`([${KANJI}]+)|.`, 'gsu');
const STARTS_WITH_KANA = /^[ぁ-ゖァ-ヶー]/;

const toHiragana = (text: string): string =>
  text.replace(/[ァ-ヶ]/g, (kana) => String.fromCharCode(kana.charCodeAt(0) - 0x60));

/** The kana of a text, all as hiragana. */
const kanaOf = (text: string): string => toHiragana(text).replace(/[^ぁ-ゖー]/g, '');

const ruby = (base: string, reading: string) => `{${base}|${reading}}`;

/** Its reading begins like the particle after it: 母は is はは は. */
const MOTHER = { kanji: '母', reading: 'はは' };

/** Matches the kana of the text with the reading; null when they do not agree exactly. */
function annotateExactly(text: string, reading: string): string | null {
  const runs = text.match(KANJI_RUNS) ?? [];
  const between = text.split(KANJI_RUNS);
  // Without kana behind a run nobody can tell where its reading ends.
  if (between.slice(1).some((part) => part !== '' && !STARTS_WITH_KANA.test(part))) return null;
  const shares = between.map((part, i) => {
    const share = runs[i] === MOTHER.kanji ? `(${MOTHER.reading}|(?!${MOTHER.reading}).+?)` : '(.+?)';
    return kanaOf(part) + (i < runs.length ? share : '');
  });
  const read = new RegExp(`^${shares.join('')}$`).exec(reading);
  if (!read) return null;
  return between
    .map((part, i) => part + (i < runs.length ? ruby(runs[i] ?? '', read[i + 1] ?? '') : ''))
    .join('');
}

/** Particles sound like another kana than the one they are written with. */
const SOUND: Record<string, string> = { は: 'わ', へ: 'え', を: 'お' };

const soundsLike = (written: string, read: string): boolean => written === read || SOUND[written] === read;

/** Gives each kanji run the reading up to the next kana that sounds right. */
function annotateBySound(text: string, reading: string): string {
  let annotated = '';
  let at = 0;
  for (const part of text.matchAll(KANJI_RUN_OR_CHARACTER)) {
    const [character, run] = part;
    if (run === undefined) {
      annotated += character;
      if (at < reading.length && soundsLike(toHiragana(character), reading[at] ?? '')) at += 1;
      continue;
    }
    if (at >= reading.length) return annotated + text.slice(part.index);
    const anchor = kanaOf(text[part.index + run.length] ?? '');
    const least = run === MOTHER.kanji && reading.startsWith(MOTHER.reading, at) ? 2 : 1;
    let end = anchor ? at + least : reading.length;
    while (end < reading.length && !soundsLike(anchor, reading[end] ?? '')) end += 1;
    annotated += ruby(run, reading.slice(at, end));
    at = end;
  }
  return annotated;
}

/** Between blanks these syllables are particles, which are written with another kana. */
const PARTICLES: Record<string, string> = { wa: 'ha', e: 'he', o: 'wo' };

/** Marks the kanji of a text with their share of its whole reading. */
export function annotateJapanese(
  text: string | null | undefined,
  reading: string | null | undefined,
): string {
  if (!text || hasFuriganaMarkup(text)) return text ?? '';
  const plain = stripFurigana(text);
  const whole = (reading ?? '').trim();
  if (!isLatinReading(whole)) {
    const kana = kanaOf(whole);
    return kana ? (annotateExactly(plain, kana) ?? annotateBySound(plain, kana)) : plain;
  }
  const written = whole.replace(/(?<!\S)(?:wa|e|o)(?!\S)/gi, (word) => PARTICLES[word.toLowerCase()] ?? word);
  return annotateExactly(plain, romajiToHiragana(written)) ?? annotateBySound(plain, romajiToHiragana(whole));
}

/** An example sentence for showing and for copying. */
export function prepareExampleDisplay(
  text: string,
  reading: string | null | undefined,
  { withFurigana = true } = {},
): ExampleDisplay {
  const plain = hasFuriganaMarkup(text) ? text : stripFurigana(text);
  const annotated = withFurigana ? annotateJapanese(text, reading) : plain;
  return { annotated, segments: parseFuriganaSegments(annotated), copyText: stripFurigana(annotated) };
}
