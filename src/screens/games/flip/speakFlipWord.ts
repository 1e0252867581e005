import { getLearningLanguage } from '../../../core/learningLanguage';
import type { useSpeakWord } from '../../../core/queries/useSpeakWord';
import { speakKorean } from '../../../core/sound/audio';
import { playRecordedText } from '../../../core/sound/recordedText';
import type { Explain } from '../../../core/sound/soundAlert';
import { isKoreanSpeechLocale } from '../../../core/sound/speechLocale';
import type { FlipWord } from './flipWord';

/** Whatever can say the word, the best voice first. */
export async function speakFlipWord(
  { wordId, word, audioUrl, speechText }: FlipWord,
  speakWord: ReturnType<typeof useSpeakWord>,
  explain?: Explain,
): Promise<void> {
  const language = getLearningLanguage();
  if (isKoreanSpeechLocale(language)) {
    await speakKorean(word, undefined, explain);
    return;
  }
  if (await speakWord(wordId, audioUrl, word, explain)) return;
  if (speechText) await playRecordedText(speechText, language, undefined, explain);
}
