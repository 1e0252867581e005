import { Keyboard, type View } from 'react-native';

/**
 * A phone's screen reader leaves a hidden part by itself. The keyboard would stay, and cover what now lies over the
 * part.
 */
export function holdFocus(_part: View | null): (() => void) | undefined {
  Keyboard.dismiss();
  return undefined;
}

export const takeFocus = (_part: View | null): void => {};

export const focusWhileOpen = (_part: View | null): (() => void) | undefined => undefined;

/** Nothing to add: a phone's screen reader steps from tab to tab by itself. */
export const movesAlongTabs = {};

/** For something that can be tapped while the learner types elsewhere. On a phone the keyboard stays by itself. */
export const leavesFocus = {};

export const focusIfLost = (_part: View | null, _toSuccessor?: boolean): void => {};

export const focusAfterKey = (_part: View | null): void => {};
