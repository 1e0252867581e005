/** Plays a single recording, and is not used again. */
export interface ThaiPilotAudioDriver {
  /** Resolves when the sound has begun. */
  start(url: string): Promise<unknown>;
  stop(): Promise<unknown>;
  /** Returns a function that ends the listening. */
  onEnd(listener: () => void): () => void;
}

export interface ThaiPilotPlaybackState {
  phase: 'idle' | 'loading' | 'playing' | 'error';
  url?: string;
  /** Whether it begins again at its end. */
  looping: boolean;
}

export const IDLE: ThaiPilotPlaybackState = { phase: 'idle', looping: false };

interface Playback {
  driver: ThaiPilotAudioDriver;
  url: string;
  looping: boolean;
  cancelled: Promise<void>;
  cancel(): void;
  hasStarted: boolean;
  unlisten?: () => void;
}

function newPlayback(driver: ThaiPilotAudioDriver, url: string, looping: boolean): Playback {
  let cancel = () => {};
  const cancelled = new Promise<void>((resolve) => {
    cancel = resolve;
  });
  return { driver, url, looping, cancelled, cancel, hasStarted: false };
}

/** A recording that cannot be stopped must not keep the next one from playing. */
async function stopQuietly(driver: ThaiPilotAudioDriver): Promise<void> {
  try {
    await driver.stop();
  } catch {}
}

function unlisten(playback: Playback): void {
  playback.unlisten?.();
  playback.unlisten = undefined;
}

/** Plays at most one recording at a time. Late events of an earlier one are ignored. */
export function createThaiPilotRecordingPlayer(
  createDriver: () => ThaiPilotAudioDriver,
  changed: (state: ThaiPilotPlaybackState) => void,
) {
  let isDisposed = false;
  let current: Playback | undefined;
  /** Resolves when all requested stops are done. */
  let stops: Promise<unknown> = Promise.resolve();
  const isCurrent = (playback: Playback) => !isDisposed && current === playback;

  function cancelCurrent(): Promise<unknown> {
    const playback = current;
    current = undefined;
    if (!playback) return stops;
    playback.cancel();
    unlisten(playback);
    stops = Promise.all([stops, stopQuietly(playback.driver)]);
    return stops;
  }

  function ended(playback: Playback): void {
    if (!isCurrent(playback) || !playback.hasStarted) return;
    playback.hasStarted = false;
    unlisten(playback);
    if (playback.looping) {
      void begin(playback, stops);
      return;
    }
    changed(IDLE);
    void stopQuietly(playback.driver);
  }

  async function begin(playback: Playback, earlierStops: Promise<unknown>): Promise<void> {
    const { driver, url, looping, cancelled } = playback;
    await earlierStops;
    if (!isCurrent(playback)) return;
    unlisten(playback);
    await stopQuietly(driver);
    if (!isCurrent(playback)) return;
    try {
      playback.unlisten = driver.onEnd(() => ended(playback));
      const start = driver.start(url);
      start.then(
        () => void (isCurrent(playback) || stopQuietly(driver)),
        () => {},
      );
      await Promise.race([start, cancelled]);
      if (!isCurrent(playback)) return;
      playback.hasStarted = true;
      changed({ phase: 'playing', url, looping });
    } catch {
      if (!isCurrent(playback)) return;
      unlisten(playback);
      changed({ phase: 'error', url, looping: false });
    }
  }

  function stop(): Promise<unknown> {
    const stopped = cancelCurrent();
    if (!isDisposed) changed(IDLE);
    return stopped;
  }

  return {
    /** Resolves when the sound has begun, has failed or was replaced. Never rejects. */
    async play(url: string, looping = false): Promise<void> {
      if (isDisposed) return;
      const earlierStops = cancelCurrent();
      try {
        current = newPlayback(createDriver(), url, looping);
      } catch {
        changed({ phase: 'error', url, looping: false });
        return;
      }
      changed({ phase: 'loading', url, looping });
      await begin(current, earlierStops);
    },
    stop,
    /** After this, no more changes are reported. */
    dispose(): Promise<unknown> {
      isDisposed = true;
      return stop();
    },
  };
}

export type ThaiPilotRecordingPlayer = ReturnType<typeof createThaiPilotRecordingPlayer>;
