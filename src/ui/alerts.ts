import { create } from 'zustand';

export interface AppAlertButton {
  text: string;
  /** "cancel" is also what the back key and a tap beside the card do. */
  style?: 'cancel' | 'destructive';
  /** Runs after the alert has closed. */
  onPress?: () => void;
}

export interface AppAlertEntry {
  id: number;
  title: string;
  message?: string;
  buttons?: AppAlertButton[];
}

/** The oldest is on screen; the others wait. */
export const useAlerts = create<AppAlertEntry[]>(() => []);

let lastId = 0;

/** Queues a dialog, which shows when the ones before it are closed. Returns a function that removes it unanswered. */
export function appAlert(title: string, message?: string, buttons?: AppAlertButton[]): () => void {
  const entry = { id: ++lastId, title, message, buttons };
  useAlerts.setState((queue) => [...queue, entry], true);
  return () => closeAlert(entry.id);
}

/** Only the press that closes the alert runs its action; a second press does nothing. */
export function closeAlert(id: number, button?: AppAlertButton): void {
  const queue = useAlerts.getState();
  const rest = queue.filter((entry) => entry.id !== id);
  if (rest.length === queue.length) return;
  useAlerts.setState(rest, true);
  button?.onPress?.();
}
