import { useState } from 'react';

export interface OpenedSheet<Item> {
  /** What the sheet is about; undefined once it has slid away. */
  item: Item | undefined;
  open: boolean;
  onClose(): void;
  onClosed(): void;
}

/** A sheet that is there for one item at a time, and keeps showing it until it has slid away. */
export function useOpenedSheet<Item>(): [sheet: OpenedSheet<Item>, open: (item: Item) => void] {
  const [{ item, open }, set] = useState<{ item?: Item; open: boolean }>({ open: false });
  const sheet: OpenedSheet<Item> = {
    item,
    open,
    // Another one may have been opened meanwhile.
    onClose: () => set((now) => (now.item === item ? { item, open: false } : now)),
    onClosed: () => set((now) => (now.open ? now : { open: false })),
  };
  return [sheet, (next) => set({ item: next, open: true })];
}
