const PATIENCE = 8000;

/**
 * Resolves to true when the clip is heard, to false when it was stopped or another sound took its place. Rejects when
 * it may not play or does not load. It has a time limit, because a hanging connection would keep the learner waiting
 * for ever.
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
