import type { RecordingWallWord } from '../../core/records/recording';

/** A row of the wall. The words of one day share a card, so the first and the last of them are marked. */
export type WallRow =
  | { kind: 'day'; id: string; label: string }
  | { kind: 'word'; id: string; entry: RecordingWallWord; isFirst: boolean; isLast: boolean };

/** The words in the server's order, under the day of their newest takes. */
export function wallRows(words: RecordingWallWord[], dayOf: (time: string) => string): WallRow[] {
  const days = words.map(({ latest }) => dayOf(latest.createdAt));
  return words.flatMap((entry, i): WallRow[] => {
    const label = days[i] ?? '';
    const isFirst = label !== days[i - 1];
    const word: WallRow = {
      kind: 'word',
      id: entry.wordId,
      entry,
      isFirst,
      isLast: label !== days[i + 1],
    };
    return isFirst ? [{ kind: 'day', id: `before ${entry.wordId}`, label }, word] : [word];
  });
}
