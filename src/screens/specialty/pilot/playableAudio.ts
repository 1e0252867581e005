import { shouldAttachBearerToURL } from '../../../core/api/trustedUrls';
import { resolveAudioUrl } from '../../../core/sound/audio';
import type { ThaiPilotAudio } from '../../../courses/thaiPilot/pilot';

/**
 * Whether a recording can be offered. The player sends no access token, and a line needs a recording of exactly its
 * text.
 */
export function playableAudio(
  audio: ThaiPilotAudio | undefined,
  exactText?: string,
): audio is ThaiPilotAudio {
  if (audio?.status !== 'available' || (exactText !== undefined && audio.text !== exactText)) return false;
  const address = resolveAudioUrl(audio.url);
  return address !== null && !shouldAttachBearerToURL(address);
}
