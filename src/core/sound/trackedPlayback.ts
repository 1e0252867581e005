import { audioPlayer } from '../../platform/audioPlayer';
import { koreanVoice } from '../../platform/koreanVoice';
import { getLearningLanguage } from '../learningLanguage';
import { speakKorean, tryPlayAudioUrl } from './audio';
import { playRecordedText } from './recordedText';
import { isKoreanSpeechLocale } from './speechLocale';

/** Milliseconds. */
type OnProgress = (position: number, duration: number) => void;
type IsCancelled = () => boolean;

const SILENCE = 1500;
const LONGEST = 30_000;

/** Follows the shared player; `ended` answers whether the sound ran to its end without being cancelled. */
function followSharedPlayer(onProgress: OnProgress, isCancelled: IsCancelled) {
  let tell: (answer: boolean) => void = () => {};
  const ended = new Promise<boolean>((resolve) => {
    tell = resolve;
  });
  const clocks: ReturnType<typeof setTimeout>[] = [];
  let heard = false;
  let settled = false;

  function settle(answer: boolean): void {
    if (settled) return;
    settled = true;
    clearInterval(cancelCheck);
    clocks.forEach(clearTimeout);
    audioPlayer.setProgressListener(null);
    audioPlayer.setEndListener(null);
    tell(answer);
  }
  const finish = () => settle(!isCancelled());

  audioPlayer.setProgressInterval(0.06);
  audioPlayer.setProgressListener(({ position, duration }) => {
    if (duration <= 0) return;
    heard = true;
    onProgress(Math.min(position, duration), duration);
    if (position >= duration) finish();
  });
  audioPlayer.setEndListener(() => heard && finish());
  const cancelCheck = setInterval(() => isCancelled() && settle(false), 100);

  return {
    ended,
    /** A slow start is no silence: the clocks run from the moment the player has answered. */
    started(): void {
      if (settled) return;
      clocks.push(
        setTimeout(() => !heard && finish(), SILENCE),
        setTimeout(finish, LONGEST),
      );
    },
    abort: () => settle(false),
  };
}

async function playTracked(
  play: (signal: AbortSignal) => Promise<boolean>,
  onProgress: OnProgress,
  isCancelled: IsCancelled,
): Promise<boolean> {
  const withdrawn = new AbortController();
  const tracker = followSharedPlayer(onProgress, isCancelled);
  play(withdrawn.signal).then((playing) => (playing ? tracker.started() : tracker.abort()), tracker.abort);
  const answer = await tracker.ended;
  withdrawn.abort();
  return answer;
}

export const playUrlTracked = (url: string, onProgress: OnProgress, isCancelled: IsCancelled) =>
  playTracked((signal) => tryPlayAudioUrl(url, 1, signal), onProgress, isCancelled);

/** Speaks a text of the learning language. */
export function playStandardTracked(text: string, onProgress: OnProgress, isCancelled: IsCancelled) {
  const language = getLearningLanguage();
  return isKoreanSpeechLocale(language)
    ? speakKoreanTracked(text, onProgress, isCancelled)
    : playTracked(() => playRecordedText(text, language, 1), onProgress, isCancelled);
}

async function speakKoreanTracked(text: string, onProgress: OnProgress, isCancelled: IsCancelled) {
  let speaking = true;
  async function poll(): Promise<void> {
    while (speaking && !isCancelled()) {
      const at = await koreanVoice()
        ?.progress()
        .catch(() => null);
      if (at && at.duration > 0) onProgress(at.position, at.duration);
      await new Promise((resolve) => setTimeout(resolve, 80));
    }
  }
  const polling = poll();
  const spoken = await speakKorean(text, 1);
  speaking = false;
  await polling;
  return spoken && !isCancelled();
}
