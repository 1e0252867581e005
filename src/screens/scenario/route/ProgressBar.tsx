import { View } from 'react-native';
import type { RoutePalette } from './routePalette';

interface Props {
  /** From 0 to 1. */
  fraction: number;
  color: string;
  palette: RoutePalette;
}

export function ProgressBar({ fraction, color, palette }: Props) {
  const width = `${Math.min(1, Math.max(0, fraction)) * 100}%` as const;
  return (
    <View
      style={{ flex: 1, height: 4, borderRadius: 2, overflow: 'hidden', backgroundColor: palette.ink(8) }}
    >
      <View style={{ width, height: 4, borderRadius: 2, backgroundColor: color }} />
    </View>
  );
}

/** 0 for a part without lessons. */
export const share = (done: number, of: number): number => (of > 0 ? done / of : 0);
