import type { View } from 'react-native';

/** A phone's screen reader leaves a hidden part by itself. */
export const holdFocus = (_part: View | null): (() => void) | undefined => undefined;

export const takeFocus = (_part: View | null): void => {};

export const visitByKey = (_part: View | null): (() => void) | undefined => undefined;

/** A phone's screen reader steps from tab to tab by itself. */
export const movesAlongTabs = {};

/** For something that can be tapped while the learner types elsewhere: a phone's keyboard stays by itself. */
export const leavesFocus = {};

export const landByKey = (_part: View | null): void => {};

export const leadByKey = (_part: View | null): void => {};
