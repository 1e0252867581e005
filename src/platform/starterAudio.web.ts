import { startClip } from './startClip.web';
import type { StarterAudio } from './starterAudio';

let playing: HTMLAudioElement | undefined;

async function play(path: string): Promise<boolean> {
  playing?.pause();
  playing = new Audio(path);
  // That another sound took its place is no failure.
  return startClip(playing).then(
    () => true,
    () => false,
  );
}

const served: StarterAudio = {
  stop: () => playing?.pause(),
  playRawResource: (name) => play(`/clips/raw/${encodeURIComponent(name)}`),
  playAsset: (name) => play(`/clips/starter/${name.split('/').map(encodeURIComponent).join('/')}`),
};

export const starterAudio = (): StarterAudio | null => served;
