import { hostModule } from './hostModule';

export interface SecureMediaCache {
  /** Downloads a clip of the API origin with the access token; resolves to an address that the player can play. */
  fetchAuthenticated(url: string, accessToken: string): Promise<string>;
  /** Removes the downloaded clips. Recordings stay: one may still wait to be sent. */
  clear(): Promise<void>;
  /** The path of a new file for one recording; its last segment is never used twice. */
  createRecordingFile(): Promise<string>;
  removeRecordingFile(path: string): Promise<void>;
}

export const secureMediaCache = (): SecureMediaCache | null =>
  hostModule<SecureMediaCache>('SecureMediaCache');
