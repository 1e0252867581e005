import { type RefObject, useEffect, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { useStore } from 'zustand';
import { getLearningLanguage } from '../../core/learningLanguage';
import type { InkStroke } from '../../core/records/ink';
import { strokeCount } from '../guides/strokeCount';
import { useRecognizeHandwriting } from '../recognition/useRecognizeHandwriting';
import { createCharWriting, type WordToWrite, type WritingProgress } from './charWriting';
import type { WriteCanvasHandle } from './WriteCanvas';

export interface CharWritingState extends WritingProgress {
  /** For the one canvas on which the word is written. */
  canvasRef: RefObject<WriteCanvasHandle | null>;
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
  const { mutateAsync } = useRecognizeHandwriting();
  const latest = useRef({ word, mutateAsync });
  useLayoutEffect(() => {
    latest.current = { word, mutateAsync };
  });

  const [writing] = useState(() =>
    createCharWriting({
      word: () => latest.current.word,
      canvas: () => canvasRef.current,
      recognize: ({ strokes, width, height }) =>
        latest.current.mutateAsync({ trace: strokes, language: getLearningLanguage(), width, height }),
      strokeCount: (chars) => strokeCount(chars, getLearningLanguage()),
    }),
  );
  useEffect(() => writing.stop, [writing]);
  const progress = useStore(writing.progress);
  return useMemo(() => ({ canvasRef, ...writing, ...progress }), [writing, progress]);
}
