import { activateAppVariant } from '../src/core/edition';

// Most of the client asks for its edition; a test of another edition resets the modules first.
activateAppVariant('korean');

// Node has no localStorage; the browser's twin of the key-value store then gets one that lasts as long as the test file.
if (!globalThis.localStorage) {
  const held = new Map<string, string>();
  globalThis.localStorage = {
    get length() {
      return held.size;
    },
    key: (index) => [...held.keys()][index] ?? null,
    getItem: (key) => held.get(key) ?? null,
    setItem: (key, value) => void held.set(key, String(value)),
    removeItem: (key) => void held.delete(key),
    clear: () => held.clear(),
  };
}

// Screens are tested in Chinese, whatever the machine speaks.
localStorage.setItem('norvaword-secure-v1/display-locale', 'zh-CN');
