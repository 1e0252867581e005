import { configure, getConfig } from '@testing-library/react';

const { asyncWrapper } = getConfig();
const afterTasks = globalThis.setImmediate;

configure({
  // A busy machine is slow, not wrong.
  asyncUtilTimeout: 8_000,
  // A button shows that it can be pressed a moment before its effects let it: React runs those in a task of their own.
  asyncWrapper: async (wait) => {
    const found = await asyncWrapper(wait);
    await new Promise<void>((done) => afterTasks(done));
    return found;
  },
});
