const listeners: (() => boolean)[] = [];

/** Escape is the browser's back key, except while an input method is composing: then it belongs to that. */
function press(event: KeyboardEvent): void {
  if (event.key !== 'Escape' || event.isComposing) return;
  for (const listener of [...listeners].reverse()) {
    if (listener()) {
      event.preventDefault();
      return;
    }
  }
}

export function onBackKey(listener: () => boolean): () => void {
  if (listeners.length === 0) window.addEventListener('keydown', press);
  listeners.push(listener);
  return () => {
    const at = listeners.lastIndexOf(listener);
    if (at >= 0) listeners.splice(at, 1);
    if (listeners.length === 0) window.removeEventListener('keydown', press);
  };
}
