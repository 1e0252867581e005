import { radioMedia } from '../../../platform/radioMedia';
import { type RadioScreenState, radio, setRadio } from './radioStore';

/** After the night the radio speaks at its usual speed, and without rain. */
export const afterBedtime = ({ sleepOptions }: RadioScreenState): Partial<RadioScreenState> =>
  sleepOptions ? { sleepOptions: null, speed: 1 } : {};

/** Ends whatever plays or is about to. Every change of what is played, or how, does this first. */
export function stop(): void {
  const { playbackAbort, activeMode, playingMode, finishAfterEpisode } = radio();
  playbackAbort?.abort();
  radioMedia()?.playbackCommand('stop');
  setRadio({
    sleepOptions: null,
    playbackAbort: null,
    activeMode: null,
    playingMode: null,
    preparing: null,
    audible: false,
    // What was to end after this episode has ended now.
    finishAfterEpisode: finishAfterEpisode && !activeMode && !playingMode,
  });
}
