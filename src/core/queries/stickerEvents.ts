import { unwrap } from '../api/apiClient';
import { getAppConfig } from '../edition';
import { stickerApi } from '../endpoints/stickerApi';
import { useLearner } from '../learner';
import { queryClient } from './queryClient';

/** Names an event, so that telling it twice counts once: the same parts give the same key on every device. */
export function stickerEventKey(...parts: string[]): string {
  const text = parts.join('|');
  let hash = 0x811c9dc5;
  for (let i = 0; i < text.length; i++) hash = Math.imul(hash ^ text.charCodeAt(i), 0x01000193);
  return `${getAppConfig().languageCode}:${(hash >>> 0).toString(16)}:${text.length}`;
}

/** Tells the server what only the client has seen; answers whether it counts. Never fails. */
export async function reportSticker(series: string, eventKey: string): Promise<boolean> {
  if (useLearner.getState().status !== 'authenticated') return false;
  try {
    const { timeZone } = Intl.DateTimeFormat().resolvedOptions();
    const { accepted } = unwrap(await stickerApi.report(series, eventKey, timeZone));
    if (accepted) await queryClient.invalidateQueries({ queryKey: ['me', 'stickers'] });
    return accepted === true;
  } catch {
    return false;
  }
}
