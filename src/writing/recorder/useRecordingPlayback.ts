import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useLayoutEffect, useRef, useState } from 'react';
import { useStore } from 'zustand';
import {
  createRecordingPlayback,
  type PlaybackErrorKey,
  type RecordingPlayback,
  rowProgress,
} from './recordingPlayback';

/** What a screen plays of originals and takes. It falls silent when its screen is left. */
export function useRecordingPlayback(onError: (errorKey: PlaybackErrorKey) => void): RecordingPlayback {
  const latest = useRef(onError);
  useLayoutEffect(() => {
    latest.current = onError;
  });
  const [playback] = useState(() => createRecordingPlayback((errorKey) => latest.current(errorKey)));
  useFocusEffect(useCallback(() => playback.stop, [playback]));
  return playback;
}

export const useRowProgress = ({ state }: RecordingPlayback, row: string): number | null =>
  useStore(state, ({ playing }) => rowProgress(playing, row));

export const useIsPlaying = ({ state }: RecordingPlayback, key: string): boolean =>
  useStore(state, ({ playing }) => playing?.key === key);
