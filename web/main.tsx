import { hasPrivacyNetworkConsent } from '../src/core/consent';
import { APP_CONFIGS, type AppVariant, activateAppVariant } from '../src/core/edition';
import { words } from '../src/data/outlines/words';

// The edition stands in the address: ?edition=japanese. It is fixed before any code could ask for it.
const asked = new URLSearchParams(location.search).get('edition') ?? 'korean';
const variant = Object.hasOwn(APP_CONFIGS, asked) ? (asked as AppVariant) : 'korean';
const { displayName, languageCode } = activateAppVariant(variant);
document.title = displayName;

// What the first screen needs is on its way before the page draws anything.
if (hasPrivacyNetworkConsent()) {
  void import('../src/app/Client');
  void words[languageCode]();
} else void import('../src/app/consent/ConsentShell');
