import type { ReactNode } from 'react';
import { LiquidGlassSurface } from './LiquidGlassSurface';
import { radius } from './theme/scales';

export const Card = ({ children }: { children?: ReactNode }) => (
  <LiquidGlassSurface strength="strong" radius={radius.card} contentStyle={{ padding: 12 }}>
    {children}
  </LiquidGlassSurface>
);
