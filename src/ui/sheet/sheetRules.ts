import type { ViewStyle } from 'react-native';
import { isLowWindow } from '../FullPage';
import { projectMomentum } from '../motion';

export interface SheetSize {
  heightPercent?: number;
  minHeightPercent?: number;
  maxHeightPercent?: number;
}

/** The height of a phone for which the shares are meant. */
const USUAL_WINDOW = 800;

/**
 * On a small phone a sheet is as high as on others, or its buttons would cover the fields. In a low window its header
 * and buttons alone would fill its usual share, so it takes all the height that it may.
 */
export function sheetHeight(size: SheetSize, windowHeight: number): number {
  const most = (windowHeight * (size.maxHeightPercent ?? 92)) / 100;
  if (isLowWindow(windowHeight)) return most;
  const percent = size.heightPercent ?? size.minHeightPercent ?? 72;
  return Math.min(most, (Math.max(windowHeight, USUAL_WINDOW) * percent) / 100);
}

interface Surroundings {
  window: { width: number; height: number; isTablet: boolean };
  bottomInset: number;
  /** Whether the sheet has a fill of its own. */
  opaque: boolean;
  cornerRadius: number;
}

/** Where the panel stands: centred on a tablet, floating on a phone, edge to edge when it is tall or see-through. */
export function sheetFrame(height: number, at: Surroundings): ViewStyle {
  const { window, bottomInset, opaque, cornerRadius } = at;
  const rounded = { overflow: cornerRadius > 0 ? 'hidden' : 'visible', borderRadius: cornerRadius } as const;
  if (window.isTablet) return { ...rounded, height, width: Math.min(window.width, 540), marginBottom: 24 };

  const floats = opaque && cornerRadius > 0 && height < 0.9 * window.height;
  const gap = floats ? 8 : 0;
  return {
    ...rounded,
    ...(!floats && { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 }),
    height: height - gap,
    width: window.width - 2 * gap,
    marginBottom: gap,
    paddingBottom: Math.max(0, bottomInset - gap),
  };
}

/** Pulled above its open position the sheet resists more and more; downwards it follows the finger. */
export const RESISTANCE = {
  inputRange: [-400, -200, -80, 0, 4000],
  outputRange: [-66, -42, -22, 0, 4000],
  extrapolateLeft: 'clamp' as const,
  extrapolateRight: 'extend' as const,
};

function resisted(offset: number): number {
  if (offset >= 0) return offset;
  if (offset >= -80) return offset * 0.275;
  return offset >= -200 ? -22 + (offset + 80) / 6 : -42 + (offset + 200) * 0.12;
}

/** Whether a drag let go at this offset and speed throws the sheet out. */
export const closesWhenReleased = (offset: number, velocity: number, height: number): boolean =>
  velocity > 1250 || resisted(offset) + projectMomentum(velocity) > 0.32 * height;
