import { create } from 'zustand';
import { haptics } from '../core/device/haptics';

export interface ToastItem {
  id: number;
  type: 'success' | 'error' | 'info';
  message: string;
  /** With the growing check, and a little longer. */
  celebrate: boolean;
}

/** What is on screen, the oldest first. */
export const useToasts = create<ToastItem[]>(() => []);

let lastId = 0;

export function removeToast(id: number): void {
  useToasts.setState((items) => items.filter((item) => item.id !== id), true);
}

function show(type: ToastItem['type'], message: string | null | undefined, celebrate = false): void {
  if (!message) return;
  const id = ++lastId;
  useToasts.setState((items) => [...items, { id, type, message, celebrate }], true);
  if (type === 'info') haptics.selection();
  else haptics[type]();
  setTimeout(() => removeToast(id), celebrate ? 3200 : 2600);
}

/** Short notices at the top of the screen. An empty message shows nothing. */
export const toast = {
  success: (message: string | null | undefined) => show('success', message),
  celebrate: (message: string | null | undefined) => show('success', message, true),
  error: (message: string | null | undefined) => show('error', message),
  info: (message: string | null | undefined) => show('info', message),
};
