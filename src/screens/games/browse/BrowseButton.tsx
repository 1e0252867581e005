import type { ComponentProps, ReactNode } from 'react';
import { Tap } from '../../../ui/Tap';
import { QuickBrowseGlassSurface } from './QuickBrowseGlassSurface';

interface Props extends Pick<ComponentProps<typeof Tap>, 'value' | 'disabled' | 'busy' | 'onPress'> {
  label: string;
  active?: boolean;
  size?: number;
  children: ReactNode;
}

export function BrowseButton({ active, size = 34, children, ...press }: Props) {
  return (
    <Tap {...press} style={{ width: size, height: size }} room={4}>
      <QuickBrowseGlassSurface active={active} size={size}>
        {children}
      </QuickBrowseGlassSurface>
    </Tap>
  );
}
