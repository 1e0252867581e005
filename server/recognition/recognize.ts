import type { InkStroke } from '../../src/core/records/ink';
import { characterReader } from './characters';
import type { Reader } from './guess';
import { hangulReader } from './hangul';
import { japaneseReader } from './japanese';
import { cutJoined } from './joined';
import { latinReader, spellings } from './latin';
import { readLine } from './line';
import { joinAm, thaiReader } from './thai';

interface Language {
  load(): Reader;
  /** People write several letters without lifting the pen. */
  joined?: boolean;
  /** Other ways to spell a text that look the same on the pad. */
  spellings?(text: string): string[];
}

const latin = (language: string): Language => ({ load: latinReader(language), joined: true, spellings });
const korean: Language = { load: hangulReader };
const chinese: Language = { load: () => characterReader('chinese') };

const LANGUAGES: Record<string, Language> = {
  ko: korean,
  kr: korean,
  ja: { load: japaneseReader },
  zh: chinese,
  yue: chinese,
  en: latin('en'),
  es: latin('es'),
  fr: latin('fr'),
  de: latin('de'),
  vi: latin('vi'),
  th: { load: thaiReader, spellings: joinAm },
  ru: { load: () => characterReader('russian'), joined: true },
};

const readers = new Map<Language, Reader>();

function readerOf(language: Language): Reader {
  const reader = readers.get(language) ?? language.load();
  readers.set(language, reader);
  return reader;
}

/**
 * What was written, likeliest first: one character or several from left to right. Nothing when the ink could be
 * anything. It sees the ink and the language only, never the word that the learner was asked for.
 */
export function recognize(trace: InkStroke[], tag: string): string[] {
  const name = tag.toLowerCase().replace('_', '-');
  const language = LANGUAGES[name] ?? LANGUAGES[name.split('-')[0] ?? ''];
  const strokes = trace.filter(([xs]) => xs.length > 0);
  if (!language || strokes.length === 0) return [];
  const texts = readLine(language.joined ? cutJoined(strokes) : strokes, readerOf(language));
  return language.spellings ? [...new Set(texts.flatMap(language.spellings))] : texts;
}
