import { onlineManager } from '@tanstack/react-query';

const PAUSE_MS = 8000;

/**
 * Calls once when another try may be answered: as soon as the connection is back, or after a pause, because there may be
 * one that carries nothing. The returned function gives up.
 */
export function atNextChance(tryAgain: () => void): () => void {
  const giveUp = () => {
    clearTimeout(timer);
    forget();
  };
  const act = () => {
    giveUp();
    tryAgain();
  };
  const timer = setTimeout(act, PAUSE_MS);
  const forget = onlineManager.subscribe((isOnline) => {
    if (isOnline) act();
  });
  return giveUp;
}
