import type { Haptic } from '../../../core/device/haptics';
import { Tap, type TapProps } from '../../../ui/Tap';

interface Props extends Omit<TapProps, 'haptic'> {
  /** The vibration of each press; false for none. */
  haptic?: Haptic | false;
}

/** Every key of the two devices. */
export const RadioPressable = ({ haptic = 'light', onPress, ...rest }: Props) => (
  <Tap {...rest} onPress={onPress} haptic={onPress && haptic ? haptic : undefined} />
);
