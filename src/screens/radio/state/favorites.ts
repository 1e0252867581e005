import { readJson } from '../../../core/storage/storedJson';
import { chromeT } from '../../../i18n/uiLocale';
import { readRecord } from '../rules/storedRecord';
import { flash } from './notices';
import { radio, setRadio } from './radioStore';

/** Puts an episode on the learner's list or takes it off. One that the device did not keep is not called saved. */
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
