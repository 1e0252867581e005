import type { ReactNode } from 'react';
import { drawLayer, type LayerOptions, removeLayer } from './layerStore';

let shown = 0;

/** A layer for code without a screen; the result takes it away again. */
export function showLayer(children: ReactNode, options?: LayerOptions): () => void {
  const id = `shown-${++shown}`;
  const hide = () => removeLayer(id);
  const onError = (error: unknown) => {
    hide();
    throw error;
  };
  drawLayer(id, { ...options, children, onError });
  return hide;
}
