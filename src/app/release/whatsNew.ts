import { clientVersion } from '../../core/api/clientHeaders';
import { storage } from '../../core/storage/storage';
import { Award, Grid2x2, type Icon, MapIcon, Radio } from '../../ui/icons';

export const WHATS_NEW_VERSION = '1.1.1';
const SEEN_KEY = 'whats-new-last-seen-version';

export interface WhatsNewFeature {
  id: 'radio' | 'route' | 'stickers' | 'practice';
  tint: string;
  Icon: Icon;
}

export const WHATS_NEW_FEATURES: WhatsNewFeature[] = [
  { id: 'radio', tint: '#4A6DA7', Icon: Radio },
  { id: 'route', tint: '#6C7A3A', Icon: MapIcon },
  { id: 'stickers', tint: '#708780', Icon: Award },
  { id: 'practice', tint: '#BC8A2F', Icon: Grid2x2 },
];

export function markWhatsNewSeen(): void {
  storage.setItem(SEEN_KEY, WHATS_NEW_VERSION);
}

/** Not while the coach marks are due: they show the new features anyway. */
export function shouldPresentWhatsNew(coachMarksPending: boolean): boolean {
  if (clientVersion() !== WHATS_NEW_VERSION || storage.getItem(SEEN_KEY) === WHATS_NEW_VERSION) return false;
  if (coachMarksPending) markWhatsNewSeen();
  return !coachMarksPending;
}
