import type { Call } from '../../call';
import { collection, save } from '../../records';
import { Refusal } from '../../refusal';

/** What only the client sees. */
const SERIES = ['speak', 'review'] as const;
const LONGEST_KEY = 200;

/** Counts an event once for each learner, however often it is told. */
export function report({ learner, input, now }: Call): { accepted: boolean } {
  const series = input.oneOf('series', SERIES);
  const key = input.maybeText('eventKey') ?? '';
  if (!series || key.length > LONGEST_KEY) throw new Refusal(400, '贴纸事件无效');
  const events = collection<{ series: string; at: number }>(`stickers/${learner.id}`);
  const id = `${series}:${key}`;
  if (events.get(id)) return { accepted: false };
  save(events.put(id, { series, at: now }));
  return { accepted: true };
}
