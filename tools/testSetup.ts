import { activateAppVariant } from '../src/core/edition';
import { fetchMessages } from '../src/i18n/messages';
import { memoryStorage } from '../src/platform/memoryStorage';

// Most of the client asks for its edition; a test of another edition resets the modules first.
activateAppVariant('korean');

// Node has no localStorage; the browser's twin of the key-value store then gets one that lasts as long as the test file.
globalThis.localStorage ??= memoryStorage();
localStorage.clear();

// Screens are tested in Chinese, whatever the machine speaks.
const { storage } = await import('../src/core/storage/storage');
storage.setItem('display-locale', 'zh-CN');

// A screen is drawn when its messages are there.
await fetchMessages();

// A choice of language that the file before has left on its way may have been stored since.
const { useCurrentUiLocale } = await import('../src/core/currentUiLocale');
useCurrentUiLocale.setState({ locale: 'zh-CN' });
