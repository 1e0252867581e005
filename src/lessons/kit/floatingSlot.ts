import type { ReactNode } from 'react';
import { createScreenContext } from '../../ui/layers/createScreenContext';

/** Puts one element over the whole page that a pane stands in, or takes it away; null where there is no such place. */
export const AcademyFloatingSlotContext = createScreenContext<((element: ReactNode) => void) | null>(null);
