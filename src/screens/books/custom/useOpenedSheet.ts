import { useState } from 'react';

export interface OpenedSheet<Item> {
  /** The item that the sheet shows; undefined once it has closed. */
  item: Item | undefined;
  open: boolean;
  onClose(): void;
  onClosed(): void;
}

/** A sheet that shows one item at a time, and keeps it until it has slid away. */
export function useOpenedSheet<Item>(): [sheet: OpenedSheet<Item>, open: (item: Item) => void] {
  const [{ item, open }, set] = useState<{ item?: Item; open: boolean }>({ open: false });
  const sheet: OpenedSheet<Item> = {
    item,
    open,
    // Another item may have been opened meanwhile.
    onClose: () => set((now) => (now.item === item ? { item, open: false } : now)),
    onClosed: () => set((now) => (now.open ? now : { open: false })),
  };
  return [sheet, (next) => set({ item: next, open: true })];
}
