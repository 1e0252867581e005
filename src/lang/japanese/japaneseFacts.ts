import type { Example, ExampleWord } from '../../data/wordFile';
import type { LanguageFacts } from '../wordFacts';
import { japaneseChunkKey } from './japaneseChunkKey';

export const facts: LanguageFacts = {
  ofWord(entry, say) {
    const words = entry.senses.flatMap(({ examples }) => examples).flatMap(({ words = [] }) => words);
    const explain = ({ reading, term, meaning, note }: ExampleWord) => ({
      reading,
      lemma: term,
      meaning: note ? `${say(meaning)}（${say(note)}）` : say(meaning),
    });
    return {
      japaneseDetail: {
        pitch: entry.accent && { accent: entry.accent },
        conjugation: { group: entry.conjugation },
        lookup: Object.fromEntries(words.map((word) => [japaneseChunkKey(word.token), explain(word)])),
      },
    };
  },
  ofExample: ({ words }: Example) => ({ ja: { bunsetsu: words?.map(({ token }) => token) } }),
};
