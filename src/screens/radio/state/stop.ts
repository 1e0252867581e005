import { radioMedia } from '../../../platform/radioMedia';
import { radio, setRadio } from './radioStore';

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
    endedMode: null,
    // What was to end after this episode has ended now.
    finishAfterEpisode: finishAfterEpisode && !activeMode && !playingMode,
  });
}
