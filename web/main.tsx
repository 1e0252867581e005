import { createRoot } from 'react-dom/client';
import { App } from '../src/app/App';
import { APP_CONFIGS, type AppVariant, activateAppVariant } from '../src/core/edition';

const asked = new URLSearchParams(location.search).get('edition') ?? 'korean';
const variant = Object.hasOwn(APP_CONFIGS, asked) ? (asked as AppVariant) : 'korean';
document.title = activateAppVariant(variant).displayName;

const root = document.getElementById('root');
if (root) createRoot(root).render(<App />);
