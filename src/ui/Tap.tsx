/**
 * Whatever can be tapped: `<Tap label={…} onPress={…} style={…} pressedStyle={…}>what is drawn</Tap>`.
 * `role` tells what it is (a button when left out), `on` whether it is chosen, ticked or switched on.
 */

import { type ReactNode, type Ref, use, useId } from 'react';
import {
  type Insets,
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type View,
  type ViewStyle,
} from 'react-native';
import { giveHaptic, type Haptic } from '../core/device/haptics';
import { movesAlongTabs } from '../platform/keyboardFocus';
import { spokenState } from '../platform/spokenState';
import { isStrayTap, TapSubject, textIn } from './doubleTap';
import { languageMark } from './languageMark';

type Presses = Pick<PressableProps, 'onPress' | 'onLongPress' | 'onPressIn' | 'onPressOut' | 'onLayout'>;

export interface TapProps extends Presses {
  /** Left out where the text inside says it all. */
  label?: string;
  /** The language of the label, where it is not the interface's. */
  lang?: string;
  /** "none" is for the finger alone: a screen reader passes it by, and reads what is in it. */
  role?: 'button' | 'link' | 'tab' | 'radio' | 'checkbox' | 'switch' | 'none';
  /** Chosen, ticked or switched on. Left out where there is nothing to switch. */
  on?: boolean;
  /** Where the learner is among several: the open page, the word of the moment. */
  current?: boolean;
  /** Whether what it folds out is in sight. */
  expanded?: boolean;
  /** What it stands at, said after the label. */
  value?: string;
  hint?: string;
  disabled?: boolean;
  /** Takes no taps until what it has begun is done. */
  busy?: boolean;
  /** Goes round its values, which its label names: quick taps are meant, each of them. */
  cycles?: boolean;
  /** Felt before `onPress` is called. */
  haptic?: Haptic;
  /** Touchable room around it. Left out, one of a fixed size has what it lacks of 44; 0 where others are close. */
  room?: number | Insets;
  style?: StyleProp<ViewStyle>;
  /** Laid over `style` while it is held: a little dimmed when left out, null for no change. */
  pressedStyle?: StyleProp<ViewStyle>;
  children?: ReactNode | ((state: { pressed: boolean }) => ReactNode);
  testID?: string;
  ref?: Ref<View>;
}

export function Tap(props: TapProps) {
  const { label, lang, role, on, current, expanded, value, hint, busy, haptic, room, cycles, ...rest } =
    props;
  const { disabled, onPress, style, pressedStyle = role === 'none' ? null : DIMMED, ...others } = rest;
  const id = useId();
  const subject = use(TapSubject);
  return (
    <Pressable
      {...others}
      {...spoken(props)}
      {...(lang && languageMark(lang))}
      {...(role === 'tab' && movesAlongTabs)}
      disabled={disabled || busy}
      hitSlop={room ?? lackingRoom(style)}
      onPress={(event) => {
        const name = cycles ? '' : (label ?? textIn(props.children));
        if (isStrayTap(event, `${id} ${subject} ${name}`)) return;
        if (haptic) giveHaptic(haptic);
        onPress?.(event);
      }}
      style={pressedStyle ? ({ pressed }) => [style, pressed && pressedStyle] : style}
    />
  );
}

const DIMMED = { opacity: 0.82 };

/** Each role has its own word for "on", and screen readers pass over the others. */
function spoken({ role = 'button', label, on, current, expanded, value, hint, busy }: TapProps) {
  if (role === 'none') return { accessible: false, tabIndex: -1 } as const;
  const state = {
    button: spokenState({ on, current, value }),
    link: {},
    tab: { 'aria-selected': on },
    radio: { 'aria-checked': on },
    checkbox: { 'aria-checked': on },
    switch: { 'aria-checked': on },
  }[role];
  const name = { role, 'aria-label': label, accessibilityHint: hint };
  return { ...name, 'aria-busy': busy, 'aria-expanded': expanded, ...state };
}

const COMFORTABLE = 44;

function lackingRoom(style: StyleProp<ViewStyle>): Insets | undefined {
  const { width, height, minWidth, minHeight } = StyleSheet.flatten(style) ?? {};
  const x = lack(width ?? minWidth);
  const y = lack(height ?? minHeight);
  return x || y ? { left: x, right: x, top: y, bottom: y } : undefined;
}

const lack = (size: unknown): number =>
  typeof size === 'number' && size < COMFORTABLE ? (COMFORTABLE - size) / 2 : 0;
