import { createHash } from 'node:crypto';
import { join } from 'node:path';
import type { BookFile, ThemeFile } from '../../src/data/wordFile';
import { DATA, readFolder } from './files';

/** What stands beside a field on the word's page, by the key of its message. */
const CAPTIONS: Record<string, string> = {
  tip: 'study.memoryHook',
  examples: 'study.examples',
  patterns: 'study.patterns',
  here: 'study.thisWord',
  there: 'study.contrastWord',
  polite: 'study.polite',
  respectful: 'study.respectful',
  humble: 'study.humble',
  spoken: 'study.spoken',
  written: 'study.written',
  particles: 'study.particles',
  synonyms: 'study.synonyms',
  antonyms: 'study.antonyms',
  hypernym: 'study.hypernym',
  hyponyms: 'study.hyponym',
  others: 'study.relatedWords',
  collocations: 'study.collocations',
  derivatives: 'study.derivatives',
  grammar: 'study.related',
  scenes: 'study.usageScenes',
  origin: 'study.source',
  evolution: 'study.evolution',
  culture: 'study.culture',
  image: 'study.association',
  pronunciation: 'study.pronunciation',
};

/** Beside the two polite forms stands when one says them. */
const WHEN: Record<string, string> = {
  polite: 'study.honorific.politeWhen',
  respectful: 'study.honorific.respectfulWhen',
  humble: 'study.honorific.humbleWhen',
};

const SAMPLE_SIZE = 60;

function captions(): (field: string) => string {
  const messages: Record<string, { 'zh-CN'?: string }> = Object.assign(
    {},
    ...readFolder('src/i18n/messages', () => {}).values(),
  );
  const say = (key: string | undefined) => (key ? messages[key]?.['zh-CN'] : undefined);
  return (field) => [say(CAPTIONS[field]) ?? field, say(WHEN[field])].filter(Boolean).join(' · ');
}

/** One line for what fits into one: a text, a pair of texts, a pressed word with its explanation. */
export function line(value: unknown): string | undefined {
  if (typeof value !== 'object' || value === null) return String(value);
  const members = Object.values(value);
  if ('zh' in value && 'en' in value) return `${value.zh} / ${value.en}`;
  const parts = members.map(line);
  const isShort = members.every((member) => typeof member !== 'object' || 'zh' in (member as object));
  return isShort ? parts.join(' · ') : undefined;
}

function lines(field: string, value: unknown, caption: (field: string) => string): string[] {
  const whole = line(value);
  // Captions that say something of their own are worth a line.
  const hasCaptions =
    !Array.isArray(value) && Object.keys(Object(value)).some((member) => member in CAPTIONS);
  if (whole !== undefined && !hasCaptions) return [`${caption(field)}: ${whole}`];
  const inner = Array.isArray(value)
    ? value.flatMap((item) => lines('–', item, caption))
    : Object.entries(value as object).flatMap(([member, content]) => lines(member, content, caption));
  return [caption(field), ...inner.map((text) => `  ${text}`)];
}

export function themesOf(language: string): ThemeFile[] {
  const files = readFolder(join(DATA, language, 'words'), () => {});
  const { themes } = files.get('book') as BookFile;
  return themes.map((theme) => files.get(theme) as ThemeFile);
}

const hash = (text: string) => createHash('sha256').update(text).digest('hex');

/** In an order that only the word for the draw decides. */
export const drawnBy = <Item>(word: string, items: readonly Item[], nameOf: (item: Item) => string): Item[] =>
  items
    .map((item) => ({ item, place: hash(word + nameOf(item)) }))
    .sort((one, other) => (one.place < other.place ? -1 : 1))
    .map(({ item }) => item);

/** The entries of a language as a learner reads them. With a word for the draw: sixty that nobody could prepare for. */
export function printBook(language: string, draw?: string): void {
  const caption = captions();
  const entries = themesOf(language).flatMap(({ words }) => words);
  const drawn = draw ? drawnBy(draw, entries, ({ id }) => id).slice(0, SAMPLE_SIZE) : entries;
  for (const { id, word, ...fields } of drawn) {
    console.log(`\n${word}  ${id}`);
    for (const [field, value] of Object.entries(fields)) {
      for (const text of lines(field, value, caption)) console.log(`  ${text}`);
    }
  }
}
