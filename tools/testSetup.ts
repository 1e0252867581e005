import { vi } from 'vitest';
import { PATIENCE } from './patience';

// Files that share a worker share the packages, which take long to load. The client's own modules, and with them
// whatever these hold, begin anew for each file.
vi.resetModules();
vi.unstubAllGlobals();
vi.unstubAllEnvs();
vi.useRealTimers();

const { waitFor } = vi;
// Its own limit is a second. The worker keeps the patient one for its next file.
if (waitFor.name !== 'waitPatiently') {
  vi.waitFor = function waitPatiently(check, options = PATIENCE) {
    return waitFor(check, options);
  };
}

const { activateAppVariant } = await import('../src/core/edition');
const { memoryStorage } = await import('../src/platform/memoryStorage');

// Most of the client asks for its edition; a test of another edition resets the modules first.
activateAppVariant('korean');

// Node has no localStorage; the browser's twin of the key-value store then gets one that lasts as long as the test file.
globalThis.localStorage ??= memoryStorage();
localStorage.clear();

// Screens are tested in Chinese, whatever the machine speaks.
localStorage.setItem('norvaword-secure-v1/display-locale', 'zh-CN');
