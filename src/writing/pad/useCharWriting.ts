import { type RefObject, useEffect, useLayoutEffect, useRef, useState } from 'react';
import type { StoreApi } from 'zustand';
import { getLearningLanguage } from '../../core/learningLanguage';
import type { InkStroke } from '../../core/records/ink';
import { chromeT } from '../../i18n/uiLocale';
import { toast } from '../../ui/toasts';
import { useIsInFront } from '../../ui/useIsInFront';
import { strokeCount } from '../guides/strokeCount';
import { recognizeHandwriting } from '../recognition/recognizeHandwriting';
import { unansweredNote } from '../recognition/unanswered';
import { createCharWriting, type WordToWrite, type WritingProgress } from './charWriting';
import type { WriteCanvasHandle } from './WriteCanvas';

export interface CharWritingState {
  /** For the one canvas on which the word is written. */
  canvasRef: RefObject<WriteCanvasHandle | null>;
  /** A store, because it changes with every stroke, and only the parts that show it should be drawn again. */
  progress: StoreApi<WritingProgress>;
  clearMismatch(): void;
  onStrokeEnd(strokes: InkStroke[]): void;
  /** Takes back the last stroke and reads what is left. */
  undo(): void;
  /** Reads the ink at once, without waiting for a pause. */
  recognizeNow(): void;
  /** Starts the word again from its first character; needed whenever another word is shown. */
  reset(): void;
}

/** Lets a learner write a word character after character. */
export function useCharWriting(word: WordToWrite): CharWritingState {
  const canvasRef = useRef<WriteCanvasHandle>(null);
  const latest = useRef(word);
  useLayoutEffect(() => {
    latest.current = word;
  });

  const isInFront = useIsInFront();
  const [writing] = useState(() => ({
    canvasRef,
    ...createCharWriting({
      word: () => latest.current,
      canvas: () => canvasRef.current,
      recognize: recognizeHandwriting,
      isInFront,
      strokeCount: (chars) => strokeCount(chars, getLearningLanguage()),
      onUnread: () => toast.error(chromeT(unansweredNote())),
    }),
  }));
  useEffect(() => writing.stop, [writing]);
  return writing;
}
