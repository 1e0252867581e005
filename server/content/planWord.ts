import type { CantoneseContentPreference } from '../../src/core/cantonesePreference';
import type { LanguageCode, UiLocale } from '../../src/core/language';
import type { PlanWord } from '../../src/core/records/word';
import type { WordEntry } from '../../src/data/wordFile';
import { planWord as toPlanWord } from '../../src/guest/wordBook';
import { clipAddress } from '../sound/catalogue';

/** For whom a word is written. */
export interface Reader {
  /** The learning language. */
  language: LanguageCode;
  locale: UiLocale;
  /** In which script and as spoken where; only Cantonese words have these forms. */
  cantonese: CantoneseContentPreference;
}

function inForm(entry: WordEntry, { script, dialect }: CantoneseContentPreference): WordEntry {
  const { cantonese, word, reading, senses } = entry;
  const form = (dialect === 'gz' && cantonese?.gz) || {
    hant: word,
    hans: cantonese?.hans ?? word,
    jyutping: reading,
  };
  const written = senses.map((sense) => ({
    ...sense,
    examples: sense.examples.map((example) => {
      const { hant, hans } = (dialect === 'gz' && example.cantonese?.gz) || {
        hant: example.text,
        hans: example.cantonese?.hans ?? example.text,
      };
      return { ...example, text: script === 'hans' ? hans : hant };
    }),
  }));
  return { ...entry, word: form[script], reading: form.jyutping, senses: written };
}

/** The word as clients know it from their built-in books, with the address at which it can be heard. */
export function planWord(entry: WordEntry, { language, locale, cantonese }: Reader): PlanWord {
  const written = language === 'yue' ? inForm(entry, cantonese) : entry;
  return { ...toPlanWord(written, language, locale), audioUrl: clipAddress(language, entry.word) };
}
