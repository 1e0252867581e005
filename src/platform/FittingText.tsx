import type { ComponentType } from 'react';
import { Text, type TextProps } from 'react-native';

/** The phone shrinks text that asks for it by itself. */
export const FittingText: ComponentType<TextProps> = Text;
