import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { useStore } from 'zustand';
import { getLearningLanguage } from '../../../core/learningLanguage';
import type { InkTrace } from '../../../core/records/ink';
import { createTurns } from '../../../core/turns';
import type { MessageKey } from '../../../i18n/messages';
import { useIsInFront } from '../../../ui/useIsInFront';
import { strokeCount } from '../../../writing/guides/strokeCount';
import { createCharWriting } from '../../../writing/pad/charWriting';
import type { WriteCanvasHandle } from '../../../writing/pad/WriteCanvas';
import { finishedPrefix } from '../../../writing/recognition/matchRecognizedPrefix';
import { recognizeHandwriting } from '../../../writing/recognition/recognizeHandwriting';

/** Long enough for the next stroke, in every language. */
const PAUSE_MS = 900;

/** What the recogniser made of the ink last. */
interface Reading {
  text?: string;
  /** The text was characters of the word. */
  isRight?: boolean;
  failure?: MessageKey;
}

interface Writing {
  chars: string[];
  /** Another one starts anew, with an empty pad. */
  place: string;
  onWritten(): void;
}

/** Reads what is written after each pause. Ink that nobody could read stays, and is no attempt. */
export function useWordWriting({ chars, place, onWritten }: Writing) {
  const canvasRef = useRef<WriteCanvasHandle>(null);
  const [reading, setReading] = useState<Reading>({});
  const latest = useRef({ chars, onWritten });
  useLayoutEffect(() => {
    latest.current = { chars, onWritten };
  });

  const isInFront = useIsInFront();
  const [desk] = useState(() => {
    const attempts = { sent: 0, read: 0 };
    const readings = createTurns();

    async function recognize(ink: InkTrace) {
      attempts.sent += 1;
      const isNewest = readings.begin();
      const reply = await recognizeHandwriting(ink).catch(() => null);
      const isAnswer = reply?.code === 200 || reply?.code === 201;
      const results = (isAnswer && reply.data?.results) || [];
      // カ and 力, or o and O, look the same: which of them was written only the word can tell.
      const remaining = latest.current.chars.slice(writing.progress.getState().charIndex);
      const fitting = results.find((result) => finishedPrefix([result], remaining) > 0);
      const text = (fitting ?? results[0])?.trim();
      const failure = isAnswer ? 'game.recognizeFailedEmpty' : 'game.recognizeFailed';
      if (isNewest()) {
        if (text) attempts.read += 1;
        setReading(text ? { text } : { failure });
      }
      return { code: text ? 200 : 500, data: { results: text ? [text] : [] }, message: '' };
    }

    const writing = createCharWriting({
      word: () => ({
        chars: latest.current.chars,
        keepInkOnMismatch: true,
        onWordCompleted: () => latest.current.onWritten(),
        onCharInk: () => setReading(({ text }) => ({ text, isRight: true })),
      }),
      canvas: () => canvasRef.current,
      recognize,
      isInFront,
      strokeCount: (needed) => strokeCount(needed, getLearningLanguage()),
      waitMs: PAUSE_MS,
    });

    /** What is still being read belongs to ink that is gone. */
    function forget(): void {
      readings.begin();
      writing.forget();
      setReading({});
    }
    return {
      writing,
      forget,
      erase(): void {
        forget();
        canvasRef.current?.clear();
      },
      begin(): void {
        attempts.sent = 0;
        attempts.read = 0;
        forget();
        writing.reset();
      },
      /** The learner has written, and not once could it be read. */
      isUnread: () => attempts.sent > 0 && attempts.read === 0,
    };
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: another word begins with an empty pad
  useEffect(() => {
    desk.begin();
    return desk.forget;
  }, [desk, place]);

  const { onStrokeEnd, clearMismatch } = desk.writing;
  const progress = useStore(desk.writing.progress);
  return {
    canvasRef,
    reading,
    progress,
    onStrokeEnd,
    clearMismatch,
    erase: desk.erase,
    isUnread: desk.isUnread,
  };
}

export type WordWriting = ReturnType<typeof useWordWriting>;
