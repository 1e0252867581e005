import { readJson } from '../../../core/storage/storedJson';
import { chromeT } from '../../../i18n/uiLocale';
import { readRecord } from '../rules/storedRecord';
import { flash } from './notices';
import { radio, setRadio } from './radioStore';

/** Adds an episode to the learner's list or removes it. If the device could not store it, it is not shown as saved. */
export function toggleFavorite(id: string): void {
  const { favorites, loadedScope } = radio();
  const isAdded = !favorites.includes(id);
  const others = favorites.filter((one) => one !== id);
  setRadio({ favorites: isAdded ? [...favorites, id] : others });
  if (!isAdded) return;
  const isKept = readRecord(readJson(loadedScope)).favorites.includes(id);
  if (!isKept) setRadio({ favorites: others });
  flash(chromeT(isKept ? 'radio.episodeSaved' : 'radio.saveRetry'));
}
