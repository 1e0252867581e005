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

/** Raised by every start and every stop. The player refuses a start that was overtaken, which is no failure. */
let turn = 0;

/** The one shared player. Its progress and end listeners are single slots: a new listener replaces the old one. */
export const audioPlayer = {
  /** Resolves to whether the clip is heard: false when it was stopped or replaced while it was loading. */
  async start(uri: string): Promise<boolean> {
    turn += 1;
    const mine = turn;
    try {
      await player().startPlayer(uri);
    } catch (failure) {
      if (mine === turn) throw failure;
    }
    return mine === turn;
  },
  async stop(): Promise<void> {
    turn += 1;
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
