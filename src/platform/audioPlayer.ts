import { createSound } from 'react-native-nitro-sound';

/** Milliseconds on both sides. */
export interface PlayerProgress {
  position: number;
  duration: number;
}

let made: ReturnType<typeof createSound> | undefined;
const player = () => {
  made ??= createSound();
  return made;
};

/** The one shared player. Its progress and end listeners are single slots: a new one takes the place of the old one. */
export const audioPlayer = {
  async start(uri: string): Promise<void> {
    await player().startPlayer(uri);
  },
  async stop(): Promise<void> {
    await player().stopPlayer();
  },
  async setSpeed(speed: number): Promise<void> {
    await player().setPlaybackSpeed(speed);
  },
  setProgressInterval(seconds: number): void {
    player().setSubscriptionDuration(seconds);
  },
  setProgressListener(listener: ((progress: PlayerProgress) => void) | null): void {
    player().removePlayBackListener();
    if (listener) {
      player().addPlayBackListener((at) => listener({ position: at.currentPosition, duration: at.duration }));
    }
  },
  setEndListener(listener: (() => void) | null): void {
    player().removePlaybackEndListener();
    if (listener) player().addPlaybackEndListener(() => listener());
  },
};
