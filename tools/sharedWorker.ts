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
