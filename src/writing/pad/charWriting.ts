import { createStore } from 'zustand/vanilla';
import type { ApiEnvelope } from '../../core/records/envelope';
import type { InkStroke, InkTrace } from '../../core/records/ink';
import { finishedPrefix, isSign, matchRecognizedPrefix } from '../recognition/matchRecognizedPrefix';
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
  /** With how many strokes a slow hand has written these characters. */
  strokeCount(chars: string[]): Promise<number>;
  /** The pause after which the pad is read, in milliseconds; else as the learner has chosen. */
  waitMs?: number;
}

export interface WritingProgress {
  /** How many characters are written; the place of the next one. */
  charIndex: number;
  recognizing: boolean;
  mismatch: boolean;
}

const LOOK_AGAIN = 100;
const START: WritingProgress = { charIndex: 0, recognizing: false, mismatch: false };

/**
 * Reads the ink of one word after each pause and follows how far the word is written. Ink stays until it is a character
 * of the word or is wiped: whoever copies an unknown letter pauses in the middle of it.
 */
export function createCharWriting({ word, canvas, recognize, strokeCount, waitMs }: Surroundings) {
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

  /**
   * What these strokes are: characters of the word, something else, or nothing that can be told yet. Who says that
   * all is written is always told.
   */
  async function judge(candidates: string[], ink: InkTrace, isAll: boolean): Promise<number | null> {
    const remaining = word().chars.slice(progress.getState().charIndex);
    const finished = finishedPrefix(candidates, remaining);
    if (finished > 0) return finished;
    const begun = matchRecognizedPrefix(candidates, remaining);
    // A letter that was read without its sign stays with it: the sign alone could not be written.
    const lacksSign = isSign(remaining[begun]);
    const needed = await strokeCount(remaining.slice(0, begun + (lacksSign ? 2 : 1)));
    if (ink.strokes.length < needed && !isAll) return null;
    return lacksSign ? 0 : begun;
  }

  async function ask(ink: InkTrace, isAll: boolean): Promise<number | null> {
    const reply = await recognize(ink).catch(() => null);
    // Without an answer nobody knows whether the ink is right: it stays.
    const isAnswer = reply?.code === 200 || reply?.code === 201;
    return isAnswer ? judge(reply.data?.results ?? [], ink, isAll) : null;
  }

  /** A slow hand may still add a stroke to a character that was accepted without it: then the rest counts. */
  async function askForRest(ink: InkTrace, isAll: boolean): Promise<number | null> {
    const [, ...strokes] = ink.strokes;
    return progress.getState().charIndex > 0 && strokes.length > 0 ? ask({ ...ink, strokes }, isAll) : 0;
  }

  function tell(matched: number, ink: InkTrace): void {
    const { keepInkOnMismatch = false } = word();
    const right = matched > 0;
    // Strokes that were drawn meanwhile stay: nobody has read them yet.
    if (right || !keepInkOnMismatch) canvas()?.drop(ink.strokes.length);
    progress.setState({ mismatch: !right && keepInkOnMismatch });
    playHandwritingFeedbackSound(right ? 'correct' : 'wrong');
    if (right) accept(matched, ink);
  }

  const isStillThere = ({ strokes }: InkTrace) =>
    strokes.every((stroke, i) => canvas()?.getInk().strokes[i] === stroke);

  async function read(ink: InkTrace, isAll: boolean): Promise<void> {
    const request = ++newestRequest;
    progress.setState({ recognizing: true });
    const first = await ask(ink, isAll);
    const matched = first === 0 ? await askForRest(ink, isAll) : first;
    if (request !== newestRequest) return;
    progress.setState({ recognizing: false, mismatch: false });
    if (matched !== null && isStillThere(ink)) tell(matched, ink);
  }

  function readPad(isAll = false): void {
    const ink = canvas()?.getInk();
    if (!completed && ink?.strokes.length) void read(ink, isAll);
    else progress.setState({ recognizing: false });
  }

  const stop = () => clearTimeout(wait);

  /** Nothing that was written until now is read any more. */
  function forget(): void {
    stop();
    newestRequest += 1;
    progress.setState({ recognizing: false });
  }

  function readAfter(delay: number): void {
    wait = setTimeout(() => {
      // A finger on the pad is no pause, however long its stroke takes.
      if (canvas()?.isWriting()) readAfter(LOOK_AGAIN);
      else readPad();
    }, delay);
  }

  /** The pad has changed: it is read once the hand rests. */
  function onStrokeEnd(strokes: InkStroke[]): void {
    stop();
    if (completed) return;
    const hasInk = strokes.length > 0;
    progress.setState({ recognizing: hasInk });
    if (hasInk) readAfter(waitMs ?? handwritingRecognitionDelayMs());
  }

  return {
    progress,
    stop,
    forget,
    clearMismatch: () => progress.setState({ mismatch: false }),
    onStrokeEnd,
    /** Takes back the last stroke. What is left may be right without it, so it is read again. */
    undo(): void {
      canvas()?.undo();
      progress.setState({ mismatch: false });
      onStrokeEnd(canvas()?.getInk().strokes ?? []);
    },
    recognizeNow(): void {
      if (completed) return;
      stop();
      readPad(true);
    },
    /** Starts the word again; owners call it for every new word. */
    reset(): void {
      forget();
      completed = false;
      progress.setState(START);
      canvas()?.clear();
    },
  };
}
