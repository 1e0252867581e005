import { shouldAttachBearerToURL } from '../../../core/api/trustedUrls';
import { resolveAudioUrl } from '../../../core/sound/audio';
import type { ThaiPilotAudio } from '../../../courses/thaiPilot/pilot';

/**
 * The address of a recording that can be offered. The player sends no access token, and a line needs a recording of
 * exactly its text.
 */
export function playableAddress(audio: ThaiPilotAudio | undefined, exactText?: string): string | null {
  if (audio?.status !== 'available' || (exactText !== undefined && audio.text !== exactText)) return null;
  const address = resolveAudioUrl(audio.url);
  return address && !shouldAttachBearerToURL(address) ? address : null;
}
