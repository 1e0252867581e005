import { shouldAttachBearerToURL } from '../../../core/api/trustedUrls';
import { resolveAudioUrl } from '../../../core/sound/audio';
import type { ThaiPilotAudio } from '../../../courses/thaiPilot/pilot';

/** The address of a recording that may be offered. These players send no access token, and a line wants its very text. */
export function playableAddress(audio: ThaiPilotAudio | undefined, exactText?: string): string | null {
  if (audio?.status !== 'available' || (exactText !== undefined && audio.text !== exactText)) return null;
  const address = resolveAudioUrl(audio.url);
  return address && !shouldAttachBearerToURL(address) ? address : null;
}
