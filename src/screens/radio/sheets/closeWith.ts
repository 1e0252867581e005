import { radio, setRadio } from '../state/radioStore';

/** Closes the menu, and does this once it has gone: two layers would move at the same time. */
export const closeWith = (action: () => void): void => setRadio({ sheet: null, afterSheetClosed: action });

export function runAfterClosing(): void {
  const { afterSheetClosed, sheet } = radio();
  // Opened again meanwhile, it is not closed at all.
  if (!afterSheetClosed || sheet) return;
  setRadio({ afterSheetClosed: null });
  afterSheetClosed();
}
