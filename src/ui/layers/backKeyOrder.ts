/**
 * What lies over the screens, from bottom to top. The back key closes the topmost first; within one kind, what opened
 * later lies above.
 */
export const LAYER_KINDS = ['sheet', 'signIn', 'alert', 'toast'] as const;

export type LayerKind = (typeof LAYER_KINDS)[number];
