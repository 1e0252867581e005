import { cleanup, configure, getConfig } from '@testing-library/react';
import { afterAll, afterEach } from 'vitest';
import { PATIENCE } from './patience';

const { asyncWrapper } = getConfig();
const { setImmediate } = globalThis;
/** React runs effects in a task of their own. */
const effects = () => new Promise<void>((done) => setImmediate(done));

configure({
  asyncUtilTimeout: PATIENCE,
  // A button shows that it can be pressed a moment before its effects let it.
  asyncWrapper: async (wait) => {
    const found = await asyncWrapper(wait);
    await effects();
    return found;
  },
});

afterEach(cleanup);
// What was drawn after the page has gone would fail.
afterAll(effects);
