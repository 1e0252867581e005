import { create } from 'zustand';
import type { AcademyPaneKey } from '../../courses/academyPanes';

export interface AcademyPaneStoreState {
  /** The pane that the Academy home shows; null until it has published one. */
  active: AcademyPaneKey | null;
  /** Asking for the same pane twice is two requests. */
  request: { tab: AcademyPaneKey; nonce: number } | null;
  setActive(pane: AcademyPaneKey): void;
  requestPane(tab: AcademyPaneKey): void;
}

/** The Academy home and the rail beside it agree here on the pane that shows. */
export const useAcademyPaneStore = create<AcademyPaneStoreState>((set) => ({
  active: null,
  request: null,
  setActive: (pane) => set((state) => (state.active === pane ? state : { active: pane })),
  requestPane: (tab) => set(({ request }) => ({ request: { tab, nonce: (request?.nonce ?? 0) + 1 } })),
}));
