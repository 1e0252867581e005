import { isValidElement } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { type Touch, touchOf } from '../platform/touch';
import { createScreenContext } from './layers/createScreenContext';

const DOUBLE_TAP_MS = 350;
/** Two taps of one finger lie closer together, two buttons farther apart. */
const SAME_SPOT = 24;

/**
 * The word, question or page that the buttons below act on. The one that leads from each to the next looks the same on
 * both, and is yet another button there: nobody has seen yet what it would skip.
 */
export const TapSubject = createScreenContext('');

let last: (Touch & { button: string }) | undefined;

/**
 * Whether a press is the second tap of a double one and was meant for what had been there before. It would answer,
 * skip or open something unseen.
 */
export function isStrayTap(press: GestureResponderEvent, button: string): boolean {
  const touch = touchOf(press);
  if (!touch) return false;
  const isSecond =
    last !== undefined &&
    !touch.isSingle &&
    touch.at - last.at < DOUBLE_TAP_MS &&
    Math.hypot(touch.x - last.x, touch.y - last.y) < SAME_SPOT;
  const meant = isSecond && last ? last.button : button;
  // Of three quick taps, the third was meant for the first button as well.
  last = { ...touch, button: meant };
  return meant !== button;
}

/** What can be read on a button that has no label. */
export function textIn(content: unknown): string {
  if (Array.isArray(content)) return content.map(textIn).join('');
  if (isValidElement<{ children?: unknown }>(content)) return textIn(content.props.children);
  return typeof content === 'string' || typeof content === 'number' ? String(content) : '';
}
