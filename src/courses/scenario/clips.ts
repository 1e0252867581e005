import { tryPlayAudioUrl } from '../../core/sound/audio';
import { playRecordedText } from '../../core/sound/recordedText';
import { silently } from '../../core/sound/soundAlert';
import { isKoreanSpeechLocale } from '../../core/sound/speechLocale';
import type { ScenarioClipMap } from '../../data/scenarioFile';
import { scenarioCourse } from './catalog';

let recorded: ScenarioClipMap | undefined;

/** Fetches which Korean texts are recorded; `scenarioAudioUrl` answers at once after it. */
export async function loadScenarioClips(language: string): Promise<void> {
  if (recorded || !isKoreanSpeechLocale(language)) return;
  recorded = (await scenarioCourse(language)?.files.clips?.())?.default;
}

/** The recording of a text as it is shown; null where there is none. */
export function scenarioAudioUrl(text: string | undefined, language: string): string | null {
  const key = text?.trim();
  if (!key || !recorded || !isKoreanSpeechLocale(language) || !Object.hasOwn(recorded.clips, key))
    return null;
  return `${recorded.baseURL}${recorded.clips[key]}.mp3`;
}

/** Whether the language has clips at all; only then is a text without one a fault. */
export const hasScenarioClips = (language: string): boolean =>
  isKoreanSpeechLocale(language) && Object.keys(recorded?.clips ?? {}).length > 0;

/** Plays a text: its clip, else any voice there is. The signal cancels it until it has started. */
export async function playScenarioAudio(
  text: string,
  language: string,
  signal?: AbortSignal,
): Promise<boolean> {
  const address = scenarioAudioUrl(text, language);
  return address
    ? tryPlayAudioUrl(address, undefined, signal)
    : playRecordedText(text, language, undefined, silently, signal);
}
