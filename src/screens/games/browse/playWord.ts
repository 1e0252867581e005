import { getLearningLanguage } from '../../../core/learningLanguage';
import type { QuickBrowseItem } from '../../../core/records/study';
import { speakKorean, tryPlayAudioUrl } from '../../../core/sound/audio';
import { nextSound } from '../../../core/sound/nextSound';
import { playRecordedText } from '../../../core/sound/recordedText';
import { isKoreanSpeechLocale } from '../../../core/sound/speechLocale';

/** Korean words all have one voice; others their own clip, or a recording. */
export async function playWord({ word, audioUrl }: QuickBrowseItem): Promise<void> {
  const signal = nextSound();
  if (isKoreanSpeechLocale(getLearningLanguage())) await speakKorean(word);
  else if (!(await tryPlayAudioUrl(audioUrl, undefined, signal))) {
    await playRecordedText(word, undefined, undefined, undefined, signal);
  }
}
