import { randomUUID } from 'node:crypto';
import type { Call } from '../../call';
import { collection, save } from '../../records';
import { Refusal } from '../../refusal';

const LONGEST = 5000;
const TYPES = ['bug', 'feature', 'content', 'ui', 'other'] as const;

/** Kept for whoever runs the server, under the learner's id: it goes with the account. */
export function submit({ visitor, input, now }: Call): void {
  const content = input.text('content');
  if (content.length > LONGEST) {
    throw new Refusal(400, { zh: '反馈最多 5000 字', en: 'Feedback can be up to 5,000 characters' });
  }
  const { deviceInfo } = input.members;
  const type = input.oneOf('type', TYPES) ?? 'other';
  const contact = input.maybeText('contact')?.slice(0, 200);
  const all = collection(`feedback/${visitor?.id ?? 'guest'}`);
  save(all.put(randomUUID(), { type, content, contact, deviceInfo, at: now }));
}
