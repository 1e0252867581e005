import { radio, setRadio } from '../state/radioStore';

/** Closes the menu and runs the action once it has gone, so that two layers do not move at the same time. */
export const closeWith = (action: () => void): void => setRadio({ sheet: null, afterSheetClosed: action });

export function runAfterClosing(): void {
  const { afterSheetClosed, sheet } = radio();
  // If the menu was opened again meanwhile, it has not closed.
  if (!afterSheetClosed || sheet) return;
  setRadio({ afterSheetClosed: null });
  afterSheetClosed();
}
