import type { RadioNoise } from '../../../platform/radioMedia';
import { setSleepTimer } from './clock';
import { currentProgramme } from './episodes';
import { start } from './playback';
import { radio, setRadio } from './radioStore';
import { stop } from './stop';

const SLOW = 0.75;

/** Plays slowly, with the sound of rain or the like, until it is time to sleep. */
export function beginBedtime(minutes: number, noise: RadioNoise, noiseVolume: number): void {
  setSleepTimer(minutes);
  // Repeating one line is for practice, not for falling asleep.
  setRadio({ speed: SLOW, mode: 'radio', sentenceLoop: false });
  void start('radio', 0, currentProgramme(radio())?.id, SLOW, { noise, noiseVolume });
}

export function endBedtime(): void {
  stop();
  setSleepTimer(null);
  setRadio({ speed: 1 });
}
