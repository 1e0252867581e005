import { useEffect } from 'react';
import { isAppActive, onAppActiveChange } from '../../platform/appState';
import { radioMedia } from '../../platform/radioMedia';

const INTERVAL = 2000;

/** Opens the radio when a notification has queued an episode. Looking leaves the episode to the radio's own screen. */
export function useRadioWatch(openRadio: () => void): void {
  useEffect(() => {
    const radio = radioMedia();
    if (!radio?.pendingEpisode) return;
    const look = () =>
      void radio.pendingEpisode?.(false).then(
        (episode) => episode && openRadio(),
        () => {},
      );
    look();
    const timer = setInterval(() => isAppActive() && look(), INTERVAL);
    const forget = onAppActiveChange((active) => active && look());
    return () => {
      clearInterval(timer);
      forget();
    };
  }, [openRadio]);
}
