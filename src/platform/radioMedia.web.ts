import { keepRecording } from './radioDownloads.web';
import type { RadioMedia } from './radioMedia';

// The tab bar imports this file at the start, so whatever plays or draws comes when it is first needed.
let opened: Promise<typeof import('./radioPlayer.web')> | undefined;
const player = () => {
  opened ??= import('./radioPlayer.web');
  opened.catch(() => {
    opened = undefined;
  });
  return opened;
};

const listeners = new Set<(event: string) => void>();
const tell = (event: string) => {
  for (const listener of [...listeners]) listener(event);
};
let texts: Record<string, string> = {};

/** The player could not be fetched, so nothing plays that could be stopped. */
const withoutPlayer = () => undefined;

/** Plays while its page is open. A closed page cannot remind, so there is no schedule. */
const browserRadio: RadioMedia = {
  // In one step, like the commands, so that a stop given meanwhile comes after it.
  startQueue: (request) =>
    player().then(
      (radio) => radio.startQueue(request, texts, tell),
      () => {
        throw new Error(texts['radio.audioRetry']);
      },
    ),
  playbackCommand: (command) => opened?.then((radio) => radio.command(command), withoutPlayer),
  playbackState: async () => (await opened)?.playbackState() ?? 'null',
  playbackDeadline: (ms) => opened?.then((radio) => radio.setDeadline(ms), withoutPlayer),
  // The player looks into the downloads itself: addresses for a whole tape would keep it in memory.
  cached: async () => null,
  download: keepRecording,
  async shareCard(...card) {
    const { shareCard } = await import('./radioCard.web');
    return shareCard(texts['radio.brand'] ?? '', ...card);
  },
  setLocalization(json) {
    texts = JSON.parse(json);
    // Loaded already now: whoever opens the radio will play something, perhaps offline.
    void player().catch(() => {});
  },
};

export const radioMedia = (): RadioMedia | null => browserRadio;

export function observeRadio(listener: (event: string) => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
