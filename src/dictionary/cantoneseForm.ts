import type { CantoneseContentPreference } from '../core/cantonesePreference';
import type { WordEntry } from '../data/wordFile';
import { resolveCantoneseSurface } from '../i18n/cantoneseContent';

/** Both scripts write a text character by character, so that a sentence shows how its words are written. */
export function writtenAs(sentence: string, other: string): (word: string) => string {
  const characters = [...other];
  const written = new Map([...sentence].map((character, i) => [character, characters[i] ?? character]));
  return (word) => Array.from(word, (character) => written.get(character) ?? character).join('');
}

/** An entry together with the name of the form in which it is written. */
export interface WrittenEntry extends WordEntry {
  form?: string;
}

/** How the learner wants a word written and said: as in Hong Kong or in Guangzhou, in either script. */
export function cantoneseSpelling(
  { cantonese, word, reading }: WordEntry,
  { script, dialect }: CantoneseContentPreference,
): Pick<WordEntry, 'word' | 'reading'> {
  const hongKong = { hant: word, hans: cantonese?.hans ?? word, jyutping: reading };
  const form = (dialect === 'gz' && cantonese?.gz) || hongKong;
  return { word: resolveCantoneseSurface(form, script), reading: form.jyutping };
}

/** An entry as the learner wants it, with its sentences. */
export function cantoneseForm(entry: WordEntry, preference: CantoneseContentPreference): WrittenEntry {
  const { script, dialect } = preference;
  return {
    ...entry,
    ...cantoneseSpelling(entry, preference),
    form: `${script}:${dialect}`,
    senses: entry.senses.map((sense) => ({
      ...sense,
      examples: sense.examples.map((example) => {
        const { text, words, cantonese: forms } = example;
        const inHongKong = { hant: text, hans: forms?.hans ?? text };
        const sentence = (dialect === 'gz' && forms?.gz) || inHongKong;
        const write = writtenAs(text, resolveCantoneseSurface(inHongKong, script));
        return {
          ...example,
          text: resolveCantoneseSurface(sentence, script),
          words: words?.map((word) => ({ ...word, token: write(word.token), term: write(word.term) })),
        };
      }),
    })),
  };
}
