/*
 * Writes built-in words as ink, sends them through the server's recognizer and prints the share
 * read, the share fooled and the time for each language and hand. The loop at the end loads a
 * language's words, builds its script and hands both to measure; Latin, Korean and Russian scripts
 * go through once more with the letters of strangers. Each call of measure starts a generator from
 * the same seed and draws words, marks and ink from it in turn, so an added or moved random call
 * changes the samples that follow.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { recognize } from '../../server/recognition/recognize';
import type { InkStroke } from '../../src/core/records/ink';
import { type Haste, pick, type Random, seeded } from './hand';
import { strangers } from './people';
import { russianStrangers } from './russianHands';
import type { Script } from './samples';
import { SCRIPTS } from './scripts';
import { writeWord } from './word';

/**
 * measure TRIES [LANGUAGE ...]: how many of the built-in words the server reads at the first go, as the pad accepts them,
 * and how often it takes a word with one letter changed for them. Words are written by modelled hands, and with the
 * letters of people from whom nothing was learned. MISSED=20 also prints that many failures of each.
 */
const LANGUAGES: Record<string, [script: string, tag: string]> = {
  en: ['latin', 'en'],
  es: ['latin', 'es'],
  fr: ['latin', 'fr'],
  de: ['latin', 'de'],
  vi: ['latin', 'vi'],
  ru: ['russian', 'ru'],
  kr: ['korean', 'ko'],
  ja: ['japanese', 'ja'],
  th: ['thai', 'th'],
  yue: ['chinese', 'zh_TW'],
};
const PAD_HEIGHT = 300;

const HANDS: Record<string, Haste> = {
  careful: { amount: 0.2, joins: 0 },
  everyday: { amount: 0.6, joins: 0.1 },
  people: { amount: 0.15, joins: 0 },
};

const DATA = new URL('../../src/data/', import.meta.url);
function wordsOf(language: string): string[] {
  const folder = new URL(`${language}/words/`, DATA);
  return readdirSync(folder).flatMap((name) => {
    const { words = [] } = JSON.parse(readFileSync(new URL(name, folder), 'utf8')) as {
      words?: { word: string }[];
    };
    // NFC joins a letter and its accent into one character where it can, so that misspelt changes
    // them together.
    return words.map(({ word }) => word.normalize('NFC').replace(/\s/g, ''));
  });
}

/** What has to be written: the marks of a word are welcome and not demanded. */
const withoutMarks = (text: string) => text.replace(/\p{P}/gu, '');

/**
 * A match in any of the results counts, and it need only begin with the word: for "cat", both
 * "cat!" and "cats" are right.
 */
const readings = async (ink: InkStroke[], tag: string, text: string) => {
  const results = await recognize(ink, tag, PAD_HEIGHT);
  return { results, isRight: results.some((result) => result.startsWith(withoutMarks(text))) };
};

function misspelt(text: string, letters: string[], random: Random): string {
  const chars = [...text];
  const at = Math.floor(random() * chars.length);
  // Without the present letter the change is a real one; this needs at least two different
  // letters.
  const others = letters.filter((char) => char !== chars[at]);
  return chars.map((char, i) => (i === at ? pick(others, random) : char)).join('');
}

const [tries = '200', ...chosen] = process.argv.slice(2);
const count = Number(tries);
const share = (found: number) => `${((100 * found) / count).toFixed(1)} %`;

async function measure(language: string, hand: string, scripts: Script[], words: string[]): Promise<void> {
  const [, tag] = LANGUAGES[language] as [string, string];
  const haste = HANDS[hand] as Haste;
  // Wrong letters come from the language's own words, so a changed word stays in its script.
  const letters = [...new Set(words.flatMap((word) => [...withoutMarks(word)]))];
  const random = seeded(4242);
  const missed: string[] = [];
  let [fooled, time] = [0, 0];
  for (let i = 0; i < count; i++) {
    // Scripts take turns: with three people, try 4 is written by the one at index 1.
    const script = scripts[i % scripts.length] as Script;
    const word = pick(words, random);
    const text = random() < 0.5 ? word : withoutMarks(word);
    const ink = writeWord(script, text, haste, random);
    const start = process.cpuUsage();
    const { results, isRight } = await readings(ink, tag, text);
    // Microseconds become milliseconds. Only the reading of the correct word is timed, neither the
    // writing nor the second reading.
    time += process.cpuUsage(start).user / 1000;
    if (!isRight) missed.push(`${text} → ${results.slice(0, 3).join(' ') || '–'}`);
    const other = writeWord(script, misspelt(withoutMarks(word), letters, random), haste, random);
    // The changed ink is compared with the unchanged text, so being right here means being fooled.
    if ((await readings(other, tag, text)).isRight) fooled += 1;
  }
  const read = share(count - missed.length);
  console.log(
    `${language}, ${hand}: read ${read}, fooled ${share(fooled)}, ${(time / count).toFixed(1)} ms a word`,
  );
  const shown = missed.slice(0, Number(process.env.MISSED ?? 0));
  if (shown.length > 0) console.log(shown.join('\n'));
}

for (const [language, [name]] of Object.entries(LANGUAGES)) {
  const make = SCRIPTS[name];
  if (!make || (chosen.length > 0 && !chosen.includes(language))) continue;
  const words = wordsOf(language);
  // With a share of 0 the scripts for Korean and Japanese never pick from the empty list of
  // people.
  for (const hand of ['careful', 'everyday']) await measure(language, hand, [make([], 0)], words);
  if (name !== 'latin' && name !== 'korean' && name !== 'russian') continue;
  // None of them has drawn a capital.
  const small = words.filter((word) => word === word.toLowerCase());
  const people = name === 'russian' ? russianStrangers() : strangers(name);
  // One script for each person keeps a word in a single hand; a share of 1 asks for that person's
  // letters whenever there is a choice.
  const hands = people.map((person) => make([person], 1));
  await measure(language, 'people', hands, small);
}
