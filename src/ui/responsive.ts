import { use, useMemo } from 'react';
import { useWindowDimensions } from 'react-native';
import { createScreenContext } from './layers/createScreenContext';

export const TABLET_MIN_WIDTH = 700;
export const WIDE_MIN_WIDTH = 1000;
export const FOLDABLE_MIN_SHORT_SIDE = 600;
export const PHONE_COLUMN_WIDTH = 640;

/** How wide centred content may grow. */
export const CONTENT_WIDTH = { prose: 600, readable: 720, grid: 1080 } as const;

/** Lists and texts stand in the middle of a wide window. */
export const READABLE_COLUMN = {
  width: '100%',
  maxWidth: CONTENT_WIDTH.readable,
  alignSelf: 'center',
} as const;

export type ContentWidth = keyof typeof CONTENT_WIDTH | 'full';

export interface ResponsiveLayout {
  width: number;
  height: number;
  isTablet: boolean;
  isWide: boolean;
  isLandscape: boolean;
  columns(minColumnWidth?: number, maxColumns?: number): number;
}

export interface PhoneColumnSize {
  width: number;
  windowWidth: number;
}

/** Null outside a phone-wide column. */
export const PhoneColumnContext = createScreenContext<PhoneColumnSize | null>(null);

export const usePhoneColumn = (): PhoneColumnSize | null => use(PhoneColumnContext);

export function getResponsiveLayout(width: number, height: number): ResponsiveLayout {
  const isTablet = width >= TABLET_MIN_WIDTH;
  return {
    width,
    height,
    isTablet,
    isWide: width >= WIDE_MIN_WIDTH,
    isLandscape: width > height,
    columns: (minColumnWidth = 320, maxColumns = 3) =>
      isTablet ? Math.max(1, Math.min(maxColumns, Math.floor(width / minColumnWidth))) : 1,
  };
}

/** The space that the calling component may lay itself out in. */
export function useResponsive(): ResponsiveLayout {
  const window = useWindowDimensions();
  const width = usePhoneColumn()?.width ?? window.width;
  return useMemo(() => getResponsiveLayout(width, window.height), [width, window.height]);
}

/** The cap in pixels, or none. */
export const resolveMaxWidth = (name: ContentWidth = 'readable'): number | undefined =>
  name === 'full' ? undefined : CONTENT_WIDTH[name];
