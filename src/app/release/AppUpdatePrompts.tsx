import { pendingAppUpdate, useAppUpdate } from '../../core/release/appUpdate';
import { laterPart } from '../../ui/laterPart';

const UpdateCard = laterPart(async () => (await import('./UpdateCard')).UpdateCard);
const UpdateNotesSheet = laterPart(async () => (await import('./UpdateNotesSheet')).UpdateNotesSheet);

/** Shows the release that waits, as a card or with its notes. The notes open for a skipped release too. */
export function AppUpdatePrompts() {
  const presented = useAppUpdate((state) => state.presented);
  const pending = useAppUpdate(pendingAppUpdate);
  const info = useAppUpdate((state) => state.info);
  if (presented === 'card' && pending) return <UpdateCard release={pending} />;
  if (presented === 'notes' && info) return <UpdateNotesSheet release={info} />;
  return null;
}
