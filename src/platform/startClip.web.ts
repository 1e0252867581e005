const PATIENCE = 8000;

/**
 * Resolves when the clip is heard, to false when another sound took its place or it was stopped: nothing is missing then.
 * Rejects when it may not play or does not load; a connection that hangs would else keep the learner waiting for ever.
 */
export async function startClip(audio: HTMLAudioElement): Promise<boolean> {
  let isLate = false;
  const limit = setTimeout(() => {
    isLate = true;
    audio.pause();
  }, PATIENCE);
  try {
    await audio.play();
    return true;
  } catch (error) {
    if (!isLate && (error as Error | null)?.name === 'AbortError') return false;
    throw error;
  } finally {
    clearTimeout(limit);
  }
}
