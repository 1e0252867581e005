import { createRoot } from 'react-dom/client';
import { App } from '../src/app/App';
import { APP_CONFIGS, type AppVariant, activateAppVariant } from '../src/core/edition';

const address = new URLSearchParams(location.search);
const asked = address.get('edition') ?? 'korean';
const variant = Object.hasOwn(APP_CONFIGS, asked) ? (asked as AppVariant) : 'korean';
document.title = activateAppVariant(variant).displayName;

/** Every component in its states, for the eye; a released page does not carry it. */
async function openGallery() {
  const { Gallery } = await import('../src/ui/gallery/Gallery');
  return <Gallery />;
}

const isForDevelopers = import.meta.env.DEV || import.meta.env.NORVA_TEST;
const root = document.getElementById('root');
if (root) {
  const page = isForDevelopers && address.has('gallery') ? await openGallery() : <App />;
  createRoot(root).render(page);
}
