import { createStore } from 'zustand/vanilla';
import type { ApiEnvelope } from '../../core/records/envelope';
import type { InkStroke, InkTrace } from '../../core/records/ink';
import { matchRecognizedPrefix } from '../recognition/matchRecognizedPrefix';
import { handwritingRecognitionDelayMs } from '../recognition/recognitionWait';
import { playHandwritingFeedbackSound } from './feedbackSound';
import type { WriteCanvasHandle } from './WriteCanvas';

export interface WordToWrite {
  /** What is written, in order: `handwritingChars` of the word. */
  chars: string[];
  onWordCompleted(): void;
  /** The ink of a match, under the place of the first character that it completed. */
  onCharInk?(index: number, ink: InkTrace): void;
  /** Leaves wrong ink on the pad and raises `mismatch`. */
  keepInkOnMismatch?: boolean;
}

interface Surroundings {
  word(): WordToWrite;
  canvas(): WriteCanvasHandle | null;
  recognize(ink: InkTrace): Promise<ApiEnvelope<{ results?: string[] }>>;
}

export interface WritingProgress {
  /** How many characters are written; the place of the next one. */
  charIndex: number;
  recognizing: boolean;
  mismatch: boolean;
}

const LOOK_AGAIN = 100;
const START: WritingProgress = { charIndex: 0, recognizing: false, mismatch: false };

/** Reads the ink of one word after each pause and follows how far the word is written. */
export function createCharWriting({ word, canvas, recognize }: Surroundings) {
  const progress = createStore<WritingProgress>(() => START);
  let wait: ReturnType<typeof setTimeout> | undefined;
  let newestRequest = 0;
  let completed = false;

  function accept(matched: number, ink: InkTrace): void {
    const { chars, onCharInk, onWordCompleted } = word();
    const { charIndex } = progress.getState();
    const next = charIndex + matched;
    onCharInk?.(charIndex, ink);
    progress.setState({ charIndex: next });
    if (next < chars.length || completed) return;
    completed = true;
    onWordCompleted();
  }

  function judge(candidates: string[], ink: InkTrace): void {
    const { chars, keepInkOnMismatch = false } = word();
    const matched = matchRecognizedPrefix(candidates, chars.slice(progress.getState().charIndex));
    const right = matched > 0;
    if (right || !keepInkOnMismatch) canvas()?.clear();
    progress.setState({ mismatch: !right && keepInkOnMismatch });
    playHandwritingFeedbackSound(right ? 'correct' : 'wrong');
    if (right) accept(matched, ink);
  }

  async function read(ink: InkTrace): Promise<void> {
    if (completed || ink.strokes.length === 0) return progress.setState({ recognizing: false });
    const request = ++newestRequest;
    progress.setState({ recognizing: true });
    const reply = await recognize(ink).catch(() => null);
    if (request !== newestRequest) return;
    // Without an answer nobody knows whether the ink is right: it stays.
    if (reply?.code === 200 || reply?.code === 201) judge(reply.data?.results ?? [], ink);
    if (request === newestRequest) progress.setState({ recognizing: false });
  }

  const stop = () => clearTimeout(wait);

  function readAfter(delay: number, ink: InkTrace): void {
    wait = setTimeout(() => {
      // A finger on the pad is no pause, however long its stroke takes.
      if (canvas()?.isWriting()) readAfter(LOOK_AGAIN, ink);
      else void read(ink);
    }, delay);
  }

  return {
    progress,
    stop,
    clearMismatch: () => progress.setState({ mismatch: false }),
    onStrokeEnd(strokes: InkStroke[], width: number, height: number): void {
      stop();
      if (completed || strokes.length === 0) return;
      progress.setState({ recognizing: true });
      readAfter(handwritingRecognitionDelayMs(), { strokes, width, height });
    },
    recognizeNow(): void {
      if (completed) return;
      stop();
      const ink = canvas()?.getInk();
      if (ink?.strokes.length) void read(ink);
    },
    /** Starts the word again; owners call it for every new word. */
    reset(): void {
      stop();
      newestRequest += 1;
      completed = false;
      progress.setState(START);
      canvas()?.clear();
    },
  };
}
