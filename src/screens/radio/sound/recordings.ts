import { findRecording } from '../../../core/sound/recordedSpeech';
import { storage } from '../../../core/storage/storage';
import { hasScenarioClips, scenarioAudioUrl } from '../../../courses/scenario/clips';
import { chromeT } from '../../../i18n/uiLocale';

/** Nothing was ever recorded for this text. A failed connection is another error. */
export class NoRecording extends Error {}

const recordingKey = (text: string, language: string, isRadio: boolean): string =>
  `radio-recording:${language}:${isRadio}:${text}`;

async function lookUp(text: string, language: string, isRadio: boolean): Promise<string | null> {
  if (isRadio && hasScenarioClips(language)) return scenarioAudioUrl(text, language);
  try {
    return await findRecording(text, language);
  } catch {
    throw new Error(chromeT('radio.audioRetry'));
  }
}

/** The address of a recording, or null when there is none. Rejects when the server does not answer. */
export async function recordingURL(text: string, language: string, isRadio: boolean): Promise<string | null> {
  const key = recordingKey(text, language, isRadio);
  const known = storage.getItem(key);
  if (known) return known;
  const address = await lookUp(text, language, isRadio);
  if (address) storage.setItem(key, address);
  return address;
}
