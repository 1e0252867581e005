const holders = new Set<unknown>();

/** While any recorder holds the microphone, nothing plays. */
export function setMicrophoneActive(active: boolean, key: unknown): void {
  if (active) holders.add(key);
  else holders.delete(key);
}

export const isMuted = (): boolean => holders.size > 0;
