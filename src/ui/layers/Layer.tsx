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
  // Fixed at mounting: a context that is created later would add a wrapper and mount the layer again.
  const [carried] = useState(() => [...carriedContexts]);
  let node = children;
  for (const Carried of carried) node = <Carried value={use(Carried)}>{node}</Carried>;

  useLayoutEffect(() =>
    drawLayer(id, { ...options, parent, children: node, onError: (error) => setFailure({ error }) }),
  );
  // Freezing a screen runs only the first clean-up, so its layer is hidden but keeps what was typed.
  useLayoutEffect(() => () => hideLayer(id), [id]);
  useEffect(() => () => removeLayer(id), [id]);

  // Passes an error in the layer to the error boundary of its screen.
  if (failure) throw failure.error;
  return null;
}
