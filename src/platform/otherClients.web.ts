let channel: BroadcastChannel | null = null;

/**
 * The tabs of a browser share one session. When it begins or ends in one of them, the others still show somebody who
 * is no longer there, and would study in the name of whoever came after; so they load anew.
 */
export function followOthers(): () => void {
  try {
    channel = new BroadcastChannel('norvaword-session');
    channel.onmessage = () => location.reload();
  } catch {
    // A page that may keep nothing shares no session either.
  }
  return () => {
    channel?.close();
    channel = null;
  };
}

export const startOthersAnew = (): void => channel?.postMessage('changed');

/** Tells the full name of each record that another tab has written or removed. */
export function onStoredElsewhere(listener: (key: string) => void): () => void {
  const tell = ({ key }: StorageEvent) => key !== null && listener(key);
  addEventListener('storage', tell);
  return () => removeEventListener('storage', tell);
}
