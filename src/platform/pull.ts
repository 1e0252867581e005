import type { ViewProps } from 'react-native';

/** How far a finger is from where it touched. */
export interface Drag {
  dx: number;
  dy: number;
}

/** Whether it leads so far down, and not sideways. */
export const goesDown = ({ dx, dy }: Drag, least: number): boolean => dy >= least && dy > 1.3 * Math.abs(dx);

export interface PullAreaProps extends ViewProps {
  /** Whether a drag downwards is a pull now. Otherwise the list scrolls. */
  canPull: boolean;
  onPull(drag: Drag): void;
  /** Called without a drag when the touch was taken away. */
  onRelease(drag?: Drag): void;
}
