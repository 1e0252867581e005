import { localAddress } from './localAddress.web';
import type { RecordingPlayer } from './recordingPlayer';

export function createRecordingPlayer(): RecordingPlayer {
  const audio = new Audio();
  return {
    async start(uri) {
      audio.src = localAddress(uri);
      await audio.play();
    },
    async stop() {
      audio.pause();
    },
    onEnd(listener) {
      audio.addEventListener('ended', listener);
      return () => audio.removeEventListener('ended', listener);
    },
  };
}
