/** How long a test waits for what must come, in ms. A busy machine is slow, not wrong. */
export const PATIENCE = 60_000;
