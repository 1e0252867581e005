import { builtInAddress, keepBuiltInFiles } from '../../platform/builtInFiles';
import { getLearningLanguage } from '../learningLanguage';
import { ownText } from '../ownText';
import { speakKorean, tryPlayAudioRaw, tryPlayAudioUrl } from './audio';
import { recordingLanguage, resolveRecordedAudioURL } from './recordedSpeech';
import { type Explain, silentBecause } from './soundAlert';
import { isKoreanSpeechLocale } from './speechLocale';

// Nobody needs the list before the first press.
const clipList = () => import('./guestStudyAudio').catch(() => null);

/** Plays the built-in clip of a text, whatever language it speaks. */
export async function playGuestStudySentence(text?: string | null, speed?: number): Promise<boolean> {
  if (!text?.trim()) return false;
  const list = await clipList();
  const clip = list?.resolveGuestStudyAudioModule(text);
  const address = clip && builtInAddress(clip);
  if (!list || !address || !(await tryPlayAudioRaw(address, speed))) return false;
  // Who has heard one will want the others too, perhaps without a connection.
  void keepBuiltInFiles(list.clipsBeside(clip));
  return true;
}

/**
 * Speaks a text with the Korean voice, a built-in clip or a recording of the catalogue. The signal withdraws what has not
 * started yet.
 */
export async function playRecordedText(
  text: string,
  language: string = getLearningLanguage(),
  speed?: number,
  explain: Explain = silentBecause,
  signal?: AbortSignal,
): Promise<boolean> {
  if (isKoreanSpeechLocale(language)) return speakKorean(text, speed, explain);
  const wanted = text.trim().replace(/\s+/g, ' ');
  if (!wanted) return false;
  const spoken = (await clipList())?.GUEST_STUDY_AUDIO_LANGUAGES.get(wanted);
  if (signal?.aborted) return false;
  if (spoken === recordingLanguage(language) && (await playGuestStudySentence(wanted, speed))) return true;

  const address = await resolveRecordedAudioURL(wanted, language);
  if (address && (await tryPlayAudioUrl(address, speed, signal))) return true;
  return explain(
    ownText(
      '该内容暂无可用的预录音频，或音频未能加载',
      'There is no recording of this yet, or it didn’t load',
    ),
  );
}
