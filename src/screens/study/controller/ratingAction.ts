export type Rating = 0 | 1 | 2;

/** A rating on its way. Its id lets the server recognise it when it is posted again. */
export interface PendingRatingAction {
  id: string;
  wordId: string;
  rating: Rating;
  /** Everything that was posted under the id, the first at the front. */
  sent?: Rating[];
}

/** The action to post: the word's own one while it is not confirmed, else a new one. */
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
 * What the server holds when it refuses the action because of another rating under the same id: a reply was lost,
 * and the earliest rating that differs from the refused one was stored.
 */
export const ratingHeldByServer = ({ rating, sent = [] }: PendingRatingAction): Rating =>
  sent.find((earlier) => earlier !== rating) ?? rating;
