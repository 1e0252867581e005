/*
 * Fetches the detail of a word and hands it to the tabbed body. What only some languages need goes
 * through contexts instead of props: Thai tokens, the Japanese chunk resolver and the stem to
 * focus on. Each is null where the language has no use for it.
 */
import { type ReactNode, useMemo } from 'react';
import { useLearningLanguage } from '../core/learningLanguage';
import type { WordDetail } from '../core/records/search';
import type { ClassroomWord } from '../core/records/word';
import { FixedSageAccentContext } from '../ui/theme/FixedSageAccentContext';
import {
  JapaneseChunkContext,
  OriginSentenceContext,
  ThaiDetailContext,
  type ThaiDetailValue,
} from './detail/detailContexts';
import {
  isKoreanLanguage,
  isThaiLanguage,
  koreanFocusStem,
  usesKoreanStudyDesign,
} from './detail/detailDesign';
import type { DetailTabKey } from './detail/detailTabs';
import { InlineWordDetailBody } from './detail/InlineWordDetailBody';
import { japaneseChunkResolver } from './detail/japaneseChunks';
import { useDetailWord } from './detail/useDetailWord';
import { LookupFocusStemContext } from './lookup/lookupContexts';

export interface InlineWordDetailProps {
  word: ClassroomWord;
  /** A control at the start of the first row. */
  headerLeading?: ReactNode;
  /** Only these may show. */
  tabs?: DetailTabKey[];
  /** The sentence in which the learner met the word; its example comes first. */
  originSentence?: string;
  /** After the examples. */
  examplesFooter?: ReactNode;
}

/** The words of each Thai example sentence. */
function thaiTokenMap(detail: WordDetail | undefined): ThaiDetailValue['tokens'] {
  const examples = (detail?.classes ?? []).flatMap(({ examples }) => examples ?? []);
  // Keyed by the trimmed sentence, so a lookup has to trim as well. Examples without tokens are
  // left out, and if a sentence occurs twice, the later tokens win.
  return new Map(
    examples.flatMap(({ sentence, exampleMeta }) =>
      sentence && exampleMeta?.tokens?.length ? [[sentence.trim(), exampleMeta.tokens]] : [],
    ),
  );
}

/** All that is known about a word, in tabs. It fills the place that it is given. */
export function InlineWordDetail({ word: given, originSentence, ...props }: InlineWordDetailProps) {
  const language = useLearningLanguage();
  const { word, detail, isFirstFetch, isLoading, hasFailed, retry } = useDetailWord(given);
  const isThai = isThaiLanguage(language);
  // Memoised because a new object on each render would draw every reader of the context again.
  const thai = useMemo(
    () => (isThai ? { detail, tokens: thaiTokenMap(detail), loading: isFirstFetch } : null),
    [isThai, detail, isFirstFetch],
  );
  const chunksOf = useMemo(
    () => (language === 'ja' ? japaneseChunkResolver(detail) : null),
    [language, detail],
  );
  // Taken from the word as given, not from the one that useDetailWord answers. Korean is cut to
  // its stem, Thai keeps the whole word, and other languages have none.
  const stem = isKoreanLanguage(language) ? koreanFocusStem(given.word) : isThai ? given.word : null;
  // Where the first context is true, useAppTheme answers the sage theme to everything below,
  // whatever the wallpaper. An origin sentence of nothing but spaces counts as none.
  return (
    <FixedSageAccentContext value={usesKoreanStudyDesign(language)}>
      <LookupFocusStemContext value={stem}>
        <ThaiDetailContext value={thai}>
          <JapaneseChunkContext value={chunksOf}>
            <OriginSentenceContext value={originSentence?.trim() || null}>
              <InlineWordDetailBody
                {...props}
                word={word}
                detailLoading={isLoading}
                detailFailed={hasFailed}
                onRetryDetail={retry}
              />
            </OriginSentenceContext>
          </JapaneseChunkContext>
        </ThaiDetailContext>
      </LookupFocusStemContext>
    </FixedSageAccentContext>
  );
}
