import type { CantoneseContentPreference } from '../core/cantonesePreference';
import type { Bilingual, Example, WordEntry } from '../data/wordFile';
import { resolveCantoneseSurface } from '../i18n/cantoneseContent';
import { simplifyCantoneseText } from '../i18n/simplifyCantonese';

/** Both scripts write a text character by character, so that a sentence shows how its words are written. */
function writtenAs(sentence: string, other: string): (word: string) => string {
  const characters = [...other];
  const written = new Map([...sentence].map((character, i) => [character, characters[i] ?? character]));
  return (word) => Array.from(word, (character) => written.get(character) ?? character).join('');
}

/**
 * Explanations name words as the entry writes them, unless they are about the characters: 聽 has an ear, 听 has none, and
 * of 髮 and 發, which sound alike, only one would be left.
 */
function simplifyExplanation(text: string): string {
  const named = new Set(
    text.match(/\p{Script=Han}+/gu)?.filter((word) => simplifyCantoneseText(word) !== word),
  );
  const isAboutCharacters =
    /繁体|traditional/i.test(text) || new Set([...named].map(simplifyCantoneseText)).size < named.size;
  return isAboutCharacters ? text : simplifyCantoneseText(text);
}

function simplifyTexts<Content>(content: Content): Content {
  const write = (value: unknown): unknown => {
    if (typeof value === 'string') return simplifyCantoneseText(value);
    if (Array.isArray(value)) return value.map(write);
    if (typeof value !== 'object' || value === null) return value;
    if ('zh' in value && 'en' in value) {
      const { zh, en } = value as Bilingual;
      return { zh: simplifyExplanation(zh), en: simplifyExplanation(en) };
    }
    return Object.fromEntries(Object.entries(value).map(([name, member]) => [name, write(member)]));
  };
  return write(content) as Content;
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
  const hongKong = { hant: word, hans: cantonese?.hans ?? simplifyCantoneseText(word), jyutping: reading };
  const form = (dialect === 'gz' && cantonese?.gz) || hongKong;
  return { word: resolveCantoneseSurface(form, script), reading: form.jyutping };
}

/** An entry as the learner wants it, with all its texts. What has no form of its own is worded as in Hong Kong. */
export function cantoneseForm(entry: WordEntry, preference: CantoneseContentPreference): WrittenEntry {
  const { script, dialect } = preference;
  const texts = script === 'hans' ? simplifyTexts(entry) : entry;
  const showExample = ({ text, words, cantonese: forms }: Example, shown: Example): Example => {
    const inHongKong = { hant: text, hans: forms?.hans ?? simplifyCantoneseText(text) };
    const sentence = (dialect === 'gz' && forms?.gz) || inHongKong;
    const write = writtenAs(text, resolveCantoneseSurface(inHongKong, script));
    return {
      ...shown,
      text: resolveCantoneseSurface(sentence, script),
      words: shown.words?.map((word, i) => ({
        ...word,
        token: write(words?.[i]?.token ?? word.token),
        term: write(words?.[i]?.term ?? word.term),
      })),
    };
  };
  return {
    ...texts,
    ...cantoneseSpelling(entry, preference),
    form: `${script}:${dialect}`,
    senses: texts.senses.map((sense, i) => ({
      ...sense,
      examples: sense.examples.map((shown, j) => showExample(entry.senses[i]?.examples[j] ?? shown, shown)),
    })),
  };
}
