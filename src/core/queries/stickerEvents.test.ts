import { expect, test } from 'vitest';
import { fakeServer, refusal } from '../endpoints/fakeServer';
import { useLearner } from '../learner';
import { reportSticker, stickerEventKey } from './stickerEvents';

test('an event is named alike on every device', () => {
  expect(stickerEventKey('kr-grammar', '가')).toMatch(/^\w+:2e73cd5c:12$/);
  expect(stickerEventKey('가')).toMatch(/^\w+:462591f:1$/);
});

test('only a signed-in learner reports, and a refusal counts as no', async () => {
  const asked = fakeServer(({ body }) => {
    if (body.eventKey === 'refused') throw refusal(500);
    return { accepted: true };
  });
  useLearner.setState({ status: 'guest', user: null });
  expect(await reportSticker('speak', 'a')).toBe(false);
  expect(asked).toEqual([]);
  useLearner.setState({ status: 'authenticated', user: { id: '7' } });
  expect(await reportSticker('speak', 'a')).toBe(true);
  expect(await reportSticker('speak', 'refused')).toBe(false);
});
