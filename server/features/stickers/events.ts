import type { Call } from '../../call';
import { collection, save } from '../../records';
import { Refusal } from '../../refusal';
import { isToConsolidate, learnerWords } from '../../study/learnerWords';

/** Stickers for things that only the client sees. */
const SERIES = ['speak', 'review'] as const;
type EventSeries = (typeof SERIES)[number];
const LONGEST_KEY = 200;

const eventsOf = (userId: string) => collection<{ series: string; at: number }>(`stickers/${userId}`);

export const countEvents = (userId: string, wanted: EventSeries): number =>
  eventsOf(userId)
    .values()
    .filter(({ series }) => series === wanted).length;

/**
 * These reports all look the same. One counts when the book of missed words is empty and a word went into it since the
 * last one.
 */
function clearedBook({ learner, language, now }: Call): string | undefined {
  const words = learnerWords(learner.id, language).values();
  if (words.some(isToConsolidate)) return undefined;
  const missed = words.flatMap(({ mistakes = [] }) => mistakes.map(({ errorAt }) => Date.parse(errorAt)));
  const place = `review:${language}:`;
  const cleared = eventsOf(learner.id)
    .all()
    .flatMap(([id, { at }]) => (id.startsWith(place) ? at : []));
  return Math.max(0, ...missed) > Math.max(0, ...cleared) ? place + now : undefined;
}

/** Counts an event once for each learner, however often it is told. */
export function report(call: Call): { accepted: boolean } {
  const { learner, input, now } = call;
  const series = input.oneOf('series', SERIES);
  const key = input.maybeText('eventKey') ?? '';
  if (!series || key.length > LONGEST_KEY) throw new Refusal(400, '贴纸事件无效');
  const events = eventsOf(learner.id);
  const id = series === 'review' ? clearedBook(call) : `${series}:${key}`;
  if (!id || events.get(id)) return { accepted: false };
  save(events.put(id, { series, at: now }));
  return { accepted: true };
}
