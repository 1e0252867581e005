import type {
  ContentGrammarPoint,
  LetterCardsFile,
  LetterRule,
  LettersOverview,
  LetterWords,
} from '../../src/data/lettersFile';
import type { AnyCourse, Complain } from './kind';

interface Files {
  cards?: LetterCardsFile;
  rules?: LetterRule[];
  words?: LetterWords[];
  notes?: ContentGrammarPoint[];
  overview?: LettersOverview;
}

/** What progress and reviews find again by its name has to have one of its own. */
function complainOfTwins(names: string[], say: (name: string) => void): void {
  const seen = new Set<string>();
  for (const name of names) {
    if (seen.has(name)) say(name);
    seen.add(name);
  }
}

export function checkLetters({ files }: AnyCourse<never>, complain: Complain): void {
  const { cards, rules = [], words = [], notes = [], overview } = files as Files;
  const twice = (file: string, at: string) => (name: string) =>
    complain(file, at, `${name} stands there twice`);
  if (cards) {
    const { final, ...others } = cards;
    const alphabet = Object.values(others).flat();
    if (alphabet.length !== 40) complain('cards', '', `has ${alphabet.length} letters, not 40`);
    // Questions tell letters apart by their sound.
    complainOfTwins(
      alphabet.map(({ r }) => r),
      twice('cards', 'r'),
    );
    complainOfTwins(
      [...alphabet, ...final].map(({ main }) => main),
      twice('cards', 'main'),
    );
    for (const { main, quiz } of [...alphabet, ...final]) {
      if (quiz && !quiz.options[quiz.answer]) complain('cards', `${main} quiz`, 'has no such answer');
    }
  }
  complainOfTwins(
    rules.map(({ id }) => id),
    twice('rules', 'id'),
  );
  complainOfTwins(
    notes.map(({ id }) => id),
    twice('notes', 'id'),
  );
  complainOfTwins(
    words.map(({ id }) => id),
    twice('words', 'id'),
  );
  for (const { id, words: pack } of words)
    complainOfTwins(
      pack.map(({ text }) => text),
      twice('words', id),
    );
  complainOfTwins(overview?.phraseScenes.map(({ id }) => id) ?? [], twice('overview', 'phraseScenes'));
  for (const { id, quiz } of notes) {
    if (quiz && !quiz.options[quiz.answer]) complain('notes', `${id} quiz`, 'has no such answer');
  }
}

export function countLetters({ files }: AnyCourse<never>): string {
  const { rules = [], words = [], notes = [] } = files as Files;
  const count = words.reduce((sum, pack) => sum + pack.words.length, 0);
  return `letters with ${rules.length} rules, ${count} words, ${notes.length} notes`;
}
