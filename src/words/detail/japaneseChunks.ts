import type { JapaneseChunkDetail, WordDetail } from '../../core/records/search';
import { stripFurigana } from '../../lang/japanese/furigana';
import { japaneseChunkKey } from '../../lang/japanese/japaneseChunkKey';

/** A phrase of a Japanese sentence with its analysis. */
export interface JapaneseChunk {
  text: string;
  detail: JapaneseChunkDetail;
}

export type ChunksOf = (sentence: string) => JapaneseChunk[] | undefined;

const sentenceKey = (sentence: string) => stripFurigana(sentence).trim();

/** Finds the phrases of an example sentence; null when the word has none. */
export function japaneseChunkResolver(detail: WordDetail | undefined): ChunksOf | null {
  const analysed = new Map(Object.entries(detail?.japaneseDetail?.lookup ?? {}));
  const chunks = new Map<string, JapaneseChunk[]>();
  for (const { sentence, exampleMeta } of (detail?.classes ?? []).flatMap(({ examples }) => examples ?? [])) {
    const phrases: unknown = exampleMeta?.ja?.bunsetsu;
    if (!sentence || !Array.isArray(phrases)) continue;
    const found = phrases.flatMap((phrase) => {
      const text = typeof phrase === 'string' ? japaneseChunkKey(phrase) : '';
      const chunk = analysed.get(text);
      return text && chunk ? { text, detail: chunk } : [];
    });
    if (found.length > 0) chunks.set(sentenceKey(sentence), found);
  }
  return chunks.size > 0 ? (sentence) => chunks.get(sentenceKey(sentence)) : null;
}
