import { useStore } from 'zustand';
import { createStore, type StoreApi } from 'zustand/vanilla';

/**
 * The lesson whose sheet is open. Only its row and the sheet subscribe, so that the map behind them is not drawn again.
 */
export type SheetState = StoreApi<{ lessonId: string | null }>;

export const createSheetState = (): SheetState => createStore(() => ({ lessonId: null }));

export const useHasSheet = (sheet: SheetState, lesson: string): boolean =>
  useStore(sheet, ({ lessonId }) => lessonId === lesson);
