import { getLearningLanguage } from '../learningLanguage';
import { ownText } from '../ownText';
import { speakKorean, tryPlayAudioRaw, tryPlayAudioUrl } from './audio';
import { builtInClip } from './builtInClips';
import { recordingLanguage, resolveRecordedAudioURL } from './recordedSpeech';
import { type Explain, silentBecause } from './soundAlert';
import { isKoreanSpeechLocale } from './speechLocale';

/** Speaks a text with the Korean voice, a built-in clip or a recording of the catalogue. */
export async function playRecordedText(
  text: string,
  language: string = getLearningLanguage(),
  speed?: number,
  explain: Explain = silentBecause,
): Promise<boolean> {
  if (isKoreanSpeechLocale(language)) return speakKorean(text, speed, explain);
  const wanted = text.trim().replace(/\s+/g, ' ');
  if (!wanted) return false;

  const clip = await builtInClip(wanted);
  if (clip?.language === recordingLanguage(language) && (await tryPlayAudioRaw(clip.uri))) return true;

  const address = await resolveRecordedAudioURL(wanted, language);
  if (address && (await tryPlayAudioUrl(address, speed))) return true;
  return explain(
    ownText(
      '该内容暂无可用的预录音频，或音频未能加载',
      'There is no recording of this yet, or it didn’t load',
    ),
  );
}

/** Plays the built-in clip of a text, whatever language it speaks. */
export async function playBuiltInSentence(text?: string | null): Promise<boolean> {
  const clip = await builtInClip(text);
  return clip ? tryPlayAudioRaw(clip.uri) : false;
}
