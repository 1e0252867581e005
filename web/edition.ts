import { APP_CONFIGS, type AppVariant, activateAppVariant } from '../src/core/edition';

// The edition stands in the address: ?edition=japanese. It is fixed before any code could ask for it.
const asked = new URLSearchParams(location.search).get('edition') ?? 'korean';
const variant = Object.hasOwn(APP_CONFIGS, asked) ? (asked as AppVariant) : 'korean';
document.title = activateAppVariant(variant).displayName;
