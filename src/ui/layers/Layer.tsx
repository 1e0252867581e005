import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { type Context, type ReactNode, use, useEffect, useId, useLayoutEffect, useState } from 'react';
import { carriedContexts } from './createScreenContext';
import { InsideLayer } from './InsideLayer';
import { drawLayer, hideLayer, type LayerOptions, removeLayer } from './layerStore';

carriedContexts.push(...([NavigationContext, NavigationRouteContext] as Context<unknown>[]));

export interface LayerProps extends LayerOptions {
  children: ReactNode;
}

/** Draws its children over all screens, with the contexts of the place where it stands. */
export function Layer({ children, ...options }: LayerProps) {
  const id = useId();
  const parent = use(InsideLayer);
  const [failure, setFailure] = useState<{ error: unknown }>();
  // A context that is made while the layer is open would wrap it once more and so build it anew.
  const [carried] = useState(() => [...carriedContexts]);
  let node = children;
  for (const Carried of carried) node = <Carried value={use(Carried)}>{node}</Carried>;

  useLayoutEffect(() =>
    drawLayer(id, { ...options, parent, children: node, onError: (error) => setFailure({ error }) }),
  );
  // A screen that freezes runs only the first of these: its layer keeps what was typed and comes back with it.
  useLayoutEffect(() => () => hideLayer(id), [id]);
  useEffect(() => () => removeLayer(id), [id]);

  // The screen's own error boundary deals with what fails in its layers.
  if (failure) throw failure.error;
  return null;
}
