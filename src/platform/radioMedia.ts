import { hostModule } from './hostModule';

export interface RadioMedia {
  /** The episode that a notification has queued; taking it empties the queue. */
  pendingEpisode(consume: boolean): Promise<string | null>;
  /** The texts of the notification player, one JSON object. */
  setLocalization?(texts: string): void;
}

export const radioMedia = (): RadioMedia | null => hostModule<RadioMedia>('RadioMedia');
