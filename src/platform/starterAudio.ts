import { hostModule } from './hostModule';

/** Clips that are packed into the app. Any operation may be missing from a host. */
export interface StarterAudio {
  stop?(): void;
  playRawResource?(name: string): Promise<boolean>;
  playAsset?(name: string): Promise<boolean>;
}

export const starterAudio = (): StarterAudio | null => hostModule<StarterAudio>('StarterAudio');
