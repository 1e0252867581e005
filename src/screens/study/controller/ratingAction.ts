type Rating = 0 | 1 | 2;

/** A rating that is being sent. By its id the server recognises it when it is sent again. */
export interface PendingRatingAction {
  id: string;
  wordId: string;
  rating: Rating;
  /** Everything that was posted under the id, the first at the front. */
  sent?: Rating[];
}

/** The action to send: the word's own one if it is still unconfirmed, or else a new one. */
export function ratingActionFor(
  pending: PendingRatingAction | null,
  wordId: string,
  rating: Rating,
): PendingRatingAction {
  if (pending?.wordId === wordId) {
    return { ...pending, rating, sent: [...(pending.sent ?? [pending.rating]), rating] };
  }
  const chance = Math.random().toString(36).slice(2);
  return { id: `write-${Date.now()}-${chance}`, wordId, rating, sent: [rating] };
}

/**
 * The rating that the server holds when it refuses another one under the same id. A reply was lost, and the first
 * rating that differs from the refused one was stored.
 */
export const ratingHeldByServer = ({ rating, sent = [] }: PendingRatingAction): Rating =>
  sent.find((earlier) => earlier !== rating) ?? rating;
