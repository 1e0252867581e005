import { join } from 'node:path';
import type { LanguageCode } from '../../src/core/language';
import type { ExampleWord } from '../../src/data/wordFile';
import { placesOf } from '../../src/lang/wordPlaces';
import { DATA, readFolder } from './files';
import { themesOf } from './readBook';

/** Nobody learns a particle or a name as a word of the day. */
const isListed = ({ class: code, meaning }: ExampleWord) =>
  code !== 'part' && !/（(?:人名|姓|名字|冠词|定冠词)）/.test(meaning.zh);
const MOST_FREQUENT = 300;
/** Where content files have their sentences. */
const SENTENCES = ['text', 'target', 'sentence', 'passage', 'example'];

interface Found {
  texts: string[];
  rows: ExampleWord[];
}

/** The sentences of a file, and the rows that explain their words. */
function collect(value: unknown, found: Found): Found {
  if (typeof value !== 'object' || value === null) return found;
  if ('token' in value) found.rows.push(value as ExampleWord);
  for (const [key, part] of Object.entries(value)) {
    if (typeof part === 'string' && SENTENCES.includes(key)) found.texts.push(part.toLowerCase());
    else collect(part, found);
  }
  return found;
}

/** How often the dictionary words stand in all that is read in an edition, the most frequent first. */
function countUses(language: LanguageCode): { term: string; meaning: string; count: number }[] {
  const files = [...readFolder(join(DATA, language), () => {}).values()].map((file) =>
    collect(file, { texts: [], rows: [] }),
  );
  const known = files.flatMap(({ rows }) => rows);
  const uses = new Map<string, { term: string; meaning: string; count: number }>();
  for (const { texts, rows } of files) {
    const whole = texts.join('\n');
    const own = new Map((rows.length > 0 ? rows : known).map((row) => [row.token.toLowerCase(), row]));
    for (const [token, row] of own) {
      if (!isListed(row) || !whole.includes(token)) continue;
      const count = placesOf(token, whole, language).length;
      const use = uses.get(row.term.toLowerCase());
      const meaning = `${row.meaning.zh} / ${row.meaning.en}`;
      uses.set(row.term.toLowerCase(), { term: row.term, meaning, count: count + (use?.count ?? 0) });
    }
  }
  return [...uses.values()].sort((one, other) => other.count - one.count);
}

/** The words that the lessons of a language use and its book does not teach, the most frequent first. */
export function printUntaught(language: LanguageCode): void {
  const taught = new Set(
    themesOf(language).flatMap(({ words }) => words.map(({ word }) => word.toLowerCase())),
  );
  const isTaught = ({ term }: { term: string }) => taught.has(term.toLowerCase());
  const uses = countUses(language);
  const common = uses.slice(0, MOST_FREQUENT).filter(isTaught).length;
  console.log(
    `The book teaches ${common} of the ${MOST_FREQUENT} words that its lessons use most. It lacks:\n`,
  );
  for (const use of uses.filter((one) => !isTaught(one)))
    console.log(`${String(use.count).padStart(4)}  ${use.term}  ${use.meaning}`);
}
