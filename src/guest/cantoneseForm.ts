import type { CantoneseContentPreference } from '../core/cantonesePreference';
import type { WordEntry } from '../data/wordFile';

/** An entry as the learner wants it: Hong Kong's or Guangzhou's form, in either script. */
export function cantoneseForm(entry: WordEntry, { script, dialect }: CantoneseContentPreference): WordEntry {
  const { cantonese, word, reading, senses } = entry;
  const hongKong = { hant: word, hans: cantonese?.hans ?? word, jyutping: reading };
  const form = (dialect === 'gz' && cantonese?.gz) || hongKong;
  return {
    ...entry,
    word: form[script],
    reading: form.jyutping,
    senses: senses.map((sense) => ({
      ...sense,
      examples: sense.examples.map((example) => {
        const { text, cantonese: forms } = example;
        const sentence = (dialect === 'gz' && forms?.gz) || { hant: text, hans: forms?.hans ?? text };
        return { ...example, text: sentence[script] };
      }),
    })),
  };
}
