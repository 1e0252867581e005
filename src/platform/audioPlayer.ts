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

/**
 * Answers whether the player took it. With the host's change (docs/soundSpeed.gradle) it keeps a speed for the clip to
 * come; without, it refuses one until a clip plays.
 */
const setSpeed = (speed: number): Promise<boolean> =>
  player()
    .setPlaybackSpeed(speed)
    .then(
      () => true,
      () => false,
    );

/** Raised by every start and every stop. The player refuses a start that was overtaken, which is no failure. */
let turn = 0;

/** The one shared player. Its progress and end listeners are single slots: a new listener replaces the old one. */
export const audioPlayer = {
  /** Rejects when the clip does not load, but not when it was stopped or replaced meanwhile. */
  async start(uri: string, speed: number): Promise<void> {
    turn += 1;
    const mine = turn;
    const isKept = setSpeed(speed);
    try {
      await player().startPlayer(uri);
    } catch (failure) {
      if (mine === turn) throw failure;
    }
    if (!(await isKept) && mine === turn) await setSpeed(speed);
  },
  async stop(): Promise<void> {
    turn += 1;
    await player().stopPlayer();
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
