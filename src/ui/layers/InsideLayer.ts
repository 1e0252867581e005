import { createContext } from 'react';

/** The id of the layer that a component is drawn in. */
export const InsideLayer = createContext<string | undefined>(undefined);
