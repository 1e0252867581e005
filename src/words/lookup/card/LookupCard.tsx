import { Animated } from 'react-native';
import { getAppConfig } from '../../../core/edition';
import { speakKorean } from '../../../core/sound/audio';
import { playRecordedText } from '../../../core/sound/recordedText';
import { isKoreanSpeechLocale } from '../../../core/sound/speechLocale';
import { learningContent } from '../../../i18n/learningContent';
import { useUiLocale } from '../../../i18n/uiLocale';
import { useEntrance } from '../../../ui/motion';
import type { LookupPresentation } from '../answers/lookupPresentation';
import { KoreanLookupCard } from './KoreanLookupCard';

interface Props {
  presentation: LookupPresentation;
  onClose: () => void;
  /** In place of the card's own speech. */
  onReplay?: () => void;
  onViewDetail?: () => void;
}

/** The answer to a press on a word. */
export function LookupCard({ presentation, onClose, onReplay, onViewDetail }: Props) {
  const { locale } = useUiLocale();
  const { languageCode } = getAppConfig();
  const { query, term, status, contentLocale } = presentation;
  const entrance = useEntrance();

  function speak(): void {
    if (isKoreanSpeechLocale(languageCode)) void speakKorean(query);
    // Without an answer the term is a guess, and there may be no such word.
    else void playRecordedText(status === 'ready' ? term : query, languageCode);
  }

  return (
    <Animated.View style={entrance}>
      <KoreanLookupCard
        // What was unfolded belongs to the word before.
        key={`${query}\n${term}`}
        presentation={presentation}
        displayChinese={(text) => learningContent(text, locale, languageCode, contentLocale)}
        onReplay={onReplay ?? speak}
        onClose={onClose}
        onViewDetail={onViewDetail}
        isKorean={languageCode === 'kr'}
      />
    </Animated.View>
  );
}
