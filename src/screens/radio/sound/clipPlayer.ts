import { stopAudio, tryPlayAudioUrl } from '../../../core/sound/audio';
import { within } from '../../../core/within';
import { chromeT } from '../../../i18n/uiLocale';
import { audioPlayer } from '../../../platform/audioPlayer';
import { NoRecording, recordingURL } from './recordings';

const LONGEST = 180_000;
/** After this long, a clip that does not start is given up, so that the next ones can play. */
const PATIENCE = 5000;

export interface Clip {
  text: string;
  language: string;
  speed: number;
  isRadio: boolean;
  signal: AbortSignal;
  onAudible(on: boolean): void;
}

async function sound({ text, language, speed, isRadio, signal, onAudible }: Clip): Promise<boolean> {
  const address = await recordingURL(text, language, isRadio);
  if (signal.aborted) return false;
  if (!address) throw new NoRecording(chromeT('radio.noRecordingText', { text }));
  let timer: ReturnType<typeof setTimeout> | undefined;
  let starting: Promise<unknown> = Promise.resolve();
  let isOver = false;
  let cancel = () => {};
  try {
    return await new Promise<boolean>((resolve, reject) => {
      const giveUp = (message: string) => {
        void stopAudio();
        reject(new Error(message));
      };
      cancel = () => {
        void stopAudio();
        resolve(false);
      };
      timer = setTimeout(() => giveUp(chromeT('radio.playTimeout')), LONGEST);
      audioPlayer.setEndListener(() => resolve(true));
      signal.addEventListener('abort', cancel);
      starting = tryPlayAudioUrl(address, speed, signal).then(
        (started) => {
          if (signal.aborted) cancel();
          else if (!started) reject(new Error(chromeT('radio.audioRetry')));
          else if (!isOver) onAudible(true);
        },
        (error) => reject(error instanceof Error ? error : new Error(chromeT('radio.cannotPlay'))),
      );
    });
  } finally {
    clearTimeout(timer);
    audioPlayer.setEndListener(null);
    signal.removeEventListener('abort', cancel);
    isOver = true;
    onAudible(false);
    await within(PATIENCE, starting);
  }
}

let last: Promise<unknown> = Promise.resolve();

/** Plays one clip after the other on the app's own player; false when it was cancelled. */
export function playRadioClip(clip: Clip): Promise<boolean> {
  const played = last.then(() => (clip.signal.aborted ? false : sound(clip)));
  last = played.catch(() => {});
  return played;
}

/** A pause that ends early when it is cancelled. */
export const radioPause = (ms: number, signal: AbortSignal): Promise<void> =>
  new Promise((resolve) => {
    if (signal.aborted) return resolve();
    const timer = setTimeout(resolve, ms);
    signal.addEventListener('abort', () => {
      clearTimeout(timer);
      resolve();
    });
  });
