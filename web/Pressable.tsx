import type { Insets, PressableProps } from 'react-native';
import { Pressable as BasePressable, View } from 'react-native-web';

function outwards(slop: number | Insets) {
  if (typeof slop === 'number') return { top: -slop, right: -slop, bottom: -slop, left: -slop };
  const { top = 0, right = 0, bottom = 0, left = 0 } = slop;
  return { top: -top, right: -right, bottom: -bottom, left: -left };
}

/** react-native-web overlooks `hitSlop`: here an unseen part of the control, below all others, reaches as far. */
export function Pressable({ hitSlop, children, ...rest }: PressableProps) {
  if (!hitSlop) return <BasePressable {...rest}>{children}</BasePressable>;
  const reach = !rest.disabled && (
    <View aria-hidden style={{ position: 'absolute', zIndex: -1, ...outwards(hitSlop) }} />
  );
  const withReach = (content: React.ReactNode) => (
    <>
      {reach}
      {content}
    </>
  );
  return (
    <BasePressable {...rest}>
      {typeof children === 'function' ? (state) => withReach(children(state)) : withReach(children)}
    </BasePressable>
  );
}
