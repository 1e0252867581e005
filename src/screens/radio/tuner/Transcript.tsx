import { useCallback, useEffect, useRef } from 'react';
import { ScrollView } from 'react-native';
import type { RadioEpisode } from '../../../platform/radioMedia';
import { useReducedMotion } from '../../../ui/motion';
import { useRadio } from '../state/radioStore';
import { TranscriptLine } from './TranscriptLine';

const ABOVE = 50;

/** Every line of an episode. It opens where the episode goes on; while it plays, its line stays in sight. */
export function Transcript({ episode }: { episode: RadioEpisode }) {
  const line = useRadio((state) => state.line);
  const isPlaying = useRadio(({ playingMode }) => playingMode === 'radio');
  const still = useReducedMotion();
  const page = useRef<ScrollView>(null);
  const places = useRef<number[]>([]);
  const opensAt = useRef<number | null>(line);
  useEffect(() => {
    const y = places.current[line];
    if (isPlaying && y !== undefined) page.current?.scrollTo({ y: Math.max(0, y - ABOVE), animated: !still });
  }, [line, isPlaying, still]);
  const onPlace = useCallback((index: number, y: number) => {
    places.current[index] = y;
    if (index !== opensAt.current) return;
    opensAt.current = null;
    page.current?.scrollTo({ y: Math.max(0, y - ABOVE), animated: false });
  }, []);
  return (
    <ScrollView
      ref={page}
      nestedScrollEnabled
      style={{ flex: 1 }}
      contentContainerStyle={{ padding: 6, paddingBottom: 16 }}
    >
      {episode.lines.map(({ text }, i) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the same line may be said twice
        <TranscriptLine key={`${i} ${text}`} episode={episode} index={i} onPlace={onPlace} />
      ))}
    </ScrollView>
  );
}
