import { onBackKey } from '../../platform/backKey';
import { coveringLayers, useLayers } from './layerStore';

interface Listener {
  /** The layer that it stands in; none for a screen. */
  layer: string | undefined;
  press: () => boolean;
}

const listeners: Listener[] = [];

const ask = (layer: string | undefined) =>
  listeners.findLast((listener) => listener.layer === layer && listener.press()) !== undefined;

/** Asks the topmost layer first, regardless of who began to listen last. */
function press(): boolean {
  for (const { id, onBack } of coveringLayers(useLayers.getState()).reverse()) {
    if (ask(id)) return true;
    if (onBack) {
      onBack();
      return true;
    }
  }
  return ask(undefined);
}

let stop: (() => void) | undefined;

/** The platform asks the newest listener first. Navigation adds one too, so ours is renewed to stay ahead of it. */
function listenAnew(): void {
  stop?.();
  stop = onBackKey(press);
}

export function addBackListener(listener: Listener): () => void {
  listeners.push(listener);
  listenAnew();
  return () => void listeners.splice(listeners.indexOf(listener), 1);
}

/** Hands the back key to the layers for as long as their host stands. */
export function giveBackKeyToLayers(): () => void {
  // Deferred, because navigation adds its listener right after the host.
  queueMicrotask(listenAnew);
  const forget = useLayers.subscribe((now, before) => {
    if (Object.keys(now).length > Object.keys(before).length) listenAnew();
  });
  return () => {
    forget();
    stop?.();
  };
}
