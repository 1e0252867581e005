import { nextSound } from './nextSound';

const holders = new Set<unknown>();

/** While any recorder holds the microphone, nothing plays, nor afterwards what was asked for before. */
export function setMicrophoneActive(active: boolean, key: unknown): void {
  if (!active) {
    holders.delete(key);
    return;
  }
  holders.add(key);
  nextSound();
}

export const isMuted = (): boolean => holders.size > 0;
