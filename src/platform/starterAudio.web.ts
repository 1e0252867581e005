import type { StarterAudio } from './starterAudio';

let playing: HTMLAudioElement | undefined;

async function play(path: string): Promise<boolean> {
  playing?.pause();
  playing = new Audio(path);
  try {
    await playing.play();
    return true;
  } catch (error) {
    // Another sound took its place: nothing is missing.
    return (error as Error | null)?.name === 'AbortError';
  }
}

const served: StarterAudio = {
  stop: () => playing?.pause(),
  playRawResource: (name) => play(`/clips/raw/${encodeURIComponent(name)}`),
  playAsset: (name) => play(`/clips/starter/${name.split('/').map(encodeURIComponent).join('/')}`),
};

export const starterAudio = (): StarterAudio | null => served;
