import { createStore } from 'zustand/vanilla';
import { recordingsApi } from '../../core/endpoints/recordingsApi';
import { type RecordingWord, type WordRecording, wordRecording } from '../../core/records/recording';
import { stopAudio } from '../../core/sound/audio';
import { setMicrophoneActive } from '../../core/sound/microphone';
import { createTurns } from '../../core/turns';
import { chromeT } from '../../i18n/uiLocale';
import {
  type AudioRecorder,
  createAudioRecorder,
  type RecorderReport,
  requestMicrophone,
} from '../../platform/audioRecorder';
import { secureMediaCache } from '../../platform/secureMediaCache';
import { setWordRecorded } from './recordedWords';
import { answered, type RecordingErrorKey, recordingErrorKey } from './recordingErrors';
import { noteSending } from './takesUnderWay';

export type RecorderPhase = 'idle' | 'starting' | 'recording' | 'saving' | 'retry';

export interface WordRecorderState {
  phase: RecorderPhase;
  /** Input levels of the take from 0 to 100, the newest last. */
  bars: number[];
  /** How long the take is. */
  ms: number;
  /** The text that tells what went wrong last. */
  error: ErrorKey | null;
}

type ErrorKey =
  RecordingErrorKey | 'recording.playError' | 'recording.compareError' | 'recording.originalError';

export interface Surroundings {
  word: RecordingWord;
  /** Empty for a guest. */
  userId: string;
  askToSignIn(): void;
  /** The learner has allowed the microphone, and the take begins. */
  beforeStart?(): void;
  onSaved?(take: WordRecording): void;
}

interface PendingTake {
  /** The file that was made for it. */
  path: string;
  startedAt: number;
  /** Where the recorder wrote it, once it has stopped. */
  uri?: string;
  durationMs: number;
}

const LONGEST_MS = 10_000;
const SHORTEST_MS = 250;
const MOST_LEVELS = 64;
const NOTHING: Omit<WordRecorderState, 'error'> = { phase: 'idle', bars: [], ms: 0 };

/** A hundred times the root of the amplitude, so that quiet speech can be seen too. */
export const levelOf = (decibels = -60): number =>
  Math.min(100, Math.max(0, Math.round(100 * 10 ** (decibels / 40))));

const askForMicrophone = () =>
  requestMicrophone({
    title: chromeT('recording.permissionTitle'),
    message: chromeT('recording.permissionExplanation'),
    confirm: chromeT('recording.continue'),
    cancel: chromeT('recording.cancel'),
  });

const removeFile = async (path: string) =>
  secureMediaCache()
    ?.removeRecordingFile(path)
    .catch(() => {});

/**
 * Records takes of one word and sends them to the server. A take that could not be sent waits for another try, until the
 * learner discards it or leaves.
 */
