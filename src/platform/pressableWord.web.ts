import type { pressableWord as onPhone } from './pressableWord';

/**
 * With the plain role, react-native-web makes a <button>, around which a sentence does not wrap. With two role names it
 * stays a span, and browsers use the first.
 */
export const pressableWord = (onPress: () => void) =>
  ({
    role: 'button link',
    tabIndex: 0,
    onPress,
    onKeyDown(event: KeyboardEvent) {
      if (event.key !== 'Enter' && event.key !== ' ') return;
      event.preventDefault();
      onPress();
    },
  }) as ReturnType<typeof onPhone>;
