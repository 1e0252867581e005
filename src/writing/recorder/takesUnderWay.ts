const underWay = new Set<Promise<unknown>>();

/** Remembers that a take is being sent, whatever page the learner goes on to meanwhile. */
export function noteSending<Reply>(sending: Promise<Reply>): Promise<Reply> {
  underWay.add(sending);
  const forget = () => void underWay.delete(sending);
  sending.then(forget, forget);
  return sending;
}

export const areTakesUnderWay = (): boolean => underWay.size > 0;

/** Waits for the takes that are being sent right now, whatever becomes of them. */
export const takesUnderWay = (): Promise<unknown> => Promise.allSettled(underWay);
