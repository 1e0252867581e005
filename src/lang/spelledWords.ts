import type { ExampleWord } from '../data/wordFile';

/** Where the voice falls within a Japanese word: の＼む. */
const FALL = '＼';

export interface ReadingPart {
  text: string;
  /** The word with this sound; missing for the text between two words. */
  word?: string;
}

/** Readings may stand in brackets or slashes: [추카해요], /ʃɪp/. */
const withoutFrame = (sound: string) => sound.replace(/[[\]/＼]/g, '');

/** Brackets may belong to the sound itself, as in /kɑː(r)/. */
const asPattern = (letter: string) => letter.replace(/[.*+?^${}()|\\]/, '\\$&');

/** The reading of a sentence in pieces, each with the word that it spells. */
export function readingParts(
  reading: string,
  rows: readonly Pick<ExampleWord, 'token' | 'reading'>[],
): ReadingPart[] {
  const sounds = reading.split(' ');
  // Korean rows have no reading: each word takes the sound at its place, unless two are read as one, 옷 안 as [오단].
  const soundAt = (place: number) => (sounds.length === rows.length ? sounds[place] : undefined);
  const words = rows.map(({ token, reading }, i) => ({
    token,
    sound: withoutFrame(reading ?? soundAt(i) ?? token),
  }));
  const longestFirst = words.map(({ sound }) => sound).sort((a, b) => b.length - a.length);
  const anySound = longestFirst.map((sound) => [...sound].map(asPattern).join(`${FALL}?`)).join('|');
  return reading.split(new RegExp(`(${anySound})`)).map((text, i) => {
    if (i % 2 === 0) return { text };
    // Words that sound alike take turns: ไม่ and ไหม้ are both mâi.
    const at = words.findIndex(({ sound }) => sound === text.replaceAll(FALL, ''));
    const [word] = words.splice(at, 1);
    if (word) words.push(word);
    return { text, word: word?.token };
  });
}
