import { isAppActive } from '../../../platform/appState';
import { radioMedia } from '../../../platform/radioMedia';
import { loadProgrammes } from './episodes';
import { start } from './playback';
import { radio, setRadio } from './radioStore';

/**
 * Plays the episode of a reminder that the learner has opened. It is taken only while the tab is visible: until then it
 * makes the tab bar lead here.
 */
export async function playReminded(): Promise<void> {
  if (!radio().isOpen || !isAppActive()) return;
  const id = await radioMedia()
    ?.pendingEpisode?.(true)
    .catch(() => null);
  if (!id) return;
  if (radio().programmes.length === 0) await loadProgrammes();
  if (!radio().isOpen) return;
  setRadio({ mode: 'radio' });
  void start('radio', 0, id);
}
