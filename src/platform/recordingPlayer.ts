import { createSound } from 'react-native-nitro-sound';

export interface RecordingPlayer {
  /** Resolves when the sound has begun. */
  start(uri: string): Promise<void>;
  stop(): Promise<void>;
  /** Returns a function that ends the listening. */
  onEnd(listener: () => void): () => void;
}

/**
 * A separate player, so that late events of one recording touch no other. It plays at normal speed, whatever the learner
 * has chosen elsewhere.
 */
export function createRecordingPlayer(): RecordingPlayer {
  const player = createSound();
  return {
    async start(uri) {
      await player.startPlayer(uri);
    },
    async stop() {
      await player.stopPlayer();
    },
    onEnd(listener) {
      player.addPlaybackEndListener(() => listener());
      return () => player.removePlaybackEndListener();
    },
  };
}
