import type { Call } from '../../call';
import { Input } from '../../input';
import { newIdIn } from '../../named';
import { collection, save } from '../../records';

const TYPES = ['bug', 'feature', 'content', 'ui', 'other'] as const;
const DEVICE_MEMBERS = ['platform', 'variant', 'appVersion', 'system'];
/** Guests can write as often as they like, so only their newest messages are kept. */
const MOST_OF_GUESTS = 1000;

function deviceIn({ members: { deviceInfo } }: Input): Record<string, string | undefined> {
  // Other clients may send a text, which would be spread letter by letter.
  const device = new Input(typeof deviceInfo === 'object' ? { ...deviceInfo } : {});
  return Object.fromEntries(DEVICE_MEMBERS.map((name) => [name, device.maybeWritten(name, 100)]));
}

/** Kept for whoever runs the server, under the learner's id: it goes with the account. */
export function submit({ visitor, input, now }: Call): void {
  const all = collection(`feedback/${visitor?.id ?? 'guest'}`);
  const message = {
    type: input.oneOf('type', TYPES) ?? 'other',
    content: input.written('content', 5000),
    contact: input.maybeWritten('contact', 200),
    deviceInfo: deviceIn(input),
    at: now,
  };
  const outdated = visitor ? [] : all.all().slice(0, 1 - MOST_OF_GUESTS);
  save(all.put(newIdIn(input), message), ...outdated.map(([id]) => all.drop(id)));
}
