import { create } from 'zustand';
import type { AcademyPaneKey } from '../../courses/academyPanes';

export interface AcademyPaneStoreState {
  /** The pane that the Academy home shows; null until it has been mounted. */
  active: AcademyPaneKey | null;
  /** The number tells two requests for the same pane apart. */
  request: { tab: AcademyPaneKey; nonce: number } | null;
  setActive(pane: AcademyPaneKey): void;
  requestPane(tab: AcademyPaneKey): void;
}

/** The Academy home and the rail beside it share the active pane here. */
export const useAcademyPaneStore = create<AcademyPaneStoreState>((set) => ({
  active: null,
  request: null,
  setActive: (pane) => set((state) => (state.active === pane ? state : { active: pane })),
  requestPane: (tab) => set(({ request }) => ({ request: { tab, nonce: (request?.nonce ?? 0) + 1 } })),
}));
