import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { EndlessViewProps, Movement, Pace, Picture } from './EndlessView';

const PACES: Record<Pace, string> = { linear: 'linear', out: 'ease-out', inOut: 'ease-in-out' };
const UNITS: Partial<Record<keyof Picture, string>> = { translateX: 'px', translateY: 'px' };

function keyframe({ opacity, ...moved }: Picture): object {
  const transform = Object.entries(moved).map(
    ([part, value]) => `${part}(${value}${UNITS[part as keyof Picture] ?? ''})`,
  );
  return { ...(opacity !== undefined && { opacity }), transform: transform.join(' ') || 'none' };
}

const made = new WeakMap<Movement, ViewStyle>();

/** The browser runs the movement: in script, React would draw every frame. */
function styleOf(movement: Movement): ViewStyle {
  const known = made.get(movement);
  if (known) return known;
  const { pictures, stepMs, restMs = 0, pace } = movement;
  const duration = restMs + (pictures.length - 1) * stepMs;
  const percentAt = (place: number) => (100 * (restMs + place * stepMs)) / duration;
  const frames = pictures.map((picture, place) => [`${percentAt(place)}%`, keyframe(picture)]);
  // Keyframes reach the page only from a style sheet.
  const { moving } = StyleSheet.create({
    moving: {
      animationKeyframes: [{ '0%': keyframe(pictures[0]), ...Object.fromEntries(frames) }],
      animationDuration: `${duration}ms`,
      animationTimingFunction: PACES[pace],
      animationIterationCount: 'infinite',
    } as ViewStyle,
  });
  made.set(movement, moving);
  return moving;
}

export const EndlessView = ({ movement, moves, style, ...props }: EndlessViewProps) => (
  <View {...props} style={[style, moves && styleOf(movement)]} />
);
