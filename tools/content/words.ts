import type { ThemeFile, WordEntry } from '../../src/data/wordFile';
import { textsWithoutClip } from '../assets/speech/speakableTexts';
import type { Complain } from './kind';

/** A tap on a word of an example has to find it there. */
function checkExamples({ id, senses }: WordEntry, complain: (at: string, what: string) => void): void {
  for (const { text, words = [] } of senses.flatMap(({ examples }) => examples)) {
    for (const { token } of words) {
      if (!text.includes(token)) complain(id, `has "${token}", which does not stand in "${text}"`);
    }
  }
}

export function checkWords({ lessons: themes }: { lessons: ThemeFile[] }, complain: Complain): void {
  const wordOfId = new Map<string, string>();
  for (const theme of themes) {
    for (const entry of theme.words) {
      const earlier = wordOfId.get(entry.id);
      if (earlier) complain(theme.id, entry.id, `is the id of "${earlier}" too`);
      wordOfId.set(entry.id, entry.word);
      checkExamples(entry, (at, what) => complain(theme.id, at, what));
    }
  }
}

export function countWords({
  language,
  lessons: themes,
}: {
  language: string;
  lessons: ThemeFile[];
}): string {
  const words = themes.flatMap((theme) => theme.words);
  const examples = words.flatMap(({ senses }) => senses.flatMap((sense) => sense.examples));
  const silent = textsWithoutClip(language, words).length;
  return (
    `${words.length} words in ${themes.length} themes, ${examples.length} examples` +
    (silent > 0 ? ` (${silent} texts have no clip yet: node tools/assets/speech.mjs)` : '')
  );
}
