import { memo } from 'react';
import { OptionCard, type OptionCardProps, type OptionState } from './OptionCard';
import type { PairBoard, PairCard } from './pairBoard';

export function cardState({ selected, wrong }: PairBoard, { id, matched }: PairCard): OptionState {
  if (matched) return 'matched';
  if (wrong.includes(id)) return 'wrong';
  return id === selected ? 'selected' : 'idle';
}

interface Props extends Pick<OptionCardProps, 'state' | 'full' | 'cols' | 'compact' | 'sub' | 'latin'> {
  id: string;
  type: PairCard['type'];
  text: string;
  onPick(id: string): void;
}

/** Only the cards that a tap changes are drawn again. */
export const BoardCard = memo(function BoardCard({ id, type, onPick, ...card }: Props) {
  const isWord = type === 'word';
  return <OptionCard {...card} kr={isWord} side={isWord ? 'term' : 'meaning'} onPress={() => onPick(id)} />;
});
