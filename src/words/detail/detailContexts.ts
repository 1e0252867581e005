import type { WordDetail } from '../../core/records/search';
import type { ClassroomExample } from '../../core/records/word';
import { createScreenContext } from '../../ui/layers/createScreenContext';
import type { ChunksOf, JapaneseChunk } from './japaneseChunks';
import type { ThaiRubyToken } from './thai/ThaiRubySentence';

/** What the sections of a word's detail read, apart from the word. */

export interface ThaiDetailValue {
  detail?: WordDetail;
  /** The words of each example sentence. */
  tokens: ReadonlyMap<string, ThaiRubyToken[]>;
  loading: boolean;
}

/** Null in every edition but the Thai one. */
export const ThaiDetailContext = createScreenContext<ThaiDetailValue | null>(null);

/** Null in every edition but the Japanese one. */
export const JapaneseChunkContext = createScreenContext<ChunksOf | null>(null);

/** The sentence in which the learner met the word. */
export const OriginSentenceContext = createScreenContext<string | null>(null);

export interface DetailExample extends ClassroomExample {
  japaneseChunks?: JapaneseChunk[];
}

export interface ExampleAnalysis {
  /** Of the example whose analysis is open. */
  activeKey: string | null;
  toggle(key: string, example: DetailExample): void;
}

export const ExampleAnalysisContext = createScreenContext<ExampleAnalysis>({
  activeKey: null,
  toggle() {},
});