export function createWordRecorder(surroundings: () => Surroundings) {
  const state = createStore<WordRecorderState>(() => ({ ...NOTHING, error: null }));
  const phase = () => state.getState().phase;
  let recorder: AudioRecorder | undefined;
  let take: PendingTake | undefined;
  let cap: ReturnType<typeof setTimeout> | undefined;
  /** A new turn begins with every start and every cancel, and makes older steps outdated. */
  const turns = createTurns();
  let isBusy = false;
  let isAsking = false;
  let isSending = false;
  /** A new take waits until the microphone of a cancelled one is closed. */
  let closing = Promise.resolve();

  function fail(failure: unknown, fallback: RecordingErrorKey): void {
    cancel();
    state.setState({ error: recordingErrorKey(failure, fallback) });
  }

  /** Runs one step. A failure is reported only while the step is still wanted. */
  async function carryOut(
    step: (isOver: () => boolean) => Promise<void>,
    fallback: RecordingErrorKey,
  ): Promise<void> {
    const isWanted = turns.watch();
    const isOver = () => !isWanted();
    isBusy = true;
    try {
      await step(isOver);
    } catch (failure) {
      if (!isOver()) fail(failure, fallback);
    }
    isBusy = false;
  }

  function report({ metering, position }: RecorderReport): void {
    if (phase() !== 'recording') return;
    const bars = [...state.getState().bars, levelOf(metering)].slice(-MOST_LEVELS);
    state.setState({ bars, ms: position });
  }

  async function open(isOver: () => boolean): Promise<void> {
    const files = secureMediaCache();
    if (!files) throw new Error('recording.unsupported');
    isAsking = true;
    const isAllowed = await askForMicrophone().finally(() => {
      isAsking = false;
    });
    if (isOver()) return;
    if (!isAllowed) throw new Error('recording.permission');
    surroundings().beforeStart?.();
    setMicrophoneActive(true, state);
    await Promise.all([stopAudio(), closing]);
    if (isOver()) return;
    const path = await files.createRecordingFile();
    if (isOver()) return void removeFile(path);
    recorder ??= createAudioRecorder();
    take = { path, startedAt: 0, durationMs: 0 };
    await recorder.start(path, report);
    if (isOver()) {
      await recorder.stop().catch(() => {});
      return void removeFile(path);
    }
    take.startedAt = performance.now();
    state.setState({ phase: 'recording' });
    cap = setTimeout(stop, LONGEST_MS);
  }

  async function start(): Promise<void> {
    const { userId, askToSignIn } = surroundings();
    if (!userId) return askToSignIn();
    if (isBusy || isSending || phase() !== 'idle') return;
    turns.begin();
    state.setState({ ...NOTHING, phase: 'starting', error: null });
    await carryOut(open, 'recording.startError');
  }

  async function close(isOver: () => boolean): Promise<void> {
    if (!recorder || !take) return;
    const { path } = take;
    take.durationMs = Math.min(LONGEST_MS, Math.round(performance.now() - take.startedAt));
    const isTooShort = take.durationMs < SHORTEST_MS;
    const uri = await recorder.stop().catch((failure) => {
      // A recorder that has written nothing yet cannot stop; that only means that the take was too short.
      throw isTooShort ? new Error('recording.tooShort') : failure;
    });
    // After a cancel the file was removed too early, because it was still being written.
    if (isOver()) return void removeFile(path);
    setMicrophoneActive(false, state);
    if (isTooShort) throw new Error('recording.tooShort');
    take.uri = uri;
    await send();
  }

  async function stop(): Promise<void> {
    if (isBusy || phase() !== 'recording') return;
    clearTimeout(cap);
    await carryOut(close, 'recording.stopError');
  }

  async function send(): Promise<void> {
    if (isSending || !take?.uri) return;
    const isWanted = turns.watch();
    const { path, uri, durationMs } = take;
    const { word, userId } = surroundings();
    isSending = true;
    state.setState({ phase: 'saving', error: null });
    try {
      const waveform = state.getState().bars;
      const sent = { ...word, ownerUserId: userId, uri, durationMs, waveform };
      const reply = await noteSending(recordingsApi.uploadWordRecording(sent));
      const stored = answered(reply, wordRecording, 'recording.saveError');
      // Also when the learner has gone on to the next word meanwhile.
      setWordRecorded(userId, word.wordId, true);
      void removeFile(path);
      if (!isWanted()) return;
      take = undefined;
      state.setState({ phase: 'idle' });
      surroundings().onSaved?.(stored);
    } catch (failure) {
      if (isWanted()) {
        state.setState({ phase: 'retry', error: recordingErrorKey(failure, 'recording.saveError') });
      } else void removeFile(path);
    } finally {
      isSending = false;
    }
  }

  /** Cancels everything that is under way, without a message. */
  function cancel(): void {
    const isOn = phase() === 'starting' || phase() === 'recording';
    const dropped = take;
    turns.begin();
    take = undefined;
    clearTimeout(cap);
    setMicrophoneActive(false, state);
    state.setState(NOTHING);
    closing = (async () => {
      if (isOn) await recorder?.stop().catch(() => {});
      // A file that is being sent is needed until the server has answered.
      if (dropped && !isSending) await removeFile(dropped.path);
    })();
  }

  return {
    state,
    start,
    stop,
    cancel,
    retry: send,
    /** A take that waits to be sent is kept: the learner may be on the way to the network's settings. */
    leaveForeground(): void {
      if (!isAsking && (phase() === 'starting' || phase() === 'recording')) cancel();
    },
    setError: (error: ErrorKey | null) => state.setState({ error }),
  };
}

export type WordRecorderHandle = ReturnType<typeof createWordRecorder>;
