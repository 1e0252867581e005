import { radioMedia } from '../../../platform/radioMedia';
import { type RadioScreenState, radio, setRadio } from './radioStore';

/** After bedtime, the usual speed returns and the noise ends. */
export const afterBedtime = ({ sleepOptions }: RadioScreenState): Partial<RadioScreenState> =>
  sleepOptions ? { sleepOptions: null, speed: 1 } : {};

/** Stops everything that plays or is about to. Called first by every change of what is played, or how. */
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
    // If something was playing, the wish to end after this episode has been met.
    finishAfterEpisode: finishAfterEpisode && !activeMode && !playingMode,
  });
}
