import { createSound } from 'react-native-nitro-sound';

export interface RecordingPlayer {
  /** Answers when it has begun. */
  start(uri: string): Promise<void>;
  stop(): Promise<void>;
  setSpeed(speed: number): Promise<void>;
  /** Answers how to stop listening. */
  onEnd(listener: () => void): () => void;
}

/** A player of its own, apart from the shared one: what one recording does late touches no other. */
export function createRecordingPlayer(): RecordingPlayer {
  const player = createSound();
  return {
    async start(uri) {
      await player.startPlayer(uri);
    },
    async stop() {
      await player.stopPlayer();
    },
    async setSpeed(speed) {
      await player.setPlaybackSpeed(speed);
    },
    onEnd(listener) {
      player.addPlaybackEndListener(() => listener());
      return () => player.removePlaybackEndListener();
    },
  };
}
